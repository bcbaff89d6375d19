import { z } from "zod";

import {
  AirportEmbedded,
  AirportFields,
  FlightType,
  JourneyType,
  LocationType,
  OriginOrDestination,
} from "./enumerations";

/** Written with "_" ("en_GB"), unlike language tags. */
const localeId = z.string().regex(/^[a-z]{1,2}_[A-Z]{1,2}$/);

/** Latitude and longitude in degrees, each with a decimal point. */
const position = z
  .string()
  .regex(
    /^-?(?:[1-8]?\d\.\d{0,20}|90\.0{0,20}), ?-?(?:(?:1[0-7]|[1-9])?\d\.\d{0,20}|180\.0{0,20})$/,
  );

const ids = z.array(z.string());

export const localized = { localeId: localeId.optional() };

export const airportDetails = {
  ...localized,
  embed: z.array(z.enum(AirportEmbedded)).optional(),
  fields: z.array(z.enum(AirportFields)).optional(),
};

/**
 * A list of origins or destinations of one flight of the journey can be narrowed by the neighbours
 * that are already chosen. `journeyType` needs `originOrDestination`.
 */
export const airportSearch = {
  ...airportDetails,
  journeyType: z.enum(JourneyType).optional(),
  flightPosition: z.int().min(1).optional(),
  originOrDestination: z.enum(OriginOrDestination).optional(),
  previousDestinationIds: ids.optional(),
  originIds: ids.optional(),
  destinationIds: ids.optional(),
  nextOriginIds: ids.optional(),
  flightType: z.enum(FlightType).optional(),
  applyGroupBookingRules: z.boolean().optional(),
  agencyId: z.string().optional(),
  carrierIds: ids.optional(),
  geoLocation: position.optional(),
  geoLocationRadius: z.int().optional(),
  limit: z.int().optional(),
  locationType: z.enum(LocationType).optional(),
};
