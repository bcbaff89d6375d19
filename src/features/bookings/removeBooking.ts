/*
 * Looks up the booking in the store, has its passes deleted and returns the shortened list as
 * payload. It doesn't change the list itself: that is left to whoever handles the fulfilled
 * action, which also carries the removed record in its meta.
 */
import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { isBookingPresent } from "./records/isBookingPresent";
import { withoutRecord } from "./records/withoutRecord";
import { removePassesOf } from "./removePassesOf";

/** Removes a booking with its boarding passes. Gives nothing when the reference finds none. */
export const removeBooking = createAppAsyncThunk<
  BookingRetrieval[] | undefined,
  string,
  { fulfilledMeta: { removed?: BookingRetrieval } }
>("booking/removeBooking", (reference, { getState, dispatch, fulfillWithValue }) => {
  const { data } = getState().bookings;
  const removed = data.find((record) => isBookingPresent(record, reference));
  // An unknown reference still fulfils, with no payload and an empty meta.
  if (!removed) return fulfillWithValue(undefined, {});
  dispatch(removePassesOf(removed));
  return fulfillWithValue(withoutRecord(data, removed), { removed });
});
