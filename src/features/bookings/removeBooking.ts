import { boardingPassActions } from "@/features/boarding-passes";
import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { getBookingAlphaNumericRef } from "./records/getBookingAlphaNumericRef";
import { isBookingPresent } from "./records/isBookingPresent";
import { withoutRecord } from "./records/withoutRecord";

/** Removes a booking with its boarding passes. Gives nothing when the reference finds none. */
export const removeBooking = createAppAsyncThunk<
  BookingRetrieval[] | undefined,
  string,
  { fulfilledMeta: { removed?: BookingRetrieval } }
>("booking/removeBooking", (reference, { getState, dispatch, fulfillWithValue }) => {
  const { data } = getState().bookings;
  const removed = data.find((record) => isBookingPresent(record, reference));
  if (!removed) return fulfillWithValue(undefined, {});
  dispatch(
    boardingPassActions.deleteBoardingPassesByBookingReference({
      bookingRef: reference,
      alphaNumericRef: getBookingAlphaNumericRef(removed.bookingDetails),
    }),
  );
  return fulfillWithValue(withoutRecord(data, removed), { removed });
});
