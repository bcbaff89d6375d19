/*
 * Shows the total beside the button that leads on, and keeps the button loading until the caller's
 * action has ended.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { AmountText } from "@/ui/components/AmountText";
import { Button } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";

interface SummaryBottomProps {
  /**
   * While it is absent an empty text stands in its place, and the label and the button stay
   * usable.
   */
  total?: string;
  /**
   * May return a promise or nothing: a promise is waited for, anything else counts as done at
   * once.
   */
  onContinue: () => unknown;
}

/**
 * The button takes two thirds of the spare width: of 90 left over, 30 go to the total and 60 to
 * the button. When they don't fit side by side, each fills a line of its own.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: Tokens.spacing.gapL,
    rowGap: Tokens.spacing.gapS,
  },
  total: { flexGrow: 1 },
  button: { flexGrow: 2 },
});

/** What everything costs, and the way on. */
export const SummaryBottom = ({ total = "", onContinue }: SummaryBottomProps) => {
  const { t } = useTranslation();
  const [isGoingOn, setIsGoingOn] = useState(false);

  // Loading is set before the call, so it covers the whole wait, such as fetching the address of
  // the booking pages and opening them.
  const goOn = async () => {
    setIsGoingOn(true);
    await onContinue();
    setIsGoingOn(false);
  };

  return (
    <View style={styles.row}>
      <View style={styles.total}>
        <AmountText
          {...textLooks.heading}
          testID={generateTestID(["flight_search_summary", "total_price_value"])}
        >
          {total}
        </AmountText>
        <Text
          categoryIOS={TextCategoryIOS.FootnoteRegular}
          categoryAndroid={TextCategoryAndroid.BodyMedium}
          status="secondary"
          testID={generateTestID(["flight_search_summary", "total_price_label"])}
        >
          {t("general:total_price")}
        </Text>
      </View>
      <Button
        type="primary"
        label={t("general:continue")}
        identityTag="continue"
        onPress={goOn}
        isLoading={isGoingOn}
        style={styles.button}
      />
    </View>
  );
};
