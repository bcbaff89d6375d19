/*
 * Describes the reference data that the master data endpoints return, each schema with its
 * inferred type beside it. The schemas are loose objects: a missing required member or a wrong
 * type fails parsing, while an undeclared member passes through. Display names are optional where
 * they occur, whereas `cmsKey` is required wherever it is declared; tour operators and locales
 * have none. An airport can contain a whole country record, but it refers to nearby and open-jaw
 * airports by strings.
 */
import { z } from "zod";

import {
  CompartmentId,
  cmsKeyType,
  LocationType,
  PaxTypeId,
  TravelDirection,
} from "./enumerations";

/** Names come from the text behind `cmsKey`; members that aren't declared here are kept. */
export const country = z.looseObject({
  id: z.string(),
  isoCode3L: z.string().optional(),
  name: z.string().optional(),
  cmsKey: z.string(),
});
export type Country = z.infer<typeof country>;

/**
 * An airport may lack the position, but one that is present needs both coordinates. They are
 * numbers here, while the `geoLocation` query parameter is a single string such as "50.1,8.7".
 */
const geoLocation = z.looseObject({ latitude: z.number(), longitude: z.number() });
export type GeoLocation = z.infer<typeof geoLocation>;

/** An airport, a railway station or a bus station. */
export const airport = z.looseObject({
  id: z.string(),
  name: z.string().optional(),
  city: z.string().optional(),
  cityCmsKey: z.string(),
  country: country.optional(),
  geoLocation: geoLocation.optional(),
  timeZoneId: z.string().optional(),
  salesZone: z.string().optional(),
  cmsKey: z.string(),
  locationType: z.enum(LocationType),
  nearbyAirports: z.array(z.string()).optional(),
  openJawAirports: z.array(z.string()).optional(),
});
export type Airport = z.infer<typeof airport>;

/**
 * `symbol` can be missing, so code that shows an amount needs something to fall back on, such as
 * the id.
 */
export const currency = z.looseObject({
  id: z.string(),
  symbol: z.string().optional(),
  cmsKey: z.string(),
});
export type Currency = z.infer<typeof currency>;

/** `alteaCode` is the operator's code in the reservation backend. */
export const tourOperator = z.looseObject({
  code: z.string(),
  description: z.string(),
  alteaCode: z.string(),
});
export type TourOperator = z.infer<typeof tourOperator>;

export const aircraftType = z.looseObject({ id: z.string(), cmsKey: z.string() });
export type AircraftType = z.infer<typeof aircraftType>;

/**
 * The id follows the same pattern as the `carrierId` parameter of getCarrier, so an id read from
 * this record is accepted there. "A12" passes, "a1" and "A123" fail.
 */
export const carrier = z.looseObject({
  id: z.string().regex(/^[A-Z\d]{2,3}$/),
  name: z.string().optional(),
  cmsKey: z.string(),
});
export type Carrier = z.infer<typeof carrier>;

/**
 * A family that `cmsKeyType` doesn't list fails the record, and with it the whole answer of
 * getCmsKeys.
 */
export const cmsKey = z.looseObject({
  name: z.string(),
  cmsKeyType: z.enum(cmsKeyType),
  cmsKey: z.string(),
});
export type CmsKey = z.infer<typeof cmsKey>;

/** `torvexId` is the cabin's id in the reservation backend. */
export const compartment = z.looseObject({
  id: z.enum(CompartmentId),
  torvexId: z.string(),
  cmsKey: z.string(),
});
export type Compartment = z.infer<typeof compartment>;

/**
 * The id is any string here, while the `localeId` query parameter demands a form such as "en_GB".
 */
export const locale = z.looseObject({
  id: z.string(),
  countryId: z.string(),
  language: z.string(),
});
export type Locale = z.infer<typeof locale>;

/** The references name the flight on whose date the age is reckoned. */
export const paxType = z.looseObject({
  id: z.enum(PaxTypeId),
  adult: z.boolean(),
  minAge: z.int(),
  minAgeCalculationReference: z.enum(TravelDirection),
  maxAge: z.int().optional(),
  maxAgeCalculationReference: z.enum(TravelDirection).optional(),
  maxPerAdult: z.int().optional(),
  cmsKey: z.string(),
});
export type PaxType = z.infer<typeof paxType>;

/**
 * `airports` has the same name as the value that `embed` accepts. It holds strings, not airport
 * records.
 */
export const region = z.looseObject({
  id: z.string(),
  name: z.string().optional(),
  airports: z.array(z.string()).optional(),
  cmsKey: z.string(),
});
export type Region = z.infer<typeof region>;

/**
 * The group by which getTariffs can be narrowed isn't declared as a member, so a caller who needs
 * it must remember what was asked for.
 */
export const tariff = z.looseObject({ id: z.string(), cmsKey: z.string() });
export type Tariff = z.infer<typeof tariff>;
