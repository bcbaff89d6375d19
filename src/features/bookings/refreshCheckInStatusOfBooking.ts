import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import type { BookingLoadFailure } from "./BookingLoadError";
import type { BookingRetrieval } from "./BookingRetrieval";
import { enhanceBookingWithAdditionalParams } from "./enhanceBookingWithAdditionalParams";
import { refusals } from "./refusals";

/** Takes the stored reference exactly as it stands. */
export const refreshCheckInStatusOfBooking = createAppAsyncThunk<
  BookingRetrieval,
  string,
  { rejectValue: BookingLoadFailure }
>("bookings/refreshCheckInStatusOfBooking", async (reference, { getState, rejectWithValue }) => {
  const record = getState().bookings.data.find(({ bookingRef }) => bookingRef === reference);
  if (!record) return rejectWithValue(refusals.bookingNotFound);
  return enhanceBookingWithAdditionalParams(record);
});
