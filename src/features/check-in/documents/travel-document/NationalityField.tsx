/*
 * Shows the nationality in one of two ways. Without a stored one it is a country field bound to
 * the form; with one it is plain text that can't be edited here, and the form's field isn't
 * rendered.
 */
import { StyleSheet, View } from "react-native";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";
import { PassportCountryField } from "./PassportCountryField";
import type { TravelDocumentManual } from "./useTravelDocumentManual";

const styles = StyleSheet.create({ column: { gap: Tokens.spacing.gapXs } });

/** Asked for only when the personal data don't tell it. */
export const NationalityField = ({ form }: { form: TravelDocumentManual }) => {
  const { t } = useCmsTranslation();
  const { control, storedNationality, isReadOnly, isMutationPending } = form;

  // An empty text counts as missing too, so the passenger is asked then as well.
  if (!storedNationality) {
    return (
      <PassportCountryField
        control={control}
        name="nationality"
        label="general:nationality"
        disabled={isMutationPending}
      />
    );
  }
  // The explanation below the heading is left out when the form is read-only.
  return (
    <View style={styles.column}>
      <Text
        categoryIOS={TextCategoryIOS.CalloutBold}
        categoryAndroid={TextCategoryAndroid.TitleMedium}
      >
        {t("general:nationality", true)}
      </Text>
      {!isReadOnly && (
        <Text status="secondary">{t("travelDocumentDataManually/nationality/info")}</Text>
      )}
      <Text {...textLooks.body}>{storedNationality}</Text>
    </View>
  );
};
