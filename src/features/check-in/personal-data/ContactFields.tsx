import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { getAccessibilityInputLabel } from "@/ui/components/accessibility";
import { PlatformSwitch } from "@/ui/components/Switch";
import { Text } from "@/ui/components/Text";
import { TextInput } from "@/ui/components/TextInput";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { FormSectionHeader } from "./FormSectionHeader";
import type { PersonalDataForm } from "./usePersonalDataForm";

const { gapL, gapM, gapS } = Tokens.spacing;

const styles = StyleSheet.create({
  fields: { gap: gapL },
  everybody: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: gapM,
    marginTop: gapS,
  },
  text: { flex: 1 },
});

const createTestID = (part: string) => generateTestID(["add_personal_data", part]);

export const ContactFields = ({ form }: { form: PersonalDataForm }) => {
  const { t } = useTranslation(["oci", "general"]);
  const { email, phoneNumber, validationError, isMutationPending, isForAllPassengers } = form;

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
        accessibilityLabel={getAccessibilityInputLabel(t, "general:email")}
        accessibilityHint={email}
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
        accessibilityLabel={getAccessibilityInputLabel(
          t,
          "general:phone_number",
          "oci:enter_phone_number",
        )}
        accessibilityHint={phoneNumber}
        identityTag="general:phone_number"
        testID={createTestID("phone_number_input")}
      />
      {form.paxCount > 1 && (
        <View style={styles.everybody} testID={createTestID("for_all_passengers_container")}>
          <Text
            categoryIOS={TextCategoryIOS.BodyRegular}
            categoryAndroid={TextCategoryAndroid.BodyLarge}
            aria-hidden
            style={styles.text}
            testID={createTestID("for_all_passengers_container_text")}
          >
            {t("contact_details_all_passengers")}
          </Text>
          <PlatformSwitch
            value={isForAllPassengers}
            onValueChange={form.setIsForAllPassengers}
            disabled={isMutationPending}
            accessibilityLabel={`${t("contact_details_all_passengers")} (optional)`}
            accessibilityState={{ selected: isForAllPassengers }}
            testID={createTestID("for_all_passengers_container_switch")}
          />
        </View>
      )}
    </View>
  );
};
