import { getStoreConnection } from "../storeConnection";

export type FormatCurrencyOptions = {
  currencySymbol?: string;
  minimumFractionDigits?: number;
  maximumFractionDigits?: number;
  /** Overrides the device's own spacing between symbol and amount. */
  withSpacing?: boolean;
};

/** The amount in the device's number format, whatever the app's language. */
export const formatCurrency = (
  amount: number,
  {
    currencySymbol = "",
    minimumFractionDigits = 2,
    maximumFractionDigits = 2,
    withSpacing,
  }: FormatCurrencyOptions,
) => {
  const settings = getStoreConnection()?.getNumberFormatSettings();
  if (!settings) return String(amount);

  const [whole = "", fraction] = amount
    .toLocaleString("en-US", { minimumFractionDigits, maximumFractionDigits })
    .split(".");
  const groupedWhole = whole.split(",").join(settings.groupingSeparator);
  const number =
    fraction === undefined ? groupedWhole : groupedWhole + settings.decimalSeparator + fraction;

  if (!currencySymbol) return number;
  const space = (withSpacing ?? settings.hasCurrencySpacing) ? " " : "";
  return settings.isPrefixCurrency
    ? currencySymbol + space + number
    : number + space + currencySymbol;
};
