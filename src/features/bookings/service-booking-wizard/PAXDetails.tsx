/*
 * Holds and checks the form of one passenger. Input is gathered in local fields, and only a press
 * on continue or add runs it through paxSchema. Valid values go to the parent, while a refusal
 * writes the errors back into the fields and is announced to the inputs through RefusalContext.
 * Back and remove skip the check.
 */
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { useFormFields } from "@/common/hooks/useFormFields";
import { RefusalContext } from "@/ui/components/InputHolder";
import { TextInput } from "@/ui/components/TextInput";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import { useRefusal } from "@/ui/forms/useRefusal";
import type { ServiceBookingPassenger } from "../records/ServiceBooking";
import { PAXButtons } from "./PAXButtons";
import { initialPaxFormValue, paxSchema } from "./paxSchema";
import { SalutationAndTitle } from "./SalutationAndTitle";
import { validate } from "./validate";

interface PAXDetailsProps {
  /**
   * Gets the values as the schema returns them, so names arrive trimmed.
   */
  onUpdate: (passenger: ServiceBookingPassenger) => void;
  addPax: (passenger: ServiceBookingPassenger) => void;
  backAction: () => void;
  onRemove?: () => void;
}

/**
 * The names are keys of the form as well as test IDs; "as const" keeps them literal, so that
 * fields[name] is type-checked.
 */
const nameFields = [
  { name: "firstName", label: "general:first_names", autoComplete: "given-name" },
  { name: "middleName", label: "general:middle_names", autoComplete: "additional-name" },
  { name: "lastName", label: "general:last_name", autoComplete: "family-name" },
] as const;

export const PAXDetails = ({ onUpdate, addPax, backAction, onRemove }: PAXDetailsProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createFormPageStyles);
  const { fields, setFields, change } = useFormFields(initialPaxFormValue);
  const { refusal, refuse } = useRefusal();

  // Returns the press handler for one receiver, so continue and add share the same check and
  // differ only in who gets the passenger.
  const submitTo = (receive: (passenger: ServiceBookingPassenger) => void) => () => {
    const validation = validate(paxSchema, fields);
    if (validation.valid) {
      receive(validation.values);
    } else {
      // The validated values keep what was typed and add an error to each refused field.
      setFields(validation.validatedValues);
      refuse();
    }
  };

  return (
    <View style={styles.fields}>
      <RefusalContext value={refusal}>
        <SalutationAndTitle fields={fields} onChange={change} />
        {nameFields.map(({ name, label, autoComplete }) => (
          <TextInput
            key={name}
            label={t(label)}
            value={fields[name].value}
            onChangeText={(text) => change({ [name]: text })}
            error={fields[name].error && t(`general:${fields[name].error}`)}
            autoComplete={autoComplete}
            autoCapitalize="words"
            identityTag={label}
            testID={name}
          />
        ))}
      </RefusalContext>
      <PAXButtons
        onContinue={submitTo(onUpdate)}
        onBack={backAction}
        onAdd={submitTo(addPax)}
        onRemove={onRemove}
      />
    </View>
  );
};
