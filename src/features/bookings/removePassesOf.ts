/*
 * Dispatches one deletion for each distinct reservation code of a booking, always together with
 * its bookingRef.
 */
import { boardingPassActions } from "@/features/boarding-passes";
import type { AppDispatch } from "@/state/RootState";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { getReservationCodes } from "./records/getBookingAlphaNumericRef";

/** Whichever of the booking's codes they are stored under. */
export const removePassesOf =
  ({ bookingRef, bookingDetails }: BookingRetrieval) =>
  (dispatch: AppDispatch): void => {
    const { deleteBoardingPassesByBookingReference } = boardingPassActions;
    // Taking the first code apart keeps the set from being empty: with no codes it holds
    // undefined, and one deletion with the bookingRef still goes out.
    const [first, ...others] = getReservationCodes(bookingDetails);
    for (const alphaNumericRef of new Set([first, ...others])) {
      dispatch(deleteBoardingPassesByBookingReference({ bookingRef, alphaNumericRef }));
    }
  };
