import type { PropsWithChildren } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { useFormatFare } from "../vacancies/useFormatFare";
import { cardRow } from "./cardRow";

interface PriceFooterProps {
  /** Of one adult; nothing is said of a price when there is none. */
  price?: number;
  currencyId: string;
  testIDs: { footer?: string; price?: string; hint?: string };
}

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({ row: { ...cardRow, gap: spacing.gapS }, price: { flex: 1 } });

/** The bottom of a flight's or a fare's card: what it costs, and beside it the button that chooses it. */
export const PriceFooter = ({
  price,
  currencyId,
  testIDs,
  children,
}: PropsWithChildren<PriceFooterProps>) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const formatFare = useFormatFare();

  return (
    <View style={styles.row} testID={testIDs.footer}>
      <View style={styles.price}>
        {price !== undefined && (
          <>
            <Text
              categoryIOS={TextCategoryIOS.Title2}
              categoryAndroid={TextCategoryAndroid.TitleLarge}
              testID={testIDs.price}
            >
              {formatFare(price, currencyId)}
            </Text>
            <Text
              categoryIOS={TextCategoryIOS.SubheadlineRegular}
              categoryAndroid={TextCategoryAndroid.BodyLarge}
              status="secondary"
              testID={testIDs.hint}
            >
              {t("general:prices_per_person")}
            </Text>
          </>
        )}
      </View>
      {children}
    </View>
  );
};
