/*
 * Tells the cases without a symbol apart: with a list, a null symbol and an unknown id both give
 * "", without a list the id comes back.
 */
import { getCurrencySymbol } from "./getCurrencySymbol";

it("finds a currency's symbol in the list and takes the id without one", () => {
  const currencies = [
    { id: "USD", symbol: "$" },
    { id: "CHF", symbol: null },
  ];
  expect(getCurrencySymbol("USD", currencies)).toBe("$");
  expect(getCurrencySymbol("CHF", currencies)).toBe("");
  expect(getCurrencySymbol("EUR", currencies)).toBe("");
  expect(getCurrencySymbol("EUR")).toBe("EUR");
  expect(getCurrencySymbol(undefined, currencies)).toBe("");
});
