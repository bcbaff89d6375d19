import { boardingPassActions } from "@/features/boarding-passes";
import type { AppDispatch } from "@/state/RootState";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import {
  getBookingAlphaNumericRef,
  getReservationCodes,
} from "./records/getBookingAlphaNumericRef";

/** Whichever of the booking's codes they are stored under. */
export const removePassesOf =
  ({ bookingRef, bookingDetails }: BookingRetrieval) =>
  (dispatch: AppDispatch): void => {
    const codes = [
      getBookingAlphaNumericRef(bookingDetails),
      ...getReservationCodes(bookingDetails),
    ];
    const { deleteBoardingPassesByBookingReference } = boardingPassActions;
    for (const alphaNumericRef of new Set(codes)) {
      dispatch(deleteBoardingPassesByBookingReference({ bookingRef, alphaNumericRef }));
    }
  };
