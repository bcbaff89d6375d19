import { createSelector } from "@reduxjs/toolkit";
import type { RootState } from "@/state/RootState";
import { selectAllBookings } from "./bookingListSelectors";
import type { BookingPax } from "./records/BookingPax";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { getReservationCodes } from "./records/getBookingAlphaNumericRef";
import { getBookingPassengers } from "./records/getBookingPassengers";

export const findBooking = (records: readonly BookingRetrieval[], reference: string) =>
  records.find(
    ({ bookingRef, bookingDetails }) =>
      bookingRef === reference || getReservationCodes(bookingDetails).includes(reference),
  );

/** Finds by the exact booking number or any exact reservation code. */
export const makeSelectBookingByRef = () =>
  createSelector(
    [selectAllBookings, (_: RootState, reference: string | undefined) => reference],
    (records, reference) => (reference ? findBooking(records, reference) : undefined),
  );

export const selectBookingAndPassengersByRef = (reference: string) =>
  createSelector(
    [(state: RootState) => findBooking(selectAllBookings(state), reference)],
    (booking) => ({ booking, passengers: getBookingPassengers(booking?.bookingDetails) }),
  );

export const selectPassengersByBookingRef = (reference: string) => {
  const select = selectBookingAndPassengersByRef(reference);
  return (state: RootState): BookingPax[] => select(state).passengers;
};

export const selectPassengerByBookingRefAndPaxIndex = (reference: string, index: number) => {
  const selectPassengers = selectPassengersByBookingRef(reference);
  return (state: RootState): BookingPax | undefined => selectPassengers(state)[index];
};
