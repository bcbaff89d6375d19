import type { BookingDetails } from "./BookingDetails";
import type { BookingJourney, BookingSegment } from "./BookingJourney";

/** Outbound, then inbound when there is one. The flights are always the first item. */
export function getFlightJourneys(booking: BookingDetails | undefined): BookingJourney[] {
  return booking?.items[0]?.flightJourneys ?? [];
}

export const getDepartureDateString = (booking: BookingDetails): string | undefined =>
  getFlightJourneys(booking)[0]?.departure;

export const getFlightSegments = (booking: BookingDetails | undefined): BookingSegment[] =>
  getFlightJourneys(booking).flatMap(({ segments }) => segments);
