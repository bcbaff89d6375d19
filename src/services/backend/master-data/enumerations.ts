/*
 * Holds the closed sets of names that the master data schemas accept. Zod's `.enum` yields a plain
 * object that maps each name to itself, so `JourneyType.ONE_WAY` is the string "ONE_WAY", and
 * `z.enum(JourneyType)` makes a schema of the object again. Because keys and values are equal,
 * `keyof typeof` gives the union of the values, exported as a type under the same name. A name
 * added to a list therefore reaches the object, the type and the schemas built from it together.
 */
import { z } from "zod";

export const ContractType = z.enum([
  "B2B_AGENCY",
  "B2C_AGENCY",
  "SKARVO_AGENCY",
  "DYNAMIC_PACKAGER",
  "INTERMEDIARY_SPECIAL",
  "UK_AGENCY",
]).enum;
export type ContractType = keyof typeof ContractType;

export const JourneyType = z.enum(["ONE_WAY", "ROUND_TRIP"]).enum;
export type JourneyType = keyof typeof JourneyType;

export const OriginOrDestination = z.enum(["DESTINATION", "ORIGIN"]).enum;
export type OriginOrDestination = keyof typeof OriginOrDestination;

export const FlightType = z.enum([
  "NON_STOP",
  "DIRECT",
  "CONNECTING",
  "CONNECTING_NON_FLIGHT",
]).enum;
export type FlightType = keyof typeof FlightType;

/**
 * The three names are also optional members of the airport record.
 */
export const AirportEmbedded = z.enum(["country", "nearbyAirports", "openJawAirports"]).enum;
export type AirportEmbedded = keyof typeof AirportEmbedded;

/**
 * Both names are optional members of the airport record too.
 */
export const AirportFields = z.enum(["geoLocation", "timeZoneId"]).enum;
export type AirportFields = keyof typeof AirportFields;

export const LocationType = z.enum(["AIRPORT", "RAILWAY_STATION", "BUS_STATION"]).enum;
export type LocationType = keyof typeof LocationType;

/** The families of content keys: what stands before the last "/". */
export const cmsKeyType = z.enum([
  "aircraftTypes",
  "airportCities",
  "airports",
  "ancillaries",
  "ancillaryCategories",
  "carriers",
  "carts/errors",
  "checkouts/errors",
  "compartments",
  "countries",
  "currencies",
  "flightProductDetails",
  "paxTypes",
  "priceComponents",
  "regions",
  "supplements",
  "tariffs",
  "taxes",
]).enum;
export type cmsKeyType = keyof typeof cmsKeyType;

export const CompartmentId = z.enum(["ECONOMY", "PREMIUM", "BUSINESS"]).enum;
export type CompartmentId = keyof typeof CompartmentId;

export const PaxTypeId = z.enum(["ADULT", "ADOLESCENT", "CHILD", "INFANT"]).enum;
export type PaxTypeId = keyof typeof PaxTypeId;

export const TravelDirection = z.enum(["OUTBOUND_FLIGHT", "INBOUND_FLIGHT"]).enum;
export type TravelDirection = keyof typeof TravelDirection;

export const RegionEmbedded = z.enum(["airports"]).enum;
export type RegionEmbedded = keyof typeof RegionEmbedded;

export const TariffGroupId = z.enum(["STANDARD", "EXCLUSIVE"]).enum;
export type TariffGroupId = keyof typeof TariffGroupId;
