/*
 * Fills the price sheet with a group for each kind of price component, each with a header and a
 * line per code, above a footer with the total and a close button. The groups are computed from
 * the selection in the store, whereas the total comes in as a prop; neither is derived from the
 * other here. Closing is left to the parent through onDonePressed.
 */
import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { getObjectEntries } from "@/common/objects";
import { selectFlightSearchSelectedData } from "@/features/flight-search/shared";
import { useFormatPrice } from "@/i18n/money/useFormatPrice";
import { useAppSelector } from "@/state/hooks";
import { CustomBottomSheetFlatList } from "@/ui/components/BottomSheet";
import { Button } from "@/ui/components/Button";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { getPriceDetails } from "./getPriceDetails";
import { PriceLine } from "./PriceLine";
import { PriceTotal } from "./PriceTotal";

interface PriceDetailsBottomSheetContentProps {
  /** A decimal text. The details leave the net fare out and don't add up to it. */
  totalPrice: string;
  /**
   * Applies to the details and the total alike.
   */
  currencyId: string;
  onDonePressed: () => void;
}

const TEXTS = "translationBundle:paymentSummary:priceDetails";
const CLOSE_BUTTON = "translationBundle:buttons:close";
const { gapS, gapL, gapXl } = Tokens.spacing;

/**
 * The groups keep their distance by their own bottom padding, so the list's separators get a
 * height of 0.
 */
const styles = StyleSheet.create({
  group: { gap: gapS, paddingBottom: gapXl },
  footer: { gap: gapL },
  invisible: { height: 0 },
});

/**
 * The sums are computed anew only when the selection in the store becomes another object, not at
 * each render.
 */
const usePriceDetails = () => {
  const selection = useAppSelector(selectFlightSearchSelectedData);
  return useMemo(() => getPriceDetails(selection), [selection]);
};

/** The taxes and supplements of the chosen fares. */
export const PriceDetailsBottomSheetContent = ({
  totalPrice,
  currencyId,
  onDonePressed,
}: PriceDetailsBottomSheetContentProps) => {
  const { t } = useTranslation();
  const formatPrice = useFormatPrice();

  // The hook in data runs at each render in the same place; it must not move into renderItem or
  // behind a condition. "TAX" gets the heading for taxes and whatever else is left the one for
  // supplements, which works because getPriceDetails has dropped the net prices. It also sums by
  // code, so a code occurs once and can serve as key: a tax due on both legs gives one line.
  return (
    <CustomBottomSheetFlatList
      horizontalPadding
      data={getObjectEntries(usePriceDetails())}
      keyExtractor={([type]) => type}
      seperatorStyle={styles.invisible}
      ListHeaderComponent={
        <>
          <Text center role="heading" {...textLooks.title}>
            {t(`${TEXTS}:title`)}
          </Text>
          <Spacer />
        </>
      }
      renderItem={({ item: [type, components = []] }) => (
        <View style={styles.group}>
          <Text accessibilityRole="header" {...textLooks.heading}>
            {t(`${TEXTS}:${type === "TAX" ? "taxes" : "supplements"}`)}
          </Text>
          <Separator />
          {components.map(({ code, value }) => (
            <PriceLine
              key={code}
              label={t(`translationBundle:taxes:${code}`)}
              price={formatPrice(value, currencyId)}
            />
          ))}
        </View>
      )}
      ListFooterComponent={
        <View style={styles.footer}>
          <PriceTotal price={formatPrice(totalPrice, currencyId)} />
          <Button
            type="primary"
            label={t(CLOSE_BUTTON)}
            identityTag={CLOSE_BUTTON}
            onPress={onDonePressed}
          />
        </View>
      }
    />
  );
};
