/*
 * Defines flights as three levels: a flight holds segments, and a segment holds legs. Each level
 * is made partial on its own, because `partial()` doesn't reach into nested records; so any
 * declared field can be undefined at any depth, and even an empty object is a valid flight.
 */
import { z } from "zod";

import { HaulClass } from "../delivery/enumerations";
import { dateTime } from "../flight-offer/fieldRules";
import { FlightType } from "../master-data/enumerations";

/**
 * Plain fields rather than a schema, so that each level can spread them into its own.
 */
const connection = {
  id: z.string(),
  carrierId: z.string(),
  operatingCarrierId: z.string(),
  flightNumber: z.string(),
  operatingFlightNumber: z.string(),
  originId: z.string(),
  destinationId: z.string(),
  departure: dateTime,
  arrival: dateTime,
};
/**
 * A longer code in a single leg or segment refuses the whole answer.
 */
const machine = { aircraftOwner: z.string().max(3), aircraft: z.string().max(10) };

/** From one take-off to the next landing. */
export const flightLeg = z
  .looseObject({ ...connection, ...machine, mainLeg: z.boolean() })
  .partial();
export type FlightLeg = z.infer<typeof flightLeg>;

/** Under one flight number, with one leg or more. */
export const flightSegment = z
  .looseObject({
    ...connection,
    ...machine,
    haulClass: z.enum(HaulClass),
    legs: z.array(flightLeg),
    ancillariesAvailable: z.boolean(),
  })
  .partial();
export type FlightSegment = z.infer<typeof flightSegment>;

export const flight = z
  .looseObject({
    ...connection,
    haulClass: z.enum(HaulClass),
    flightType: z.enum(FlightType),
    segments: z.array(flightSegment),
    compartmentConfiguration: z.array(z.string()),
  })
  .partial();
export type Flight = z.infer<typeof flight>;
