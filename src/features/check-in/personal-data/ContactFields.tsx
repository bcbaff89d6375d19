/*
 * Draws the email and phone inputs of the personal data form, with a switch for using the contact
 * details for all passengers. It keeps no state of its own: values, messages and the pending flag
 * come from `form`, and changes go back through its handlers. While a mutation is pending, the
 * inputs and the switch are disabled, so that nobody edits values that are being saved.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { TextInput } from "@/ui/components/TextInput";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { ForAllPassengersSwitch } from "../step-frame/ForAllPassengersSwitch";
import { FormSectionHeader } from "./FormSectionHeader";
import type { PersonalDataForm } from "./usePersonalDataForm";

const styles = StyleSheet.create({ fields: { gap: Tokens.spacing.gapL } });

/**
 * Puts the form's prefix before each part, so "email_input" becomes the pair "add_personal_data"
 * and "email_input".
 */
const createTestID = (part: string) => generateTestID(["add_personal_data", part]);

export const ContactFields = ({ form }: { form: PersonalDataForm }) => {
  const { t } = useTranslation(["oci", "general"]);
  const { email, phoneNumber, validationError, isMutationPending, isForAllPassengers } = form;

  // The phone number goes by two names: its value is `phoneNumber`, but its handler and its
  // message use `phone`, the key in `passengerContactSchema`. The switch needs company: with a
  // `paxCount` of 1 it is left out, with 2 it appears.
  return (
    <View style={styles.fields}>
      <FormSectionHeader title={t("contact")} text={t("enter_contact_details")} />
      <TextInput
        label={t("general:email")}
        value={email}
        onChangeText={form.handleChange("email")}
        error={validationError.emailValidationError}
        disabled={isMutationPending}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoComplete="email"
        autoCapitalize="none"
        identityTag="general:email"
        testID={createTestID("email_input")}
      />
      <TextInput
        label={t("general:phone_number")}
        hint={t("enter_phone_number")}
        value={phoneNumber}
        onChangeText={form.handleChange("phone")}
        error={validationError.phoneValidationError}
        disabled={isMutationPending}
        keyboardType="phone-pad"
        textContentType="telephoneNumber"
        autoComplete="tel"
        identityTag="general:phone_number"
        testID={createTestID("phone_number_input")}
      />
      {form.paxCount > 1 && (
        <ForAllPassengersSwitch
          text={t("contact_details_all_passengers")}
          isForAllPassengers={isForAllPassengers}
          onToggle={form.setIsForAllPassengers}
          disabled={isMutationPending}
          testID={createTestID("for_all_passengers_container")}
        />
      )}
    </View>
  );
};
