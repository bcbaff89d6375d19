/*
 * Draws the inputs for a passenger's details and holds no state of its own. Values and name errors
 * come from the form object, and each input reports back through `change` with just the one field
 * it edits. The academic title is offered to adults only, so the field comes and goes with
 * `isAdult`.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { deviceLocalDateToDateOnly } from "@/common/dates";
import { AcademicTitle, Gender } from "@/services/backend/cart/enumerations";
import { DatePicker } from "@/ui/components/DatePicker";
import { PickerSelect } from "@/ui/components/PickerSelect";
import { TextInput } from "@/ui/components/TextInput";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { getPassengerTitleTranslationKey } from "./passengerRules";
import type { PassengerDetailsForm } from "./usePassengerDetailsForm";

interface PassengerDetailsFieldsProps {
  /**
   * Owned by the caller, which also reads `canSave` and `createUpdate` from it; both must see the
   * same object, or what is typed here would not be what gets saved.
   */
  form: PassengerDetailsForm;
  ageHint: string;
  testID: string;
}

const styles = StyleSheet.create({ fields: { gap: Tokens.spacing.gapL } });

export const PassengerDetailsFields = ({
  form: { formData, firstNameError, lastNameError, isAdult, change },
  ageHint,
  testID,
}: PassengerDetailsFieldsProps) => {
  const { t } = useTranslation();
  // Builds the props that the inputs have in common. For `describe("gender", "picker_gender")` the
  // label is the translation of `translationBundle:addPassengerDetails:gender`, and the identity
  // tag is that key itself. The result is spread first, so a prop written after it wins: the last
  // name replaces its label that way, to add `general:last_name` as a second key to try.
  const describe = (
    field: "academicTitle" | "dateOfBirth" | "firstAndMiddleNames" | "gender" | "lastName",
    part: string,
  ) => ({
    label: t(`translationBundle:addPassengerDetails:${field}`),
    identityTag: `translationBundle:addPassengerDetails:${field}`,
    testID: generateTestID([testID, part]),
  });

  // The pickers turn a null choice into undefined, so the form sees one kind of "nothing chosen".
  // Their items come straight from the enums, which means that a new enum value also needs its
  // translation. The latest date of birth is today by the device's calendar, worked out anew on
  // each render.
  return (
    <View style={styles.fields} testID={generateTestID([testID, "form_container"])}>
      <TextInput
        {...describe("firstAndMiddleNames", "input_first_name")}
        value={formData.firstName}
        onChangeText={(firstName) => change({ firstName })}
        error={firstNameError}
        autoCapitalize="words"
        autoCorrect={false}
      />
      <TextInput
        {...describe("lastName", "input_last_name")}
        label={t(["translationBundle:addPassengerDetails:lastName", "general:last_name"])}
        value={formData.lastName}
        onChangeText={(lastName) => change({ lastName })}
        error={lastNameError}
        autoCapitalize="words"
        autoCorrect={false}
      />
      <PickerSelect
        {...describe("gender", "picker_gender")}
        items={Object.values(Gender).map((value) => ({
          value,
          label: t(`translationBundle:pax:gender:${value.toLowerCase()}`),
        }))}
        value={formData.gender}
        onValueChange={(gender) => change({ gender: gender ?? undefined })}
      />
      {isAdult && (
        <PickerSelect
          {...describe("academicTitle", "picker_academic_title")}
          items={Object.values(AcademicTitle).map((value) => ({
            value,
            label: t(
              `translationBundle:pax:academicTitle:${getPassengerTitleTranslationKey(value)}`,
            ),
          }))}
          value={formData.title}
          onValueChange={(title) => change({ title: title ?? undefined })}
        />
      )}
      <DatePicker
        {...describe("dateOfBirth", "date_picker_birth")}
        hint={ageHint}
        initialDate={formData.dateOfBirth}
        maximumDate={deviceLocalDateToDateOnly(Date.now())}
        onDateChange={(dateOfBirth) => change({ dateOfBirth })}
      />
    </View>
  );
};
