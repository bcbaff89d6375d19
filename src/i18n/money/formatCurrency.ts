import { getStoreConnection } from "../storeConnection";

export type FormatCurrencyOptions = {
  currencySymbol?: string;
  minimumFractionDigits?: number;
  maximumFractionDigits?: number;
  /** Overrides the device's own spacing between symbol and amount. */
  withSpacing?: boolean;
};

const formats = new Map<string, Intl.NumberFormat>();

/** Made once for each number of decimal places: phones take long to make one. */
const getFormat = (minimumFractionDigits: number, maximumFractionDigits: number) => {
  const name = `${minimumFractionDigits}-${maximumFractionDigits}`;
  const format =
    formats.get(name) ??
    new Intl.NumberFormat("en-US", { minimumFractionDigits, maximumFractionDigits });
  formats.set(name, format);
  return format;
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

  const [whole = "", fraction] = getFormat(minimumFractionDigits, maximumFractionDigits)
    .format(amount)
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
