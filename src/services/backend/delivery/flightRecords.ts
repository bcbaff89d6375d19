/*
 * Describes a flight as the segments it consists of, and a segment as its legs. The three levels
 * share the members in `route`; segments and legs also share those in `operation`. All the times
 * are local to an airport and carry no offset, so subtracting two of them doesn't give a duration
 * across time zones.
 */
import { z } from "zod";

import { FlightType } from "../master-data/enumerations";
import { AcceptanceStatus, HaulClass } from "./enumerations";
import { localDateTime } from "./fieldRules";

/**
 * A plain object and not a schema, so that it can be spread into several records; a change reaches
 * flights, segments and legs at once.
 */
const route = {
  id: z.string(),
  operatingCarrierId: z.string(),
  operatingFlightNumber: z.string(),
  originId: z.string(),
  destinationId: z.string(),
  departure: localDateTime,
  arrival: localDateTime,
  transportDuration: z.string().optional(),
};

/**
 * Both estimates are required on segments and legs, so a record with only the planned times fails.
 */
const operation = {
  estimatedDeparture: localDateTime,
  estimatedArrival: localDateTime,
  aircraftOwner: z.string().optional(),
  subsidiaryCarrier: z.string().optional(),
  aircraft: z.string().max(10).optional(),
};

/**
 * A leg must name its `carrierId` and `flightNumber`, which segments and flights may leave out.
 */
const flightLeg = z.looseObject({
  ...route,
  ...operation,
  carrierId: z.string(),
  flightNumber: z.string(),
  mainLeg: z.boolean(),
});
export type FlightLeg = z.infer<typeof flightLeg>;

/** `airlineRecordLocator` is the segment's booking code at its airline. */
const flightSegment = z.looseObject({
  ...route,
  ...operation,
  acceptanceStatus: z.enum(AcceptanceStatus),
  carrierId: z.string().optional(),
  flightNumber: z.string().optional(),
  segmentIndex: z.int().optional(),
  segmentsTotal: z.int().optional(),
  totalDuration: z.string(),
  stopoverDuration: z.string().optional(),
  haulClass: z.enum(HaulClass).optional(),
  acvCode: z.string().optional(),
  airlineRecordLocator: z.string(),
  legs: z.array(flightLeg),
});
export type FlightSegment = z.infer<typeof flightSegment>;

/** The app can't check anybody in on the undeliverable segments. */
export const flight = z.looseObject({
  ...route,
  carrierId: z.string().optional(),
  flightNumber: z.string().optional(),
  totalDuration: z.string(),
  stopoverDuration: z.string(),
  haulClass: z.enum(HaulClass).optional(),
  flightType: z.enum(FlightType),
  deliverableSegments: z.array(flightSegment),
  undeliverableSegments: z.array(flightSegment),
});
/**
 * The two segment lists have the same form, so it is the list, not the segment, that tells whether
 * check-in is possible.
 */
export type Flight = z.infer<typeof flight>;
