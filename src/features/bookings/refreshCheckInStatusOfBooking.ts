/*
 * Brings the check-in data of one stored booking up to date: finds the record in the state and
 * hands it to `enhanceBookingWithAdditionalParams`, whose result becomes the payload.
 */
import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import { enhanceBookingWithAdditionalParams } from "./loading/enhanceBookingWithAdditionalParams";
import type { BookingLoadFailure } from "./records/BookingLoadError";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { refusals } from "./records/refusals";

/** Takes the stored reference exactly as it stands. */
export const refreshCheckInStatusOfBooking = createAppAsyncThunk<
  BookingRetrieval,
  string,
  { rejectValue: BookingLoadFailure }
>("bookings/refreshCheckInStatusOfBooking", async (reference, { getState, rejectWithValue }) => {
  // Letter case counts here, unlike in `isBookingPresent`: "abcdef" doesn't find "ABCDEF".
  const record = getState().bookings.data.find(({ bookingRef }) => bookingRef === reference);
  if (!record) return rejectWithValue(refusals.bookingNotFound);
  return enhanceBookingWithAdditionalParams(record);
});
