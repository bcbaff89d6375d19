/*
 * Defines the fares of the flight-offer service and the parts they are made of. `flightOffer` is
 * the base, holding optional lists of segments and schedule elements, and `flightVacancy` extends
 * it with details of the price. The endpoints check answers against these schemas and the types
 * are inferred from them. Unknown fields are kept, so a new one from the service does no harm, but
 * a point in time without an offset or a negative number of seats refuses the answer.
 */
import { z } from "zod";

import { JourneyType, PaxTypeId } from "../master-data/enumerations";
import { PriceComponentType, ScheduleElementType } from "./enumerations";
import { dateTime, decimalAmount } from "./fieldRules";

/**
 * Amounts stay text, which spares them the rounding of floating-point numbers. A minus sign
 * passes, as in "-12.50", but "12." and "1,50" don't.
 */
export const priceComponent = z.looseObject({
  code: z.string(),
  type: z.enum(PriceComponentType),
  value: decimalAmount,
  originalValue: decimalAmount.optional(),
  originalCurrencyId: z.string().optional(),
  cmsKey: z.string(),
});
export type PriceComponent = z.infer<typeof priceComponent>;

/** One flight of a connection. */
export const flightOfferSegment = z.looseObject({
  segmentId: z.string(),
  carrierId: z.string(),
  flightNumber: z.string(),
  operatingCarrierId: z.string(),
  operatingFlightNumber: z.string(),
  aircraftOwner: z.string(),
  compartmentId: z.string(),
  ancillariesAvailable: z.boolean(),
});
export type FlightOfferSegment = z.infer<typeof flightOfferSegment>;

/** `time` is the departure of a flight, else the arrival; `duration` is that of a stopover. */
export const scheduleElement = z.looseObject({
  type: z.enum(ScheduleElementType),
  airportId: z.string(),
  time: dateTime,
  duration: z.string().optional(),
  carrierId: z.string().optional(),
  operatingCarrierId: z.string().optional(),
  flightNumber: z.string().optional(),
  operatingFlightNumber: z.string().optional(),
  aircraft: z.string().optional(),
  aircraftOwner: z.string().optional(),
});
/**
 * The check doesn't tie fields to `type`: a "STOPOVER" without `duration` passes too, so code must
 * be ready for undefined.
 */
export type ScheduleElement = z.infer<typeof scheduleElement>;

/** What vacancies and offers have alike. */
export const flightOffer = z.looseObject({
  id: z.string(),
  flightId: z.string(),
  destinationCountryId: z.string(),
  originId: z.string(),
  destinationId: z.string(),
  journeyType: z.enum(JourneyType),
  flightPosition: z.number(),
  departure: dateTime,
  arrival: dateTime,
  totalDuration: z.string().optional(),
  transportDuration: z.string().optional(),
  stopoverDuration: z.string().optional(),
  stops: z.int().min(0),
  compartmentId: z.string(),
  tariffId: z.string(),
  currencyId: z.string(),
  freeSeats: z.int().min(0),
  rbd: z.string(),
  paxType: z.enum(PaxTypeId),
  price: decimalAmount,
  segments: z.array(flightOfferSegment).optional(),
  schedule: z.array(scheduleElement).optional(),
  compartmentConfiguration: z.array(z.string()),
});
/**
 * `segments` and `schedule` are undefined unless the request named them in `fields`.
 */
export type FlightOffer = z.infer<typeof flightOffer>;

/** One bookable fare of one flight for one passenger type. */
export const flightVacancy = flightOffer.extend({
  previousPrice: decimalAmount.optional(),
  priceComponents: z.array(priceComponent).nullish(),
});
/**
 * `priceComponents` can be a list, null or undefined, and code that reads it has to cover all
 * three.
 */
export type FlightVacancy = z.infer<typeof flightVacancy>;

/** A day ("yyyy-MM-dd") on which a route has a departure. */
export const departureDate = z.looseObject({ departureDate: z.string() });
export type DepartureDate = z.infer<typeof departureDate>;
