/*
 * Deletes a booking from the history in two steps: first the boarding passes of the matching
 * archived records, then the history entry itself. Passes are spared when a current booking
 * answers to one of the same codes.
 */
import type { AppDispatch, RootState } from "@/state/RootState";
import { bookingHistorySlice } from "./bookingHistorySlice";
import { selectAllBookings, selectArchivedRecords } from "./bookingListSelectors";
import { getCurrentBookings } from "./flight-rules/archive";
import { getReservationCodes } from "./records/getBookingAlphaNumericRef";
import { isBookingPresent } from "./records/isBookingPresent";
import { removePassesOf } from "./removePassesOf";

/** Removes a booking from the history, and its passes unless it is also among the current bookings. */
export const removeArchivedBooking =
  (reference: string) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const current = getCurrentBookings(selectAllBookings(getState()));
    for (const removed of selectArchivedRecords(getState())) {
      if (!isBookingPresent(removed, reference)) continue;
      // A current record may be known by another code than the given reference, so each code of
      // the archived one is tried.
      const references = [removed.bookingRef, ...getReservationCodes(removed.bookingDetails)];
      const isCurrent = current.some((record) =>
        references.some((own) => isBookingPresent(record, own)),
      );
      if (!isCurrent) dispatch(removePassesOf(removed));
    }
    // Comes after the loop, which still has to find the records in the history.
    dispatch(bookingHistorySlice.actions.removeArchivedBooking(reference));
  };
