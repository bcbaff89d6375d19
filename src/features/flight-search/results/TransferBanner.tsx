import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { convertISO8601ToDuration } from "@/i18n/durations";
import { Icon } from "@/ui/components/Icon";
import { Separator } from "@/ui/components/Separator";
import { Text } from "@/ui/components/Text";
import { ElementID, generateTestID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";

interface TransferBannerProps {
  /** In the form of ISO 8601. */
  duration: string;
  testID?: string;
}

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    row: { flexDirection: "row", alignItems: "center", gap: spacing.gapS, padding: spacing.gapL },
    text: { flexShrink: 1 },
  });

/** The wait between two flights. */
export const TransferBanner = ({ duration, testID }: TransferBannerProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const getPartID = (part: string) => generateTestID([testID, ElementID.transfer, part]);

  return (
    <View>
      <Separator />
      <View style={styles.row}>
        <Icon name="ArrowRotate" testID={getPartID(ElementID.icon)} />
        <Text style={styles.text} testID={getPartID(ElementID.text)}>
          {t("general:transfer_time_banner", { duration: convertISO8601ToDuration(duration) })}
        </Text>
      </View>
      <Separator />
    </View>
  );
};
