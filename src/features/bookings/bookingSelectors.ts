/*
 * Finds bookings and their passengers by booking number or reservation code. All lookups go
 * through one index per list, so many passes can ask for little cost. The functions that take a
 * reference build a new selector each time; keep that selector between renders, or its memory is
 * lost.
 */
import { createSelector, weakMapMemoize } from "@reduxjs/toolkit";
import type { RootState } from "@/state/RootState";
import { selectAllBookings } from "./bookingListSelectors";
import type { BookingPax } from "./records/BookingPax";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { getReservationCodes } from "./records/getBookingAlphaNumericRef";
import { getBookingPassengers } from "./records/getBookingPassengers";

/** Every stored boarding pass looks for its booking, so a list is gone through once for all of them. */
const indexByReference = weakMapMemoize((records: readonly BookingRetrieval[]) => {
  // Remembered by the identity of the list. A list changed in place would keep its old index, so
  // records must be replaced with a new array.
  const index = new Map<string, BookingRetrieval>();
  for (const record of records) {
    for (const reference of [record.bookingRef, ...getReservationCodes(record.bookingDetails)]) {
      // When two records share a code, the earlier one in the list keeps it.
      if (!index.has(reference)) index.set(reference, record);
    }
  }
  return index;
});

export const findBooking = (records: readonly BookingRetrieval[], reference: string) =>
  indexByReference(records).get(reference);

/** Finds by the exact booking number or any exact reservation code. */
export const makeSelectBookingByRef = () =>
  createSelector(
    [selectAllBookings, (_: RootState, reference: string | undefined) => reference],
    (records, reference) => (reference ? findBooking(records, reference) : undefined),
  );

/**
 * The input is the found booking, not the list, so changes to other bookings leave the result
 * object the same.
 */
export const selectBookingAndPassengersByRef = (reference: string) =>
  createSelector(
    [(state: RootState) => findBooking(selectAllBookings(state), reference)],
    (booking) => ({ booking, passengers: getBookingPassengers(booking?.bookingDetails) }),
  );

export const selectPassengersByBookingRef = (reference: string) => {
  // Built outside the returned function, so that its memory lasts from call to call.
  const select = selectBookingAndPassengersByRef(reference);
  return (state: RootState): BookingPax[] => select(state).passengers;
};

export const selectPassengerByBookingRefAndPaxIndex = (reference: string, index: number) => {
  const selectPassengers = selectPassengersByBookingRef(reference);
  // Undefined when the booking isn't stored or has no passenger at this index.
  return (state: RootState): BookingPax | undefined => selectPassengers(state)[index];
};
