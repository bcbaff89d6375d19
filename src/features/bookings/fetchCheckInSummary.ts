/*
 * Loads the check-in summary of one leg and turns the outcome into a Redux action. The leg's ID
 * stands in a module-wide set from just before the load until it ends, and the thunk's condition
 * reads that set, so all stores in the process share it.
 */
import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import { getLegID } from "./flight-rules/getLegID";
import { type LegOfSummary, loadCheckInSummary } from "./loading/loadCheckInSummary";
import { logBookingFailure } from "./loading/logBookingFailure";
import type { BookingLoadFailure } from "./records/BookingLoadError";
import type { ReceivedCheckInSummary } from "./records/LegCheckInSummary";

/** An older answer that arrives last would bring the old gate back. */
const runningLegIDs = new Set<string>();

/** Refused while a request for the same leg runs. */
export const fetchCheckInSummary = createAppAsyncThunk<
  ReceivedCheckInSummary | undefined,
  LegOfSummary,
  { rejectValue: BookingLoadFailure }
>(
  "bookings/fetchCheckInSummary",
  async (leg, { rejectWithValue }) => {
    const legID = getLegID(leg);
    runningLegIDs.add(legID);
    try {
      return await loadCheckInSummary(leg);
    } catch (failure) {
      logBookingFailure("bookings/fetchCheckInSummary", failure, { leg: leg.flightNumber });
      // An Error becomes the action's error, without a payload. Anything else is taken for a
      // BookingLoadFailure and reaches the caller as the payload.
      if (failure instanceof Error) throw failure;
      return rejectWithValue(failure as BookingLoadFailure);
    } finally {
      // Runs after success and failure alike; an ID left behind would block its leg for as long as
      // the module lives.
      runningLegIDs.delete(legID);
    }
  },
  { condition: (leg) => !runningLegIDs.has(getLegID(leg)) },
);
