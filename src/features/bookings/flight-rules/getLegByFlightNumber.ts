import type { BookingDetails } from "../records/BookingDetails";
import type { BookingSegment } from "../records/BookingJourney";

/** The segment sold under a flight as it stands on a boarding pass: carrier and number together. */
export function getLegByFlightNumber(
  booking: BookingDetails | undefined,
  flight: string | undefined,
): BookingSegment | undefined {
  if (!booking || !flight) return undefined;
  const item = booking.items.find(({ itemType }) => itemType === "FlightJourneyItem");
  return item?.flightJourneys
    .flatMap(({ segments }) => segments)
    .find(({ carrier, flightNumber }) => carrier + flightNumber === flight);
}
