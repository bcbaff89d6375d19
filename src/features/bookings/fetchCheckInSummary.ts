import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import type { BookingLoadFailure } from "./BookingLoadError";
import {
  type LegOfSummary,
  loadCheckInSummary,
  type ReceivedCheckInSummary,
} from "./loadCheckInSummary";
import { logBookingFailure } from "./logBookingFailure";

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
