import type { BookingDetails } from "../records/BookingDetails";
import type { BookingSegment } from "../records/BookingJourney";
import { getFlightSegments } from "../records/getFlightJourneys";
import { getFlightName } from "../records/getFlightName";

/** The segment sold under a flight as it stands on a boarding pass: carrier and number together. */
export function getLegByFlightNumber(
  booking: BookingDetails | undefined,
  flight: string | null | undefined,
): BookingSegment | undefined {
  if (!booking || !flight) return undefined;
  return getFlightSegments(booking).find((segment) => getFlightName(segment) === flight);
}
