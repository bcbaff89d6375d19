/*
 * Describes two messages: the registration that a device sends and the event that reports a change
 * to a flight. Both build on `flightSegment`, which a registration extends with `pnrFilekey`. An
 * event's recipients carry a member of that name too.
 */
import { z } from "zod";

/** Not the delivery service's record of the same name. */
export const flightSegment = z.looseObject({
  carrierCode: z.string(),
  flightNumber: z.string(),
  departureDate: z.string(),
  originAirport: z.string(),
  destinationAirport: z.string(),
});
export type FlightSegment = z.infer<typeof flightSegment>;

export const bookedFlightSegment = flightSegment.extend({ pnrFilekey: z.string() });
export type BookedFlightSegment = z.infer<typeof bookedFlightSegment>;

/**
 * This is a schema, not a plain object of names, so it can stand directly as a member of the
 * registration.
 */
export const devicePlatform = z.enum(["ios", "android"]);
export type DevicePlatform = z.infer<typeof devicePlatform>;

/** Always the complete list of the device's flights, which may be empty. */
export const createPushNotificationRegistration = z.looseObject({
  pushToken: z.string(),
  devicePlatform,
  bookedFlightSegments: z.array(bookedFlightSegment),
});
export type CreatePushNotificationRegistration = z.infer<typeof createPushNotificationRegistration>;

/**
 * Either time may be missing, and an empty object passes.
 */
const flightTime = z.looseObject({
  localTime: z.string().optional(),
  utcTime: z.string().optional(),
});

/**
 * `messageAttributes` is required but may be empty. Its values must be strings: { gate: "12" }
 * passes, { gate: 12 } fails.
 */
const recipient = z.looseObject({
  pnrFilekey: z.string(),
  pnrCreatedDate: z.string(),
  messageDefinitionKey: z.string().optional(),
  messageAttributes: z.record(z.string(), z.string()),
});

export const pushNotificationEvent = z.looseObject({
  eventType: z.string(),
  flightSegment: flightSegment.optional(),
  departureTerminal: z.string().optional(),
  departureGate: z.string().optional(),
  scheduledDepartureTime: flightTime.optional(),
  estimatedDepartureTime: flightTime.optional(),
  scheduledArrivalTime: flightTime.optional(),
  estimatedArrivalTime: flightTime.optional(),
  recipients: z.array(recipient),
});
