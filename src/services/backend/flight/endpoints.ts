/*
 * Describes the calls of the flight service: a search for the flights of a day, and single
 * flights, segments and legs by id. Error bodies and the rules for paging come from the
 * flight-offer service, so a change there applies here too.
 */
import { z } from "zod";

import { errors, errorsWithNotFound } from "../flight-offer/errors";
import { limit, offset } from "../flight-offer/fieldRules";
import { defineEndpoints } from "../typed-client/defineEndpoints";
import { flight, flightLeg, flightSegment } from "./records";

const text = z.string().optional();

/**
 * `getFlights` needs only `departureDate`. Without a `limit` it asks for 100 flights, the most
 * that one call may bring.
 */
export const flightEndpoints = defineEndpoints({
  getFlights: {
    method: "get",
    path: "/flights",
    queries: {
      carrierId: text,
      flightNumber: text,
      originId: text,
      destinationId: text,
      departureDate: z.string(),
      includeFeeders: z.boolean().default(false),
      limit,
      offset,
      embed: text,
    },
    response: z.array(flight),
    errors,
  },
  getFlight: {
    method: "get",
    path: "/flights/:flightId",
    queries: { embed: text },
    response: flight,
    errors: errorsWithNotFound,
  },
  getFlightSegment: {
    method: "get",
    path: "/flightSegments/:flightSegmentId",
    queries: { embed: text },
    response: flightSegment,
    errors: errorsWithNotFound,
  },
  getFlightLeg: {
    method: "get",
    path: "/flightLegs/:flightLegId",
    response: flightLeg,
    errors: errorsWithNotFound,
  },
});
