import { getCurrencySymbol } from "@/common/getCurrencySymbol";
import { keepInOnePiece } from "@/common/texts";
import type { Currency } from "@/services/backend/master-data/records";
import { getStoreConnection } from "../storeConnection";
import { type FormatCurrencyOptions, formatCurrency } from "./formatCurrency";

/**
 * An amount of the services with its currency, in one piece. A currency that the list lacks shows its
 * id: an amount must never read as one in another currency.
 */
export const formatPrice = (
  amount: string | number,
  currencyId: string | null | undefined,
  currencies: Currency[] | undefined,
  options?: Omit<FormatCurrencyOptions, "currencySymbol">,
) =>
  keepInOnePiece(
    formatCurrency(Number(amount), {
      ...options,
      currencySymbol: getCurrencySymbol(currencyId ?? undefined, currencies) || currencyId || "",
    }),
  );

/** Stands where a price isn't there yet. */
export const getPricePlaceholder = () =>
  `---${getStoreConnection()?.getNumberFormatSettings()?.decimalSeparator ?? ","}--`;
