import { getCurrencySymbol } from "@/common/getCurrencySymbol";
import { selectSummaryData } from "@/features/flight-search/shared";
import { formatCurrency } from "@/i18n/money/formatCurrency";
import { useCurrencies } from "@/services/backend/queries/useCurrencies";
import { useAppSelector } from "@/state/hooks";

/** The prices of the stored cart as texts, each absent until it is known. */
export const useSummaryPrices = () => {
  const { outbound, inbound, totalAmount, currencyId } = useAppSelector(selectSummaryData);
  const currencies = useCurrencies();

  const format = (amount?: string, currency?: string) => {
    const currencySymbol = getCurrencySymbol(currency, currencies);
    return amount && currencySymbol
      ? formatCurrency(Number(amount), { currencySymbol })
      : undefined;
  };
  return {
    outbound: format(outbound?.price, outbound?.currency),
    inbound: format(inbound?.price, inbound?.currency),
    total: format(totalAmount, currencyId),
  };
};
