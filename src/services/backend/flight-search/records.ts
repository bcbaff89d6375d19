/*
 * Defines the views in which the flight-search service lists the products of tariffs, and the
 * values its queries may take. A view holds products and a product holds properties, much like the
 * flight-offer record of the same name, but here many fields may be null or missing.
 */
import { z } from "zod";

import { FlightProductAvailability } from "../flight-offer/enumerations";
import { decimalAmount } from "../flight-offer/fieldRules";

export const FlightProductDetailsViewType = z.enum([
  "SUMMARY",
  "FULL",
  "COMPARTMENTS_SUMMARY",
]).enum;
export type FlightProductDetailsViewType = keyof typeof FlightProductDetailsViewType;

export const Tenant = z.enum(["DEFAULT", "MOBILE"]).enum;
export type Tenant = keyof typeof Tenant;

/**
 * `value` may be null but not missing, whereas `unit` may be either.
 */
export const flightProductProperty = z.looseObject({
  name: z.string(),
  value: z.string().nullable(),
  unit: z.string().nullish(),
});
export type FlightProductProperty = z.infer<typeof flightProductProperty>;

/** One product of a tariff. `customCategory` is the heading that the app shows it under. */
export const flightProductDetail = z.looseObject({
  key: z.string(),
  cmsKey: z.string().optional(),
  category: z.string().optional(),
  customCategory: z.string().nullish(),
  availability: z.enum(FlightProductAvailability),
  limitedAvailability: z.boolean().default(false),
  compartmentId: z.string().optional(),
  tariffId: z.string().nullish(),
  flightId: z.string().optional(),
  amount: decimalAmount.nullish(),
  currency: z.string().nullish(),
  currencyId: z.string().nullish(),
  properties: z.array(flightProductProperty).optional(),
});
export type FlightProductDetail = z.infer<typeof flightProductDetail>;

/**
 * Even an empty object is a valid view. Without `viewType`, only its place in the answer tells
 * which view it is.
 */
export const flightProductDetailsView = z.looseObject({
  viewType: z.enum(FlightProductDetailsViewType).optional(),
  details: z.array(flightProductDetail).optional(),
});
export type FlightProductDetailsView = z.infer<typeof flightProductDetailsView>;
