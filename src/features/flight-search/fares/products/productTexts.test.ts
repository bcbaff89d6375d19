/*
 * Checks the product texts as a user would read them, with real translations and the built-in
 * names. describeProduct takes a key, measures and changed fields through the same steps as the
 * useProductDetails hook, but without React. The tests cover measures, availability with its cost,
 * and names from a configured table. Language and configuration are shared state, so the order of
 * setup matters.
 */
import { ConfigValues } from "@/config/ConfigValues";
import { i18n, languageReady } from "@/i18n/i18n";
import { formatPrice } from "@/i18n/money/formatPrice";
import { connectStore } from "@/i18n/storeConnection";
import type { FlightProductDetail } from "@/services/backend/flight-search/records";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { collectRecords } from "@/services/platform/records/testing/collectRecords";
import { getProductString } from "./getProductString";
import {
  getProductDetailString,
  getProductDetails,
  getProductSummaryString,
  getProductValueString,
  isEjournalProduct,
} from "./productTexts";

type Measure = "numberOfItems" | "weight" | "dimensions";
/**
 * numberOfItems has no unit, so its property carries undefined there.
 */
const units: Partial<Record<Measure, string>> = { weight: "kg", dimensions: "cm" };
const currencies = [{ id: "EUR", symbol: "€", cmsKey: "currencies/EUR" }];

/**
 * Set once before the tests; the last one uses it to swap the configured names.
 */
let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  await languageReady;
  sandbox = await connectSandbox();
  const numberFormatSettings = {
    decimalSeparator: ".",
    groupingSeparator: ",",
    isPrefixCurrency: false,
    hasCurrencySpacing: true,
  };
  // These settings decide how the expected fee looks: symbol last, with a space between.
  connectStore({
    getNumberFormatSettings: () => numberFormatSettings,
    setPreferredLocale: () => {},
  });
});
// Undoes the switch to de-CH that one of the tests makes.
beforeEach(() => i18n.changeLanguage("en-GB"));

/**
 * Returns the summary first and the second line after it, which is why some expectations below
 * pick [0] or [1].
 */
const describeProduct = (
  key: string,
  measures: Partial<Record<Measure, string | null>> = {},
  changes: Partial<FlightProductDetail> = {},
) => {
  const properties = Object.entries(measures).map(([name, value]) => ({
    name,
    value,
    unit: units[name as Measure],
  }));
  const product: FlightProductDetail = {
    key,
    availability: "INCLUDED",
    limitedAvailability: false,
    properties,
    ...changes,
  };
  const isEjournal = isEjournalProduct(product);
  const productDetailProps = getProductDetails({ product, isEjournal });
  const { t } = i18n;
  return [
    getProductSummaryString({
      ...product,
      productKey: key,
      productDetailProps,
      productValueString: getProductValueString(product),
      formatPrice: (amount, currencyId, options) =>
        formatPrice(amount, currencyId, currencies, options),
      t,
    }),
    getProductDetailString({ productDetailProps, isEjournal, t }),
  ];
};

test("a product's measures stand in its summary and in its second line", () => {
  const hold = (measures: Parameters<typeof describeProduct>[1]) =>
    describeProduct("F_BAGGAGE", measures);
  expect(hold({ numberOfItems: "1", weight: "23" })).toEqual([
    "1 Hold baggage (23 kg)",
    "1 pc x 23 kg",
  ]);
  expect(
    describeProduct("H_BAGGAGE", { numberOfItems: "1", weight: "8", dimensions: "55x40x20" }),
  ).toEqual(["1 Carry on bag (8 kg, 55x40x20 cm)", "1 pc x 8 kg (55x40x20 cm)"]);
  // Without a weight there is no "x", only the count and the dimensions in brackets.
  expect(hold({ numberOfItems: "1", dimensions: "40x30x15" })[1]).toBe("1 pc (40x30x15 cm)");
  // A count by itself stands before the name and leaves the second line empty.
  expect(hold({ numberOfItems: "2" })).toEqual(["2 Hold baggage", ""]);
  // "0" parses to 0, which is falsy, so both texts drop the count but keep the weight.
  expect(hold({ numberOfItems: "0", weight: "20" })).toEqual(["Hold baggage (20 kg)", "20 kg"]);
  expect(hold({ numberOfItems: null })).toEqual(["Hold baggage", ""]);
  // The weight is ignored for an e-journal, and its count becomes downloads.
  expect(describeProduct("Y_EJOURNAL", { numberOfItems: "3", weight: "1" })).toEqual([
    "3 E-Journal Eco",
    "3 downloads",
  ]);
});

test("what isn't included says so, and the airport's check-in what it costs", async () => {
  const forFee = { availability: "FOR_A_FEE", amount: "25", currencyId: "EUR" } as const;
  expect(describeProduct("U_GEBUEHR", {}, forFee)[0]).toBe("Rebooking for a fee");
  expect(describeProduct("A_CHECKIN", {}, forFee)[0]).toBe("Airport-CheckIn for a fee (25\u00a0€)");
  // Only A_CHECKIN gets its fee into the summary; the same amount on V_CHECKIN goes unmentioned.
  expect(describeProduct("V_CHECKIN", {}, forFee)[0]).toBe("Evening-before-CheckIn for a fee");
  expect(describeProduct("LOUNGE", {}, { availability: "EXCLUDED" })[0]).toBe(
    "Lounge access is not possible",
  );
  await i18n.changeLanguage("de-CH");
  expect(describeProduct("LOUNGE", {}, { availability: "EXCLUDED" })[0]).toBe(
    "Lounge Zugang nicht inbegriffen",
  );
});

test("a name that the table lacks stays away, and the built-in ones replace a table that can't be read", async () => {
  await sandbox.configure({ [ConfigValues.PRODUCT_STRINGS]: "{no table" });
  jest.useFakeTimers();
  const getRecords = collectRecords();
  // Three lookups against the unreadable text must leave a single record, since the parsed result
  // is kept until the text changes.
  expect(["de", "de", "en"].map((language) => getProductString("LOUNGE", language))).toEqual([
    "Lounge Zugang",
    "Lounge Zugang",
    "Lounge access",
  ]);
  expect(await getRecords()).toMatchObject([{ name: "getProductString" }]);
  jest.restoreAllMocks();
  jest.useRealTimers();

  // The tables are merged by language, not by name: this "de" replaces the built-in German names
  // as a whole, while "en", absent here, keeps its own.
  const names = JSON.stringify({ de: { LOUNGE: "Salon" }, em: {} });
  await sandbox.configure({ [ConfigValues.PRODUCT_STRINGS]: names });
  expect(["de", "en"].map((language) => getProductString("LOUNGE", language))).toEqual([
    "Salon",
    "Lounge access",
  ]);

  await sandbox.configure({ [ConfigValues.PRODUCT_STRINGS]: null });
  // NEW has no name, so the summary is put together from the count and the suffix alone.
  expect(describeProduct("NEW", { numberOfItems: "1" }, { availability: "EXCLUDED" })[0]).toBe(
    "1 is not possible",
  );
});
