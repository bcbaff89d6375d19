/*
 * Builds the state from its slices and then applies two rules that span slices: the `apis` and the
 * boarding passes are each brought into line with the bookings. This happens after every action,
 * so no slice has to know of another.
 */
import { combineReducers, createAction, type Reducer } from "@reduxjs/toolkit";
import { apisSlice, keepApisOfBookings } from "@/features/apis";
import { boardingPassSlice } from "@/features/boarding-passes";
import { bookingHistorySlice, bookingsSlice, rememberGates } from "@/features/bookings";
import { flightSearchSlice } from "@/features/flight-search";
import { inboxSlice, notificationSlice } from "@/features/inbox";
import type { RootState } from "./RootState";
import { systemSlice } from "./system/systemSlice";
import { uiSlice } from "./ui/uiSlice";

const combinedReducer: Reducer<RootState> = combineReducers({
  apis: apisSlice.reducer,
  boardingpasses: boardingPassSlice.reducer,
  bookings: bookingsSlice.reducer,
  bookingHistory: bookingHistorySlice.reducer,
  inbox: inboxSlice.reducer,
  notifications: notificationSlice.reducer,
  system: systemSlice.reducer,
  ui: uiSlice.reducer,
  flightSearch: flightSearchSlice.reducer,
});

/** Brings into the store what an earlier start or another tab has stored. */
export const replaceState = createAction<RootState>("state/replaceState");

export const rootReducer: Reducer<RootState> = (state, action) => {
  // The payload takes the place of the old state, and the slices still see the action itself.
  const next = combinedReducer(replaceState.match(action) ? action.payload : state, action);
  const apis = keepApisOfBookings(next.apis, next.bookings.data);
  const boardingpasses = rememberGates(next.boardingpasses, next.bookings);
  // Returning the same object when neither rule changed anything keeps comparisons by identity
  // working; a fresh copy would make every action look like a change.
  return apis === next.apis && boardingpasses === next.boardingpasses
    ? next
    : { ...next, apis, boardingpasses };
};
