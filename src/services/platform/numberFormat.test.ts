/*
 * Checks how separators and the symbol's place are read off a formatted sample, and how amounts
 * are written with and without spacing. The expected texts rest on the locale data of the engine
 * that runs the tests.
 */
import { formatCurrency, getNumberFormatSettings } from "./numberFormat";

/**
 * Kept from before the spy is set: calling Intl.NumberFormat inside the mock would call the mock
 * again, without end.
 */
const NumberFormat = Intl.NumberFormat;

afterEach(() => jest.restoreAllMocks());

test.each([
  ["de-DE", ",", ".", false, true],
  ["en-US", ".", ",", true, false],
  ["de-AT", ",", ".", true, true],
  ["de-CH", ".", "'", true, true],
  ["fr-FR", ",", "\u202f", false, true],
  ["es-ES", ",", ".", false, true],
  ["ar-EG", ".", ",", false, true],
  ["hi-IN", ".", ",", true, false],
])("a device set to %s", async (locale, decimal, grouping, isPrefixCurrency, hasSpacing) => {
  // The settings are asked for with an undefined locale; the mock puts the row's locale there and
  // keeps the options.
  jest
    .spyOn(Intl, "NumberFormat")
    .mockImplementation((_locale, options) => new NumberFormat(locale, options));

  expect(await getNumberFormatSettings()).toEqual({
    decimalSeparator: decimal,
    groupingSeparator: grouping,
    isPrefixCurrency,
    hasCurrencySpacing: hasSpacing,
  });
});

test("an amount in the device's own words", async () => {
  const request = { number: -1234.5, style: "currency", currencyCode: "EUR" };

  expect(await formatCurrency({ ...request, locale: "de-DE" })).toBe("-1.234,50\u00a0€");
  expect(await formatCurrency({ ...request, locale: "de-DE", withCurrencySpacing: false })).toBe(
    "-1.234,50€",
  );
  expect(await formatCurrency({ ...request, locale: "en-US", withCurrencySpacing: true })).toBe(
    "-€ 1,234.50",
  );
  // Intl knows no such style and throws, which the async function turns into a rejection.
  await expect(formatCurrency({ ...request, style: "none" })).rejects.toThrow(RangeError);
});
