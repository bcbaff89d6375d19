/*
 * Turns a product's key, properties and availability into the texts that are shown for it.
 * getProductDetails first reads count, weight and dimensions from the loosely named properties;
 * the summary and the second line are then built from that result, with parts that are null or
 * empty left out. The name comes separately from getProductString. Translation and price
 * formatting are passed in, so these functions work outside React too.
 */
import type { TFunction } from "i18next";
import { addSpacesBetween, addSymbolsBetween } from "@/common/texts";
import { getCurrentLanguage, getSimpleLanguageCode } from "@/i18n/languages";
import type { FormatPrice } from "@/i18n/money/useFormatPrice";
import type {
  FlightProductDetail,
  FlightProductProperty,
} from "@/services/backend/flight-search/records";
import { getProductString } from "./getProductString";

interface ProductDetailProps {
  numberOfItems: number | null;
  weightDescription: string | null;
  dimensionsDescription: string | null;
}

type Properties = FlightProductDetail["properties"];
type Amount = Pick<FlightProductDetail, "amount" | "currencyId">;

export const isEjournalProduct = ({ key }: Pick<FlightProductDetail, "key">) =>
  key.includes("EJOURNAL");

export const getProperty = ({ properties, name }: { properties: Properties; name: string }) =>
  properties?.find((property) => property.name === name);

/**
 * Joins value and unit, as in "23 kg". An empty result becomes null, which the text builders treat
 * as absent.
 */
export const getDescription = (property: FlightProductProperty | undefined): string | null =>
  addSpacesBetween([property?.value, property?.unit]) || null;

/**
 * A missing property or one without a number gives null, whereas "0" gives 0. Callers test for
 * truthiness and so leave out both.
 */
export const getNumberOfItems = (properties: Properties): number | null => {
  const count = Number.parseInt(
    getProperty({ properties, name: "numberOfItems" })?.value ?? "",
    10,
  );
  return Number.isNaN(count) ? null : count;
};

export const getWeightDescription = (properties: Properties) =>
  getDescription(getProperty({ properties, name: "weight" }));

export const getDimensionsDescription = (properties: Properties) =>
  getDescription(getProperty({ properties, name: "dimensions" }));

/**
 * Language and configuration are read at the time of the call, not passed in, so a caller that
 * memoizes the name must list them as dependencies itself.
 */
export const getProductValueString = ({ key }: Pick<FlightProductDetail, "key">) =>
  getProductString(key, getSimpleLanguageCode(getCurrentLanguage()));

/**
 * An e-journal keeps only its count; with both measures null, neither text can mention a weight.
 */
export const getProductDetails = ({
  product: { properties },
  isEjournal,
}: {
  product: Pick<FlightProductDetail, "properties">;
  isEjournal: boolean;
}): ProductDetailProps => ({
  numberOfItems: getNumberOfItems(properties),
  weightDescription: isEjournal ? null : getWeightDescription(properties),
  dimensionsDescription: isEjournal ? null : getDimensionsDescription(properties),
});

/** The second line of a product's row. */
export const getProductDetailString = ({
  productDetailProps: { numberOfItems: count, weightDescription, dimensionsDescription },
  isEjournal,
  t,
}: {
  productDetailProps: ProductDetailProps;
  isEjournal: boolean;
  t: TFunction;
}): string => {
  // An e-journal without a count falls through and, having no measures, ends as an empty string.
  if (isEjournal && count) return t("general:downloads", { count });
  const hasMeasures = weightDescription || dimensionsDescription;
  // The count appears only beside a measure, and "x" only before a weight: 1, "8 kg" and "55x40x20
  // cm" give "1 pc x 8 kg (55x40x20 cm)", while 2 alone gives "".
  return addSpacesBetween([
    count && hasMeasures ? t("general:piece", { count }) : undefined,
    count && weightDescription ? "x" : undefined,
    weightDescription,
    dimensionsDescription && `(${dimensionsDescription})`,
  ]);
};

/** Whole amounts have no decimals. */
export const PRODUCT_PRICE = { minimumFractionDigits: 0 };

/**
 * INCLUDED is listed without a suffix so that the lookup covers each availability.
 */
const suffixes = {
  EXCLUDED: "flightProducts:excluded_suffix",
  FOR_A_FEE: "flightProducts:for_a_fee_suffix",
  INCLUDED: undefined,
};

/** A product in one line. */
export const getProductSummaryString = ({
  productKey,
  productDetailProps: { numberOfItems, weightDescription, dimensionsDescription },
  productValueString,
  availability,
  amount,
  currencyId,
  formatPrice,
  t,
}: {
  productKey: string;
  productDetailProps: ProductDetailProps;
  productValueString?: string;
  availability: FlightProductDetail["availability"];
  formatPrice: FormatPrice;
  t: TFunction;
} & Amount): string => {
  const suffixKey = suffixes[availability];
  const suffix = suffixKey && t(suffixKey);
  // The airport's check-in is the one product whose summary names its fee, as in "Airport-CheckIn
  // for a fee (25 €)". Count and measures are left out here.
  if (productKey === "A_CHECKIN" && availability === "FOR_A_FEE" && amount) {
    const fee = formatPrice(amount, currencyId, PRODUCT_PRICE);
    return addSpacesBetween([productValueString, suffix, `(${fee})`]);
  }
  const measures = addSymbolsBetween([weightDescription, dimensionsDescription], ", ");
  // A count of 0 is turned into undefined, so that no "0" stands before the name.
  return addSpacesBetween([
    numberOfItems || undefined,
    productValueString,
    measures && `(${measures})`,
    suffix,
  ]);
};
