/*
 * Gives the departure text of the booking's first journey, undefined without one.
 */
import type { BookingDetails } from "../records/BookingDetails";
import { getFlightJourneys } from "../records/getFlightJourneys";

export const getDepartureDateString = (booking: BookingDetails): string | undefined =>
  getFlightJourneys(booking)[0]?.departure;
