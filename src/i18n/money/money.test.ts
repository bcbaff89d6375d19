import type { NumberFormatSettings } from "@/services/platform/numberFormat";
import { connectStore } from "../storeConnection";
import { formatCurrency } from "./formatCurrency";
import { getPricePlaceholder } from "./getPricePlaceholder";

const german: NumberFormatSettings = {
  decimalSeparator: ",",
  groupingSeparator: ".",
  isPrefixCurrency: false,
  hasCurrencySpacing: true,
};
const american: NumberFormatSettings = {
  decimalSeparator: ".",
  groupingSeparator: ",",
  isPrefixCurrency: true,
  hasCurrencySpacing: false,
};
const euro = { currencySymbol: "€" };
const dollar = { currencySymbol: "$" };

const use = (settings: NumberFormatSettings | undefined) =>
  connectStore({ getNumberFormatSettings: () => settings, setPreferredLocale: () => {} });

test.each([
  [german, 1234.5, euro, "1.234,50 €"],
  [german, 1234.5, { ...euro, minimumFractionDigits: 0 }, "1.234,5 €"],
  [german, 1234, { ...euro, minimumFractionDigits: 0 }, "1.234 €"],
  [german, 1_000_000, {}, "1.000.000,00"],
  [german, 0.125, {}, "0,13"],
  [german, -0.125, {}, "-0,13"],
  [german, 5, { ...euro, withSpacing: false }, "5,00€"],
  [american, 1234.5, dollar, "$1,234.50"],
  [american, -5, dollar, "$-5.00"],
  [american, 5, { ...dollar, withSpacing: true }, "$ 5.00"],
  [{ ...german, groupingSeparator: "$&" }, 1234567, {}, "1$&234$&567,00"],
  [undefined, 1234.5, euro, "1234.5"],
])("%o %d %o", (settings, amount, options, text) => {
  use(settings);
  expect(formatCurrency(amount, options)).toBe(text);
});

test("the placeholder has the device's decimal separator", () => {
  use(american);
  expect(getPricePlaceholder()).toBe("---.--");
  use(undefined);
  expect(getPricePlaceholder()).toBe("---,--");
});
