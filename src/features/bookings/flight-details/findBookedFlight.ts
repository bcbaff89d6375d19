/*
 * Resolves the route parameters of a flight details screen to the booking, its details and the one
 * segment they point to. The reference picks the booking, and the two indices then pick the
 * journey and the segment. The result is all or nothing, so a caller that gets a value has all the
 * parts.
 */
import type { StackScreen } from "@/navigation/routeNames";
import type { RouteParams } from "@/ui/navigation/RouteParams";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingSegment } from "../records/BookingJourney";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { getFlightJourneys } from "../records/getFlightJourneys";

type FlightDetailsParams = RouteParams[typeof StackScreen.BookingOverviewFlightDetails];

export interface BookedFlight extends Pick<FlightDetailsParams, "journeyIndex" | "segmentIndex"> {
  booking: BookingRetrieval;
  details: BookingDetails;
  segment: BookingSegment;
}

/** Surname and day don't count: a refresh can change both. */
export const findBookedFlight = (
  records: readonly BookingRetrieval[],
  { bookingRef: { reference }, journeyIndex, segmentIndex }: FlightDetailsParams,
): BookedFlight | undefined => {
  const booking = records.find(
    ({ bookingRef }) => bookingRef.toLowerCase() === reference.toLowerCase(),
  );
  const details = booking?.bookingDetails;
  // The indices are positions in the list that getFlightJourneys returns, so they must have been
  // counted on that same list. A position past its end gives undefined.
  const segment = getFlightJourneys(details)[journeyIndex]?.segments[segmentIndex];
  return booking && details && segment
    ? { booking, details, segment, journeyIndex, segmentIndex }
    : undefined;
};
