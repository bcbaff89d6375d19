export { type CurrencyRequest, formatCurrency } from "./formatCurrency";
export { getNumberFormatSettings, type NumberFormatSettings } from "./getNumberFormatSettings";
