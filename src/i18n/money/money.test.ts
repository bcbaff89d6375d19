/*
 * Checks how amounts, prices and the placeholder are written under a German, an American and a
 * missing number format. The functions under test don't take the format as an argument: they get
 * it from the store connection, which use() sets up with the settings of the case. A test
 * therefore has to call use() before it formats anything.
 */
import type { NumberFormatSettings } from "@/services/platform/numberFormat";
import { connectStore } from "../storeConnection";
import { formatCurrency } from "./formatCurrency";
import { formatPrice, getPricePlaceholder } from "./formatPrice";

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

// A half rounds away from zero on both sides: 0.125 gives 0,13 and -0.125 gives -0,13. The
// separator "$&" means "the match" to String.replace, so that row proves that separators come out
// literally. Without settings the bare number is expected, with no symbol.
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

test("a price stays in one piece, and never reads as one in another currency", () => {
  use({ ...german, groupingSeparator: " " });
  const currencies = [{ id: "EUR", symbol: "€", cmsKey: "currencies/EUR" }];
  const format = (amount: string, currencyId: string | null) =>
    formatPrice(amount, currencyId, currencies, { minimumFractionDigits: 0 });
  // Both the grouping space and the one before the symbol have to come out as no-break spaces.
  expect(format("1012.5", "EUR")).toBe("1\u00a0012,5\u00a0€");
  expect(format("25", "CHF")).toBe("25\u00a0CHF");
  expect(format("25", null)).toBe("25");
  // While the list isn't loaded, the id stands in for the symbol.
  expect(formatPrice("25", "EUR", undefined)).toBe("25,00\u00a0EUR");
});

test("the placeholder has the device's decimal separator", () => {
  use(american);
  expect(getPricePlaceholder()).toBe("---.--");
  use(undefined);
  expect(getPricePlaceholder()).toBe("---,--");
});
