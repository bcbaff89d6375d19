import { selectSummaryData } from "@/features/flight-search/shared";
import { useFormatPrice } from "@/i18n/money/useFormatPrice";
import { useAppSelector } from "@/state/hooks";

/** The prices of the stored cart as texts, each absent until it is known. */
export const useSummaryPrices = () => {
  const { outbound, inbound, totalAmount, currencyId } = useAppSelector(selectSummaryData);
  const formatPrice = useFormatPrice();

  const format = (amount?: string, currency?: string) =>
    amount ? formatPrice(amount, currency) : undefined;
  return {
    outbound: format(outbound?.price, outbound?.currency),
    inbound: format(inbound?.price, inbound?.currency),
    total: format(totalAmount, currencyId),
  };
};
