import { boardingPassActions } from "@/features/boarding-passes";
import type { AppDispatch, RootState } from "@/state/RootState";
import { bookingHistorySlice } from "./bookingHistorySlice";
import { bookingInArchiveRange } from "./flight-rules/archive";
import { getBookingAlphaNumericRef } from "./records/getBookingAlphaNumericRef";
import { isBookingPresent } from "./records/isBookingPresent";

/** Removes a booking from the history, and its passes unless it is also among the current bookings. */
export const removeArchivedBooking =
  (reference: string) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const { bookings, bookingHistory } = getState();
    const current = bookings.data.filter((record) => !bookingInArchiveRange(record));
    for (const removed of bookingHistory.data) {
      if (!isBookingPresent(removed, reference)) continue;
      const alphaNumericRef = getBookingAlphaNumericRef(removed.bookingDetails);
      const references = { bookingRef: removed.bookingRef, alphaNumericRef };
      const isCurrent = current.some((record) =>
        Object.values(references).some((own) => isBookingPresent(record, own)),
      );
      if (isCurrent) continue;
      dispatch(boardingPassActions.deleteBoardingPassesByBookingReference(references));
    }
    dispatch(bookingHistorySlice.actions.removeArchivedBooking(reference));
  };
