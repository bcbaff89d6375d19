/*
 * Gives tests a store filled with trips of the sandbox. The names are looked up in the sandbox's
 * own list, and each trip is added through `fetchBooking`, one after the other. `getBooking` then
 * reads the first of them from the current state.
 */
import { configureStore } from "@reduxjs/toolkit";
import { boardingPassSlice } from "@/features/boarding-passes";
import { bookingHistorySlice, bookingsSlice, fetchBooking } from "@/features/bookings";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import type { AppDispatch, RootState } from "@/state/RootState";
import { systemSlice } from "@/state/system/systemSlice";
import { uiSlice } from "@/state/ui/uiSlice";
import { apisSlice } from "../apisSlice";

/** For tests: a sandbox and a store to which some of its trips were added. */
export const openBooking = async (...names: string[]) => {
  const sandbox = await connectSandbox();
  const store = configureStore({
    reducer: {
      apis: apisSlice.reducer,
      bookings: bookingsSlice.reducer,
      bookingHistory: bookingHistorySlice.reducer,
      boardingpasses: boardingPassSlice.reducer,
      system: systemSlice.reducer,
      ui: uiSlice.reducer,
    },
    // Turns off just the two checks of the default middleware; its thunk support stays, and the
    // dispatches below need it.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
  });
  const dispatch = store.dispatch as AppDispatch;
  const getState = store.getState as () => RootState;

  const trips: Record<string, string>[] = await (await sandbox.control("GET", "/trips")).json();
  for (const name of names) {
    // An unknown name leaves all three values undefined and doesn't throw here; for the first
    // name, `getBooking` reports it.
    const { lastName, bookingCode, departureDate } = trips.find((trip) => trip.name === name) ?? {};
    await dispatch(
      fetchBooking({
        lastName: { value: lastName },
        bookingRef: { value: bookingCode },
        deptDate: { value: departureDate },
      }),
    );
  }
  /** Of the first trip. */
  const getBooking = () => {
    // Looked up on each call, so a test sees the booking as refreshed since.
    const { bookingCode } = trips.find(({ name }) => name === names[0]) ?? {};
    const booking = getState().bookings.data.find(({ bookingRef }) => bookingRef === bookingCode);
    if (!booking?.bookingDetails) throw new Error(`The trip "${names[0]}" has not been added.`);
    // Naming the details again carries the check above into the type.
    return { ...booking, bookingDetails: booking.bookingDetails };
  };
  // Drops the requests made while opening, so a test sees only its own.
  await sandbox.takeRequests();
  return { sandbox, store, dispatch, getState, getBooking };
};
