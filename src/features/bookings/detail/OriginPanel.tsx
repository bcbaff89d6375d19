import type { PropsWithChildren } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { AlertBadge } from "@/ui/components/AlertBadge";
import { Card } from "@/ui/components/Card";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

interface OriginPanelProps {
  /** The airport's name. */
  origin: string;
  isCancelled: boolean;
  bookingReference: string;
  testID?: string;
}

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    row: { flexDirection: "row", gap: spacing.gapL },
    // Grows with its longest word.
    reference: { minWidth: "44%", justifyContent: "center" },
    beside: { flex: 1, alignItems: "center", justifyContent: "center" },
  });

/** Where the journey begins and under which number it is booked, beside what is given as children. */
export const OriginPanel = ({
  origin,
  isCancelled,
  bookingReference,
  testID,
  children,
}: PropsWithChildren<OriginPanelProps>) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);

  return (
    <View testID={testID}>
      <Text
        accessibilityRole="header"
        categoryIOS={TextCategoryIOS.Title2}
        categoryAndroid={TextCategoryAndroid.HeadlineSmall}
      >
        {origin}
      </Text>
      {isCancelled && (
        <>
          <Spacer size="gapS" />
          <AlertBadge rounded status="error" label={t("general:booking_cancelled")} />
        </>
      )}
      <Spacer />
      <Card>
        <View style={styles.row}>
          <View accessible style={styles.reference}>
            <Text
              categoryIOS={TextCategoryIOS.Caption1Bold}
              categoryAndroid={TextCategoryAndroid.LabelSmall}
            >
              {t("general:booking_ref")}
            </Text>
            <Text selectable>{bookingReference}</Text>
          </View>
          <Separator vertical card />
          <View style={styles.beside}>{children}</View>
        </View>
      </Card>
    </View>
  );
};
