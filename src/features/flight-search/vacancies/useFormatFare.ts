import { useCallback } from "react";
import { getCurrencySymbol } from "@/common/getCurrencySymbol";
import { formatCurrency } from "@/i18n/money/formatCurrency";
import { useCurrencies } from "@/services/backend/queries/useCurrencies";

/** Writes prices as the flight service gives them, with the symbol of their currency. */
export const useFormatFare = () => {
  const currencies = useCurrencies();
  return useCallback(
    (price: number, currencyId?: string) =>
      formatCurrency(price, { currencySymbol: getCurrencySymbol(currencyId, currencies) }),
    [currencies],
  );
};
