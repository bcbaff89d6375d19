import type { PropsWithChildren } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { AlertBadge } from "@/ui/components/AlertBadge";
import { Card } from "@/ui/components/Card";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";

interface OriginPanelProps {
  /** The airport's name. */
  origin: string;
  isCancelled: boolean;
  bookingReference: string;
  testID?: string;
}

const LINE_WIDTH = StyleSheet.hairlineWidth;

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    // Covers the whole card, so that it cuts off what lies beyond the card's edge.
    row: {
      flexDirection: "row",
      flexWrap: "wrap",
      margin: -spacing.gapL,
      padding: spacing.gapL,
      overflow: "hidden",
    },
    // Grows with its longest word.
    reference: {
      minWidth: "44%",
      marginRight: 2 * spacing.gapL + LINE_WIDTH,
      justifyContent: "center",
    },
    // Goes below where larger text takes that; its line then lies beyond the card's edge.
    beside: {
      flexDirection: "row",
      flexGrow: 1,
      flexBasis: "49%",
      gap: spacing.gapL,
      marginLeft: -spacing.gapL - LINE_WIDTH,
    },
    content: { flex: 1, alignItems: "center", justifyContent: "center" },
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
      <Text accessibilityRole="header" {...textLooks.pageTitle}>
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
          <View style={styles.beside}>
            <Separator vertical card />
            <View style={styles.content}>{children}</View>
          </View>
        </View>
      </Card>
    </View>
  );
};
