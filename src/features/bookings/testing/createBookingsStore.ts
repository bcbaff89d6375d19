/*
 * Builds a real Redux store from a handful of slices, with the given records as current bookings
 * and the other slices in their initial state. The casts to the app's types let thunks and
 * selectors run on it, but a slice that isn't listed here is undefined at run time.
 */
import { configureStore } from "@reduxjs/toolkit";
import { boardingPassSlice } from "@/features/boarding-passes";
import type { AppDispatch, RootState } from "@/state/RootState";
import { systemSlice } from "@/state/system/systemSlice";
import { uiSlice } from "@/state/ui/uiSlice";
import { bookingHistorySlice } from "../bookingHistorySlice";
import { bookingsSlice } from "../bookingsSlice";
import type { BookingRetrieval } from "../records/BookingRetrieval";

/** For tests: the slices that the bookings' thunks read and write. */
export function createBookingsStore(...stored: BookingRetrieval[]) {
  const store = configureStore({
    reducer: {
      bookings: bookingsSlice.reducer,
      bookingHistory: bookingHistorySlice.reducer,
      boardingpasses: boardingPassSlice.reducer,
      system: systemSlice.reducer,
      ui: uiSlice.reducer,
    },
    // Values that can't be serialized are still reported; only the warning about a slow check
    // waits for 1000 ms.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: { warnAfter: 1000 } }),
    preloadedState: { bookings: { ...bookingsSlice.getInitialState(), data: stored } },
  });
  return {
    /** For the `Provider` of rendered screens. */
    store,
    dispatch: store.dispatch as AppDispatch,
    getState: store.getState as () => RootState,
    // Reads the outer reference of each record, which can differ from the one in its details.
    getRefs: () => store.getState().bookings.data.map(({ bookingRef }) => bookingRef),
    getHistoryRefs: () => store.getState().bookingHistory.data.map(({ bookingRef }) => bookingRef),
  };
}
