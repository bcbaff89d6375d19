import { useCallback } from "react";
import { useCurrencies } from "@/services/backend/queries/useCurrencies";
import { useAppSelector } from "@/state/hooks";
import { formatPrice } from "./formatPrice";

export type FormatPrice = (
  amount: string | number,
  currencyId: string | null | undefined,
  options?: Parameters<typeof formatPrice>[3],
) => string;

/** Another function as soon as prices are written in another way, as when the device's number format arrives. */
export const useFormatPrice = (): FormatPrice => {
  const currencies = useCurrencies();
  const numberFormat = useAppSelector(({ system }) => system.numberFormatSettings);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the format is read while a price is written
  return useCallback(
    (amount, currencyId, options) => formatPrice(amount, currencyId, currencies, options),
    [currencies, numberFormat],
  );
};
