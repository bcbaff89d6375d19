/*
 * Lists what a tariff in a compartment includes, excludes or charges for. The product table is
 * narrowed by view and compartment, then each product's terms are looked up for the tariff and
 * fees are converted to the requested currency.
 */
import type {
  FlightProductDetail,
  FlightProductDetailsViewType,
} from "../../../src/services/backend/flight-search/records";
import { toMoney } from "../../fares/money";
import { getPriceLevel } from "../../fares/priceLevels";
import { type Product, products } from "./products";

interface Tariff {
  compartmentId: string;
  tariffId: string;
}

/**
 * A number is a fee in euros, turned into hundredths and scaled by the currency's price level:
 * 34.99 at level 1 gives 3499. Other terms are already an availability.
 */
const describeTerms = (terms: Product["terms"][string], currencyId: string) =>
  typeof terms === "number"
    ? {
        availability: "FOR_A_FEE" as const,
        amount: toMoney(Math.round(terms * 100 * getPriceLevel(currencyId))),
        currencyId,
      }
    : { availability: terms ?? "EXCLUDED" };

/** A tariff's products; the summaries hold the most important ones. */
export const describeProducts = (
  viewType: FlightProductDetailsViewType,
  { compartmentId, tariffId }: Tariff,
  currencyId: string,
): FlightProductDetail[] =>
  products
    .filter(({ isInSummary }) => isInSummary || viewType === "FULL")
    .filter(({ compartments }) => !compartments || compartments.includes(compartmentId))
    .flatMap(({ key, customCategory, terms, properties = {} }) => {
      // The tariff's own terms win over "others". With neither, the product is left out, which
      // differs from being listed as EXCLUDED.
      const term = terms[tariffId] ?? terms.others;
      if (term === undefined) return [];
      return {
        key,
        cmsKey: `flightProductDetails/${key}`,
        customCategory,
        limitedAvailability: false,
        compartmentId,
        tariffId,
        ...describeTerms(term, currencyId),
        properties: Object.entries(properties).map(([name, [value, unit]]) => ({
          name,
          value,
          unit,
        })),
      };
    });
