/*
 * Shows the total price, the parts that it consists of, and a button that opens a sheet with the
 * taxes and supplements. The parts come from priceBreakdown and appear only if its net price for
 * the flights is above 0. Total, parts and sheet all use the same currency. The card holds the ref
 * of the sheet, so it can present it and also give the content a callback that dismisses it.
 */
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { getObjectEntries } from "@/common/objects";
import { useFormatPrice } from "@/i18n/money/useFormatPrice";
import { type BottomSheetHandle, BottomSheetWithChildren } from "@/ui/components/BottomSheet";
import { Button } from "@/ui/components/Button";
import { Card } from "@/ui/components/Card";
import { DottedSeparator } from "@/ui/components/Separator";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import type { PriceBreakdown } from "../../cart/priceBreakdown";
import { PriceDetailsBottomSheetContent } from "./PriceDetailsBottomSheetContent";
import { PriceLine } from "./PriceLine";
import { PriceTotal } from "./PriceTotal";

interface PriceOverviewCardProps {
  /** Decimal texts, like all amounts of the services. */
  totalPrice: string;
  currencyId: string;
  /**
   * Each field can give a line: its name picks the translated label, its value is the amount.
   */
  priceBreakdown?: PriceBreakdown;
  testID?: string;
}

const DETAILS_BUTTON = "translationBundle:paymentSummary:showPriceDetails";
const { gapS, gapM, radiusL } = Tokens.spacing;

/**
 * Without side padding the button's label lines up with the texts above it, and the negative
 * margin takes back some of the room below.
 */
const styles = StyleSheet.create({
  card: {
    gap: gapM,
    borderWidth: 1,
    borderColor: Primitives.color.neutral.grey1,
    borderRadius: radiusL,
  },
  button: { alignSelf: "flex-start", marginBottom: -gapS, paddingHorizontal: 0 },
});

interface PriceBreakdownRowProps {
  /**
   * Stays a text and becomes a number just for the comparison: "12.50" gives a line, "0.00" gives
   * none. A text that is no number becomes NaN, which isn't above 0 either.
   */
  amount: string;
  label: string;
  formatPrice: (amount: string) => string;
  testIDPrefix: string;
}

/** Part of a total; a part that costs nothing isn't mentioned. */
const PriceBreakdownRow = ({ amount, label, formatPrice, testIDPrefix }: PriceBreakdownRowProps) =>
  Number(amount) > 0 && (
    <PriceLine
      label={label}
      price={formatPrice(amount)}
      status="secondary"
      {...textLooks.detail}
      labelTestID={generateTestID([`${testIDPrefix}_label`])}
      priceTestID={generateTestID([`${testIDPrefix}_value`])}
    />
  );

/** What the purchase costs, and what the price is made of. */
export const PriceOverviewCard = ({
  totalPrice,
  currencyId,
  priceBreakdown,
  testID,
}: PriceOverviewCardProps) => {
  const { t } = useTranslation();
  const formatInCurrency = useFormatPrice();
  const details = useRef<BottomSheetHandle>(null);
  // Binds the currency, so the rows need to know the amount alone.
  const formatPrice = (amount: string) => formatInCurrency(amount, currencyId);
  // Without a breakdown this compares NaN with 0, which is false. With a net price of "0.00" the
  // whole block is left out, including the dotted separator.
  const hasBreakdown = Number(priceBreakdown?.totalAmountFlightsNetPrice) > 0;

  // The flag alone would do at run time; priceBreakdown is tested beside it because TypeScript
  // can't tell from the flag that the object exists. Field names serve as React keys and as
  // endings of the test IDs. The sheet's content gets the raw total, not the formatted one, as it
  // does its own formatting.
  return (
    <Card disableShadow style={styles.card} testID={testID}>
      <PriceTotal price={formatPrice(totalPrice)} testID={testID} />
      {priceBreakdown && hasBreakdown && (
        <>
          <DottedSeparator />
          {getObjectEntries(priceBreakdown).map(([field, amount]) => (
            <PriceBreakdownRow
              key={field}
              amount={amount}
              label={t(`translationBundle:paymentSelection:${field}`)}
              formatPrice={formatPrice}
              testIDPrefix={`${testID}_${field}`}
            />
          ))}
        </>
      )}
      <Button
        type="ghost"
        rightIcon="ArrowFilledSmallBottom"
        label={t(DETAILS_BUTTON)}
        identityTag={DETAILS_BUTTON}
        onPress={() => details.current?.present()}
        style={styles.button}
      />
      <BottomSheetWithChildren ref={details}>
        <PriceDetailsBottomSheetContent
          totalPrice={totalPrice}
          currencyId={currencyId}
          onDonePressed={() => details.current?.dismiss()}
        />
      </BottomSheetWithChildren>
    </Card>
  );
};
