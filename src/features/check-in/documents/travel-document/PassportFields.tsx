/*
 * Lists the passport's fields in order and binds each to the form it is given. Text fields, dates
 * and countries take the form's control directly, while the gender picker needs a Controller
 * around it. The nationality gets the whole form, because it decides for itself whether to ask.
 */
import { format } from "date-fns";
import { Controller } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { DATE_FORMAT } from "@/common/dateFormats";
import { OPTIMIZELY_NAMESPACE } from "@/i18n/i18n";
import { PickerSelect } from "@/ui/components/PickerSelect";
import { FormTextInput } from "@/ui/forms/FormTextInput";
import { useGender } from "../../flow/useGender";
import { DateField } from "./DateField";
import { NationalityField } from "./NationalityField";
import { PassportCountryField } from "./PassportCountryField";
import type { TravelDocumentManual } from "./useTravelDocumentManual";

/**
 * Full keys with their namespace; each serves as the text's key and as the identity tag.
 */
const labels = {
  givenNames: "translationBundle:addPassengerDetails:firstAndMiddleNames",
  lastName: "translationBundle:addBillingContact:lastName",
  gender: "translationBundle:addPassengerDetails:gender",
  dateOfBirth: "translationBundle:addPassengerDetails:dateOfBirth",
  documentNumber: "general:document_number",
};

export const PassportFields = ({ form }: { form: TravelDocumentManual }) => {
  const { t } = useTranslation(["general", OPTIMIZELY_NAMESPACE]);
  const { control, isReadOnly: readOnly, isMutationPending: disabled, setFocus } = form;
  const genders = useGender(t);
  // A pending write disables the fields, whereas read-only comes from the form itself.
  const state = { control, readOnly, disabled };
  // For fields that want a translated label. The date and country fields translate theirs, so they
  // are given the key.
  const describe = (name: keyof typeof labels) => ({
    label: t(labels[name]),
    identityTag: labels[name],
    testID: name,
  });

  // The picker's null for no choice becomes undefined before it reaches the form. The latest date
  // of birth is today, worked out at each render, so it doesn't go stale while the app stays open
  // overnight.
  return (
    <>
      <FormTextInput
        {...state}
        {...describe("givenNames")}
        name="givenNames"
        autoComplete="given-name"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => setFocus("lastName")}
      />
      <FormTextInput
        {...state}
        {...describe("lastName")}
        name="lastName"
        autoComplete="family-name"
        returnKeyType="next"
      />
      <Controller
        control={control}
        name="gender"
        render={({ field }) => (
          <PickerSelect
            {...describe("gender")}
            readOnly={readOnly}
            disabled={disabled}
            items={genders}
            value={field.value}
            onValueChange={(gender) => field.onChange(gender ?? undefined)}
          />
        )}
      />
      <DateField
        {...state}
        name="dateOfBirth"
        label={labels.dateOfBirth}
        maximumDate={format(new Date(), DATE_FORMAT)}
        testID="date_picker_birth"
      />
      <NationalityField form={form} />
      <FormTextInput
        {...state}
        {...describe("documentNumber")}
        name="documentNumber"
        autoCapitalize="characters"
        autoCorrect={false}
      />
      <PassportCountryField {...state} name="issuingCountryCode" label="general:country_of_issue" />
      <DateField {...state} name="expiryDate" label="general:expiry_date" testID="expiry_date" />
    </>
  );
};
