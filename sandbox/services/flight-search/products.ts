/*
 * Holds the table of products from which the details of each tariff are built. An entry applies to
 * a tariff when its compartments match and its terms name the tariff or have "others". Terms are
 * either an availability, passed on as it is, or a price in euros that is converted later. The
 * order of the entries is the order in which they are answered.
 */
import type { FlightProductDetail } from "../../../src/services/backend/flight-search/records";

type Availability = FlightProductDetail["availability"];

/** Whether a tariff includes a product, or what it costs in euros. */
type Terms = Availability | number;

/**
 * One row of the table, valid for one or more compartments and for the tariffs that its terms
 * cover.
 */
export interface Product {
  /**
   * Not unique: a product whose terms or properties differ by compartment has several entries. It
   * also forms the cmsKey of the answer.
   */
  key: string;
  customCategory: string;
  /** By tariff. Those that aren't named have the terms of "others", or nothing to do with it. */
  terms: Partial<Record<string, Terms>>;
  /**
   * Without it the product applies to all compartments. Entries that share a key must not share a
   * compartment, or a tariff would list the product twice.
   */
  compartments?: string[];
  /** Also on the card of the tariff, not only in its full list. */
  isInSummary?: boolean;
  /**
   * Each value is a text with an optional unit, as in ["23", "kg"]; a number of items has none.
   */
  properties?: Partial<Record<"numberOfItems" | "weight" | "dimensions", [string, string?]>>;
}

/**
 * Shared by the entries that hold for this one compartment.
 */
const economy = ["ECONOMY"];
const business = ["BUSINESS"];

/**
 * To read an entry, take the tariff's own terms first: F_BAGGAGE costs 34.99 in LM, 29.99 in LC
 * and is included in the other tariffs of its compartments. A plain "FOR_A_FEE" is answered
 * without an amount, a number with one. The last two products name only G, so other tariffs don't
 * list them at all, not even as excluded.
 */
export const products: Product[] = [
  {
    key: "T_BAGGAGE",
    customCategory: "BAGGAGE",
    terms: { others: "INCLUDED" },
    properties: { numberOfItems: ["1"], dimensions: ["40x30x10", "cm"] },
  },
  {
    key: "H_BAGGAGE",
    customCategory: "BAGGAGE",
    terms: { LM: "FOR_A_FEE", others: "INCLUDED" },
    isInSummary: true,
    properties: { numberOfItems: ["1"], weight: ["8", "kg"], dimensions: ["55x40x20", "cm"] },
  },
  {
    key: "F_BAGGAGE",
    customCategory: "BAGGAGE",
    terms: { LM: 34.99, LC: 29.99, others: "INCLUDED" },
    compartments: ["ECONOMY", "PREMIUM"],
    isInSummary: true,
    properties: { numberOfItems: ["1"], weight: ["23", "kg"] },
  },
  {
    key: "F_BAGGAGE",
    customCategory: "BAGGAGE",
    terms: { others: "INCLUDED" },
    compartments: business,
    isInSummary: true,
    properties: { numberOfItems: ["2"], weight: ["32", "kg"] },
  },
  { key: "SPEQ", customCategory: "BAGGAGE", terms: { others: 60 } },
  {
    key: "U_GEBUEHR",
    customCategory: "FLEXIBILITY",
    terms: { LM: "EXCLUDED", N: "INCLUDED", F: "INCLUDED", others: 75 },
    isInSummary: true,
  },
  {
    key: "S_GEBUHR",
    customCategory: "FLEXIBILITY",
    terms: { N: "INCLUDED", F: "INCLUDED", others: "EXCLUDED" },
    isInSummary: true,
  },
  { key: "NAMECHANGE", customCategory: "FLEXIBILITY", terms: { LM: "EXCLUDED", others: 50 } },
  { key: "O_CHECKIN", customCategory: "CHECK_IN", terms: { others: "INCLUDED" } },
  {
    key: "A_CHECKIN",
    customCategory: "CHECK_IN",
    terms: { LM: 25, LC: 25, others: "INCLUDED" },
    isInSummary: true,
  },
  { key: "V_CHECKIN", customCategory: "CHECK_IN", terms: { LM: "EXCLUDED", others: 7.5 } },
  {
    key: "P_BOARDING",
    customCategory: "PRIORITY",
    terms: { LM: "EXCLUDED", F: "INCLUDED", others: "FOR_A_FEE" },
  },
  { key: "LOUNGE", customCategory: "PRIORITY", terms: { others: 39 }, compartments: ["PREMIUM"] },
  {
    key: "LOUNGE",
    customCategory: "PRIORITY",
    terms: { others: "INCLUDED" },
    compartments: business,
    isInSummary: true,
  },
  {
    key: "ASR",
    customCategory: "COMFORT",
    terms: { N: "INCLUDED", F: "INCLUDED", others: 14.99 },
  },
  {
    key: "PLATZANGEB",
    customCategory: "COMFORT",
    terms: { others: "INCLUDED" },
    compartments: ["PREMIUM", "BUSINESS"],
    isInSummary: true,
  },
  // Newer than the table of names.
  { key: "BLANKET", customCategory: "COMFORT", terms: { others: "FOR_A_FEE" } },
  {
    key: "S_MEAL",
    customCategory: "MEALS_BEVERAGES",
    terms: { others: "FOR_A_FEE" },
    compartments: economy,
  },
  {
    key: "G_MEAL",
    customCategory: "MEALS_BEVERAGES",
    terms: { others: "INCLUDED" },
    compartments: business,
  },
  { key: "NOALC_GETR", customCategory: "MEALS_BEVERAGES", terms: { others: "INCLUDED" } },
  {
    key: "Y_EJOURNAL",
    customCategory: "ENTERTAINMENT",
    terms: { LM: "EXCLUDED", others: "INCLUDED" },
    compartments: economy,
    properties: { numberOfItems: ["1"] },
  },
  {
    key: "C_EJOURNAL",
    customCategory: "ENTERTAINMENT",
    terms: { others: "INCLUDED" },
    compartments: business,
    properties: { numberOfItems: ["3"] },
  },
  ...["SH_GR_SAF", "SH_GR_PROJ"].map(
    (key): Product => ({
      key,
      customCategory: "SUSTAINABILITY",
      terms: { G: "INCLUDED" },
      compartments: economy,
      isInSummary: true,
    }),
  ),
];
