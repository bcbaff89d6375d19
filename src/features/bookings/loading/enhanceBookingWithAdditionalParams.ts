import { createNextState } from "@reduxjs/toolkit";
import { getLegID } from "../flight-rules/getLegID";
import { isAnySet, isCheckinAvailable } from "../flight-rules/isCheckinAvailable";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingPax } from "../records/BookingPax";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { getBookingPassengers } from "../records/getBookingPassengers";
import { getFlightJourneys, getFlightSegments } from "../records/getFlightJourneys";
import { addOciData } from "./addOciData";
import { avoidCheckedBagsOverwrite } from "./checkedBags";
import { getCheckInStatus, isCheckInOpen } from "./getCheckInStatus";

const MOST_STATUS_REQUESTS = 3;

const withPassengers = (
  record: BookingRetrieval,
  details: BookingDetails,
  paxes: BookingPax[],
) => ({
  ...record,
  bookingDetails: { ...details, paxes },
});

/** Otherwise the way to the check-in would vanish whenever its service alone fails or tells only a part. */
function keepCheckInMarks(current: BookingRetrieval, previous: BookingRetrieval) {
  const segments = getFlightSegments(previous.bookingDetails);
  const known = new Map(segments.map((segment) => [getLegID(segment), segment]));
  for (const segment of getFlightSegments(current.bookingDetails)) {
    const { _canCheckIn, _checkedIn } = known.get(getLegID(segment)) ?? segment;
    Object.assign(segment, { _canCheckIn, _checkedIn });
  }
}

/**
 * Adds what the booking service doesn't tell: the passengers' document flags and, while check-in is
 * open for the next leg, who is checked in, with seats and bags.
 */
export async function enhanceBookingWithAdditionalParams(
  record: BookingRetrieval,
  previous?: BookingRetrieval,
): Promise<BookingRetrieval> {
  const { bookingDetails } = record;
  if (!bookingDetails) return record;

  const withFlags = withPassengers(record, bookingDetails, getBookingPassengers(bookingDetails));
  const status = await getCheckInStatus(withFlags, MOST_STATUS_REQUESTS);
  const currentPassengers = addOciData(withFlags, status);
  const passengers = previous
    ? avoidCheckedBagsOverwrite(previous.bookingDetails?.paxes, currentPassengers)
    : currentPassengers;

  return createNextState(withPassengers(record, bookingDetails, passengers), (draft) => {
    draft.surname = passengers[0]?.lastName || record.surname;
    if (previous && isCheckInOpen(withFlags)) keepCheckInMarks(draft, previous);
    for (const availability of isCheckinAvailable(withFlags, status)) {
      const { journeyIndex, segmentIndex, canCheckin } = availability;
      const journey = getFlightJourneys(draft.bookingDetails)[journeyIndex];
      const segment = journey?.segments[segmentIndex];
      if (!segment) continue;
      const isCheckedIn = isAnySet(availability.passengers.map((one) => one.isCheckedIn));
      segment._canCheckIn = canCheckin ?? segment._canCheckIn;
      segment._checkedIn = isCheckedIn ?? segment._checkedIn;
    }
  });
}
