/*
 * Completes a loaded booking in a fixed order: document flags first, then the check-in status,
 * then seats and bags, then the marks on each segment, and last what an earlier record knew. Each
 * step builds on the one before, and the given record itself isn't changed. A record without
 * details comes back untouched.
 */
import { createNextState } from "@reduxjs/toolkit";
import { isAnySet, isCheckinAvailable } from "../flight-rules/isCheckinAvailable";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingPax } from "../records/BookingPax";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { getBookingPassengers } from "../records/getBookingPassengers";
import { getFlightJourneys } from "../records/getFlightJourneys";
import { addOciData } from "./addOciData";
import { getCheckInStatus } from "./getCheckInStatus";
import { keepKnownCheckIn } from "./keepKnownCheckIn";

/**
 * An upper limit: getCheckInStatus stops as soon as an answer holds data.
 */
const MOST_STATUS_REQUESTS = 3;

const withPassengers = (
  record: BookingRetrieval,
  details: BookingDetails,
  paxes: BookingPax[],
) => ({
  ...record,
  bookingDetails: { ...details, paxes },
});

/**
 * Adds what the booking service doesn't tell: the passengers' document flags and, while check-in is
 * open for a flight, who is checked in, with seats and bags.
 */
export async function enhanceBookingWithAdditionalParams(
  record: BookingRetrieval,
  previous?: BookingRetrieval,
): Promise<BookingRetrieval> {
  const { bookingDetails } = record;
  if (!bookingDetails) return record;

  // Both the status request and the matching below work on the passengers that carry the flags.
  const withFlags = withPassengers(record, bookingDetails, getBookingPassengers(bookingDetails));
  const status = await getCheckInStatus(withFlags, MOST_STATUS_REQUESTS);
  const passengers = addOciData(withFlags, status);

  return createNextState(withPassengers(record, bookingDetails, passengers), (draft) => {
    // An empty last name falls back to the surname on record, which is why this isn't a ??.
    draft.surname = passengers[0]?.lastName || record.surname;
    // The indexes refer to withFlags; they fit the draft because only the passengers differ
    // between the two.
    for (const availability of isCheckinAvailable(withFlags, status)) {
      const { journeyIndex, segmentIndex, canCheckin, passengers: told } = availability;
      const journey = getFlightJourneys(draft.bookingDetails)[journeyIndex];
      const segment = journey?.segments[segmentIndex];
      if (!segment) continue;
      // Silence about a flight takes nobody's check-in back.
      const isCheckedIn = told.length ? isAnySet(told.map((one) => one.isCheckedIn)) : undefined;
      // A told false replaces an earlier true; only undefined keeps the old mark.
      segment._canCheckIn = canCheckin ?? segment._canCheckIn;
      segment._checkedIn = isCheckedIn ?? segment._checkedIn;
    }
    // Has to come last, since it fills only the gaps that the current status has left.
    if (previous) keepKnownCheckIn(draft.bookingDetails, previous.bookingDetails);
  });
}
