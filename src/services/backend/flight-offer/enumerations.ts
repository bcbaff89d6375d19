/*
 * Holds the fixed values that the flight-offer service knows, some for queries and some for
 * answers. Each list becomes an object whose keys equal their values, such as `{ ROUTE: "ROUTE",
 * MONTH: "MONTH" }`, which the endpoints and records pass to `z.enum` again. A type of the same
 * name is derived from its keys, so a value added to the list is at once known to both the check
 * and the compiler.
 */
import { z } from "zod";

export const FlightVacancyAggregationType = z.enum([
  "FLIGHT_COMPARTMENT",
  "DAY_ROUTE_COMPARTMENT",
  "FLIGHT",
  "DAY_ROUTE",
  "DAY",
]).enum;
export type FlightVacancyAggregationType = keyof typeof FlightVacancyAggregationType;

export const FlightVacancySortingType = z.enum([
  "DATE_ROUTE",
  "DATE_ROUTE_PRICE",
  "DATE_ROUTE_TYPE",
  "ROUTE_DATE",
]).enum;
export type FlightVacancySortingType = keyof typeof FlightVacancySortingType;

/** Parts of a vacancy that come only on request: `segments`, `schedule` and the two of the same name. */
export const FlightVacancyOptionalFields = z.enum([
  "$flightDetails",
  "$scheduleDetails",
  "priceComponents",
  "previousPrice",
]).enum;
export type FlightVacancyOptionalFields = keyof typeof FlightVacancyOptionalFields;

export const PriceComponentType = z.enum(["NET_PRICE", "TAX", "SUPPLEMENT"]).enum;
export type PriceComponentType = keyof typeof PriceComponentType;

/**
 * Checked in answers: an element of a type not listed here refuses the whole answer that holds it.
 */
export const ScheduleElementType = z.enum(["FLIGHT", "STOPOVER", "ARRIVAL"]).enum;
export type ScheduleElementType = keyof typeof ScheduleElementType;

export const CheapestFlightOfferAggregationType = z.enum(["ROUTE", "MONTH"]).enum;
export type CheapestFlightOfferAggregationType = keyof typeof CheapestFlightOfferAggregationType;

export const FlightOfferTeasersAggregationType = z.enum(["ROUTE", "ORIGIN", "DESTINATION"]).enum;
export type FlightOfferTeasersAggregationType = keyof typeof FlightOfferTeasersAggregationType;

export const FlightOfferOptionalFields = z.enum(["$flightDetails", "$scheduleDetails"]).enum;
export type FlightOfferOptionalFields = keyof typeof FlightOfferOptionalFields;

/**
 * The records of the flight-search service use this list too, so a change here affects the answers
 * of both services.
 */
export const FlightProductAvailability = z.enum(["EXCLUDED", "INCLUDED", "FOR_A_FEE"]).enum;
export type FlightProductAvailability = keyof typeof FlightProductAvailability;
