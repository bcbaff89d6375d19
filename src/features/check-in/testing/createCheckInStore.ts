/*
 * Builds a fresh store from the real reducers with the given bookings already in it, so that tests
 * don't share state.
 */
import { configureStore } from "@reduxjs/toolkit";
import { boardingPassSlice } from "@/features/boarding-passes";
import { type BookingRetrieval, bookingHistorySlice, bookingsSlice } from "@/features/bookings";
import { systemSlice } from "@/state/system/systemSlice";
import { uiSlice } from "@/state/ui/uiSlice";

/** For tests: the slices that the check-in reads and writes. */
export const createCheckInStore = (...stored: BookingRetrieval[]) =>
  configureStore({
    reducer: {
      bookings: bookingsSlice.reducer,
      bookingHistory: bookingHistorySlice.reducer,
      boardingpasses: boardingPassSlice.reducer,
      system: systemSlice.reducer,
      ui: uiSlice.reducer,
    },
    // Leaves out the toolkit's development checks, which walk through the state and cost time or
    // warn about values that can't be serialized.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
    preloadedState: { bookings: { ...bookingsSlice.getInitialState(), data: stored } },
  });
