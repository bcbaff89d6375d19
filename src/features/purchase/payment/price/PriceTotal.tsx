/*
 * Shows a total in the title style with a line of tax information below it. The price arrives as
 * finished text, formatted by the caller.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { PriceLine } from "./PriceLine";

const styles = StyleSheet.create({ total: { gap: Tokens.spacing.gapXs } });

export const PriceTotal = ({ price, testID }: { price: string; testID?: string }) => {
  const { t } = useTranslation();
  // Without a test ID the parts get none either, rather than IDs made of the part alone. The
  // overview card passes one, the sheet that it opens doesn't, so the two totals can't be mixed
  // up.
  const getPartID = (part: string) => testID && generateTestID([testID, part]);

  return (
    <View style={styles.total}>
      <PriceLine
        label={t("general:total_price")}
        price={price}
        {...textLooks.title}
        labelTestID={getPartID("total_price_label")}
        priceTestID={getPartID("total_price")}
      />
      <Text {...textLooks.caption} status="secondary" testID={getPartID("total_price_subline")}>
        {t("translationBundle:paymentSelection:fareTaxInfo")}
      </Text>
    </View>
  );
};
