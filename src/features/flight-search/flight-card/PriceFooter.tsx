import type { PropsWithChildren } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useFormatPrice } from "@/i18n/money/useFormatPrice";
import { AmountText } from "@/ui/components/AmountText";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { cardRow } from "./cardRow";

interface PriceFooterProps {
  /** Of one adult; nothing is said of a price when there is none. */
  price?: string | number;
  currencyId: string;
  /** Why nothing can be chosen. */
  obstacle?: string;
  testIDs: { footer?: string; price?: string; hint?: string };
}

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    footer: { gap: spacing.gapXs },
    row: { ...cardRow, flexWrap: "wrap", gap: spacing.gapS },
    // Also on a line of its own.
    atRight: { marginLeft: "auto" },
  });

/** The bottom of a flight's or a fare's card: what it costs, and beside it the button that chooses it. */
export const PriceFooter = ({
  price,
  currencyId,
  obstacle,
  testIDs,
  children,
}: PropsWithChildren<PriceFooterProps>) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const formatPrice = useFormatPrice();

  return (
    <View style={styles.footer} testID={testIDs.footer}>
      <View style={styles.row}>
        {price !== undefined && (
          <View>
            <AmountText
              categoryIOS={TextCategoryIOS.Title2}
              categoryAndroid={TextCategoryAndroid.TitleLarge}
              testID={testIDs.price}
            >
              {formatPrice(price, currencyId)}
            </AmountText>
            <Text
              categoryIOS={TextCategoryIOS.SubheadlineRegular}
              categoryAndroid={TextCategoryAndroid.BodyLarge}
              status="secondary"
              testID={testIDs.hint}
            >
              {t("general:prices_per_person")}
            </Text>
          </View>
        )}
        <View style={styles.atRight}>{children}</View>
      </View>
      {obstacle && <Text>{obstacle}</Text>}
    </View>
  );
};
