import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import {
  type LegOfSummary,
  loadCheckInSummary,
  type ReceivedCheckInSummary,
} from "./loading/loadCheckInSummary";
import { logBookingFailure } from "./loading/logBookingFailure";
import type { BookingLoadFailure } from "./records/BookingLoadError";

export const fetchCheckInSummary = createAppAsyncThunk<
  ReceivedCheckInSummary | undefined,
  LegOfSummary,
  { rejectValue: BookingLoadFailure }
>("bookings/fetchCheckInSummary", async (leg, { rejectWithValue }) => {
  try {
    return await loadCheckInSummary(leg);
  } catch (failure) {
    logBookingFailure("bookings/fetchCheckInSummary", failure, { leg: leg.flightNumber });
    if (failure instanceof Error) throw failure;
    return rejectWithValue(failure as BookingLoadFailure);
  }
});
