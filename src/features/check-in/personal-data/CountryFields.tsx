/*
 * Draws the choice of nationality and of residence under one heading, each behind its own flag in
 * `form`. Values come from the form and selections go back through `handleChange`, so nothing is
 * stored here.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { CountryField } from "@/ui/forms/CountryField";
import { FormSectionHeader } from "./FormSectionHeader";
import type { PersonalDataForm } from "./usePersonalDataForm";

const styles = StyleSheet.create({ fields: { gap: Tokens.spacing.gapL } });

/** The nationality and the residence, as far as they are asked for. */
export const CountryFields = ({ form }: { form: PersonalDataForm }) => {
  const { t } = useTranslation(["oci", "general"]);
  // Passengers name their countries by `isoCode3L`, such as "DEU", so both fields share that
  // setting. Without `as const` the name would widen to a plain string.
  const common = { codeName: "isoCode3L", disabled: form.isMutationPending } as const;

  // With neither flag set the heading would stand alone; the modal leaves the whole section out
  // when `displayPersonalDataSection` is false.
  return (
    <View style={styles.fields}>
      <FormSectionHeader
        title={t("personal_data")}
        titleTestID={generateTestID(["add_personal_data", "contact"])}
        text={t("enter_personal_details")}
        textTestID={generateTestID(["add_personal_data", "contact_details"])}
      />
      {form.shouldDisplayNationalityInput && (
        <CountryField
          {...common}
          label={t("general:nationality")}
          value={form.nationality}
          onSelect={form.handleChange("nationality")}
          identityTag="general:nationality"
        />
      )}
      {form.shouldDisplayCountryOfResidenceInput && (
        <CountryField
          {...common}
          label={t("general:country_of_residence")}
          value={form.countryOfResidence}
          onSelect={form.handleChange("countryOfResidence")}
          identityTag="general:country_of_residence"
        />
      )}
    </View>
  );
};
