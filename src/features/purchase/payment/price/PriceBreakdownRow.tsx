/*
 * Renders one part of a price as a line, provided that its amount is above 0. Amounts are decimal
 * texts: "0.00" becomes 0, the comparison gives false, and React draws nothing for it.
 */
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { textLooks } from "@/ui/design-system/typography";
import { PriceLine } from "./PriceLine";

interface PriceBreakdownRowProps {
  amount: string;
  label: string;
  /**
   * Gets the amount alone, so the caller has to settle the currency.
   */
  formatPrice: (amount: string) => string;
  testIDPrefix: string;
}

/** Part of a total; a part that costs nothing isn't mentioned. */
export const PriceBreakdownRow = ({
  amount,
  label,
  formatPrice,
  testIDPrefix,
}: PriceBreakdownRowProps) =>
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
