/*
 * Defines what the flight-offer service answers about products: what a tariff includes, which
 * ancillaries can be had and at what price, and the seats of a seat map. The endpoints check
 * answers against these schemas, and the types are inferred from them, so both change together.
 * Fields that are not listed pass through unchanged, while a listed one of the wrong kind refuses
 * the answer.
 */
import { z } from "zod";

import { FlightProductAvailability } from "./enumerations";
import { decimalAmount } from "./fieldRules";
import { LayoutElementProperty } from "./LayoutElementProperty";

/**
 * `value` is text even where it means a number, and it must be there: null is refused.
 */
const measure = z.looseObject({
  name: z.string(),
  value: z.string(),
  unit: z.string().optional(),
});
export type FlightProductProperty = z.infer<typeof measure>;
export type AncillaryProperty = FlightProductProperty;

/** One product of a tariff. The flight-search service has a more lenient record of this name. */
export const flightProductDetail = z.looseObject({
  key: z.string(),
  cmsKey: z.string(),
  category: z.string(),
  availability: z.enum(FlightProductAvailability),
  limitedAvailability: z.boolean().default(false),
  compartmentId: z.string(),
  tariffId: z.string(),
  flightId: z.string(),
  amount: decimalAmount.optional(),
  currencyId: z.string().optional(),
  properties: z.array(measure).optional(),
});
export type FlightProductDetail = z.infer<typeof flightProductDetail>;

export const ancillaryCategoryAvailability = z.looseObject({
  flightVacancyId: z.string().optional(),
  flightSegmentId: z.string(),
  ancillaryCategoryCode: z.string(),
  cmsKey: z.string(),
  maxItemsPerPax: z.int().optional(),
  startingPrice: decimalAmount,
  currencyId: z.string(),
});
export type AncillaryCategoryAvailability = z.infer<typeof ancillaryCategoryAvailability>;

/**
 * `price` may be missing, and `currencyId` is taken whatever it holds, so code has to make sure
 * that it is a string before using it with the price.
 */
export const ancillaryOffer = z.looseObject({
  id: z.string(),
  ancillaryCategoryCode: z.string(),
  code: z.string(),
  cmsKey: z.string(),
  flightVacancyId: z.string().optional(),
  flightSegmentId: z.string(),
  agencyId: z.string().optional(),
  maxItemsPerPax: z.int().optional(),
  price: decimalAmount.optional(),
  currencyId: z.unknown().optional(),
  properties: z.array(measure).optional(),
  dimensionsInfoRequired: z.boolean(),
  weightInfoRequired: z.boolean(),
  ancillaryTypeRequired: z.boolean(),
});
export type AncillaryOffer = z.infer<typeof ancillaryOffer>;

/**
 * Unlike an ancillary offer, a seat must come with both price and currency, even when `available`
 * is false.
 */
export const seatMapOffer = z.looseObject({
  id: z.string(),
  rowId: z.string(),
  columnId: z.string(),
  code: z.string(),
  flightId: z.string(),
  flightSegmentId: z.string(),
  agencyId: z.string().optional(),
  compartmentId: z.string(),
  available: z.boolean(),
  price: decimalAmount,
  currencyId: z.string(),
  cmsKey: z.string(),
  properties: z.array(z.enum(LayoutElementProperty)).optional(),
});
export type SeatMapOffer = z.infer<typeof seatMapOffer>;
