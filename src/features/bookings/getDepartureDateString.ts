/*
 * Gives the first journey's departure as stored, undefined without any journey.
 */
import type { BookingDetails } from "./BookingDetails";
import { getFlightJourneys } from "./getFlightJourneys";

export const getDepartureDateString = (booking: BookingDetails): string | undefined =>
  getFlightJourneys(booking)[0]?.departure;
