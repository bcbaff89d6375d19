import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { ListSelect } from "@/ui/components/ListSelect";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { FormSectionHeader } from "./FormSectionHeader";
import type { PersonalDataForm } from "./usePersonalDataForm";

const styles = StyleSheet.create({ fields: { gap: Tokens.spacing.gapL } });

/** The nationality and the residence, as far as they are asked for. */
export const CountryFields = ({ form }: { form: PersonalDataForm }) => {
  const { t } = useTranslation(["oci", "general"]);
  const common = {
    searchableContent: form.countryListFormatted,
    placeholder: t("general:please_select"),
    disabled: form.isMutationPending,
  };

  return (
    <View style={styles.fields}>
      <FormSectionHeader
        title={t("personal_data")}
        titleTestID={generateTestID(["add_personal_data", "contact"])}
        text={t("enter_personal_details")}
        textTestID={generateTestID(["add_personal_data", "contact_details"])}
      />
      {form.shouldDisplayNationalityInput && (
        <ListSelect
          {...common}
          label={t("general:nationality")}
          value={form.nationality}
          onSelect={form.handleChange("nationality")}
          identityTag="general:nationality"
        />
      )}
      {form.shouldDisplayCountryOfResidenceInput && (
        <ListSelect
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
