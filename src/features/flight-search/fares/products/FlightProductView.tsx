/*
 * Draws one product of a fare as an icon with text beside it. useProductDetails prepares the
 * texts, and isSummary picks between them: a single line for a card, or the name with an optional
 * second line and, at the right, what the product costs. AvailabilityText works out that last part
 * from the amount or, without one, from the availability.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useFormatPrice } from "@/i18n/money/useFormatPrice";
import type { FlightProductDetail } from "@/services/backend/flight-search/records";
import { Text } from "@/ui/components/Text";
import { ElementID, generateTestID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { productDetailTextCategory, productTextCategory } from "./productTextCategories";
import { PRODUCT_PRICE } from "./productTexts";
import { TariffAvailabilityIcon } from "./TariffAvailabilityIcon";
import { useProductDetails } from "./useProductDetails";

interface FlightProductViewProps {
  product: FlightProductDetail;
  /** One line for a fare's card. */
  isSummary?: boolean;
  testID?: string;
}

/**
 * For these keys the amount is the price itself. With other keys it is a lower bound, so
 * AvailabilityText puts the general:from_amount text in front.
 */
const PRODUCTS_WITH_FIXED_PRICE = ["A_CHECKIN", "V_CHECKIN"];

/** With less room beside it, what the product costs gets a line of its own. */
const SHORTEST_NAME = 135;

/**
 * The names start from a basis of SHORTEST_NAME and the row may wrap. Once that basis, the gap and
 * the price no longer fit side by side, the price moves to the next line, where its automatic left
 * margin still holds it at the right edge.
 */
const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    row: { flexDirection: "row", gap: spacing.gapS },
    texts: { flex: 1, alignItems: "flex-start" },
    details: { flex: 1, flexDirection: "row", flexWrap: "wrap", columnGap: spacing.gapS },
    names: { flexGrow: 1, flexShrink: 1, flexBasis: SHORTEST_NAME, alignItems: "flex-start" },
    availability: { marginLeft: "auto", textAlign: "right" },
  });

/** What a product costs, as far as that is known. */
const AvailabilityText = ({
  product: { key, amount, currencyId, availability },
}: Pick<FlightProductViewProps, "product">) => {
  const { t } = useTranslation();
  const formatPrice = useFormatPrice();
  // A missing or empty amount leaves only the availability to show. The text "0" is truthy, so it
  // goes on and is formatted as a price.
  if (!amount) return t(`flightProducts:${availability}`);
  const price = formatPrice(amount, currencyId, PRODUCT_PRICE);
  return PRODUCTS_WITH_FIXED_PRICE.includes(key) ? price : `${t("general:from_amount")} ${price}`;
};

/** What a fare includes, offers or lacks. */
export const FlightProductView = ({
  product,
  isSummary = false,
  testID,
}: FlightProductViewProps) => {
  const styles = useThemeAwareObject(createStyles);
  // The name can be undefined, while the second line is an empty string when there is nothing to
  // tell; the check against "" below keeps an empty Text from being laid out.
  const { productValueString, productDetailString, productSummary } = useProductDetails(product);

  return (
    <View style={styles.row} testID={generateTestID(testID)}>
      <TariffAvailabilityIcon
        availability={product.availability}
        testID={generateTestID([testID, ElementID.icon])}
      />
      {isSummary ? (
        <View style={styles.texts}>
          <Text {...productTextCategory} testID={generateTestID([testID, ElementID.text])}>
            {productSummary}
          </Text>
        </View>
      ) : (
        <View style={styles.details}>
          <View style={styles.names}>
            <Text {...productTextCategory} testID={generateTestID([testID, ElementID.name])}>
              {productValueString}
            </Text>
            {productDetailString !== "" && (
              <Text
                {...productDetailTextCategory}
                status="secondary"
                testID={generateTestID([testID, ElementID.description])}
              >
                {productDetailString}
              </Text>
            )}
          </View>
          <Text
            {...productTextCategory}
            style={styles.availability}
            testID={generateTestID([testID, "availability"])}
          >
            <AvailabilityText product={product} />
          </Text>
        </View>
      )}
    </View>
  );
};
