import { createSelector } from "@reduxjs/toolkit";
import { shallowEqual } from "react-redux";
import {
  type BookingLeg,
  type BookingRetrieval,
  getCurrentBookings,
  getReservationCodes,
  selectAllBookings,
} from "@/features/bookings";
import { makeSelectBookingByRef, selectArchivedRecords } from "@/features/bookings/shared";
import type { RootState } from "@/state/RootState";
import { getFlightKey, getPassKey } from "./flightKeys";
import { getArrivalInstant } from "./getArrivalInstant";

export type FlightOfPass = Pick<BookingLeg, "carrier" | "flightNumber" | "origin" | "departure">;

/** A list with the same passes stays the same list when a booking has merely been refreshed. */
const memoizeOptions = { resultEqualityCheck: shallowEqual };

const listReferences = (records: readonly BookingRetrieval[]) =>
  records.flatMap(({ bookingRef, bookingDetails }) => [
    bookingRef,
    ...getReservationCodes(bookingDetails),
  ]);

/** A trip that was moved to a later day may be in the history and current again. */
const selectArchivedReferences = createSelector(
  [selectArchivedRecords, selectAllBookings],
  (archived, stored) => {
    const current = new Set(listReferences(getCurrentBookings(stored)));
    return new Set(listReferences(archived).filter((reference) => !current.has(reference)));
  },
);

/**
 * The passes of a booking whose flights haven't landed yet. Without a reference: those of all bookings
 * outside the history, whenever they fly. The clock is read only when stored data have changed.
 */
export const selectBoardingPassesByBookingReference = createSelector(
  [
    ({ boardingpasses }: RootState) => boardingpasses.boardingPasses,
    selectArchivedReferences,
    makeSelectBookingByRef(),
    (_: RootState, reference?: string) => reference,
  ],
  (passes, archivedReferences, booking, reference) => {
    if (!reference) {
      return passes.filter(
        ({ bookingReference }) => !archivedReferences.has(bookingReference ?? ""),
      );
    }
    const now = Date.now();
    const { bookingRef, bookingDetails } = booking ?? {};
    const references = new Set([reference, bookingRef, ...getReservationCodes(bookingDetails)]);
    return passes.filter(
      ({ bookingReference, pass }) =>
        bookingReference &&
        references.has(bookingReference) &&
        getArrivalInstant(pass, bookingDetails) > now,
    );
  },
  { memoizeOptions },
);

export const selectBoardingPassesByBookingReferenceAndLeg = createSelector(
  [
    selectBoardingPassesByBookingReference,
    (_: RootState, _reference?: string, leg?: FlightOfPass) => leg,
  ],
  (passes, leg) => {
    if (!leg) return [];
    const key = getFlightKey(leg);
    return passes.filter(
      ({ pass }) => getPassKey(pass) === key && pass.originAirportCode === leg.origin,
    );
  },
  { memoizeOptions },
);

export const selectHasBoardingPassesByBookingReferenceAndLeg = (
  state: RootState,
  reference?: string,
  leg?: FlightOfPass,
): boolean => selectBoardingPassesByBookingReferenceAndLeg(state, reference, leg).length > 0;
