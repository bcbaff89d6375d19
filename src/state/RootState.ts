/*
 * Types of the app's whole state and of its dispatch, for code that must know them without
 * importing the store.
 */
import type { ThunkDispatch, UnknownAction } from "@reduxjs/toolkit";
import type { ApisState } from "@/features/apis";
import type { BoardingPassState } from "@/features/boarding-passes";
import type { BookingHistoryState, BookingsState } from "@/features/bookings";
import type { FlightSearchState } from "@/features/flight-search";
import type { InboxState, NotificationsState } from "@/features/inbox";
import type { SystemState } from "./system/SystemState";
import type { UiState } from "./ui/UiState";

/** Written out, not derived from the reducers: thunks that the slices listen to need it as well. */
export interface RootState {
  apis: ApisState;
  boardingpasses: BoardingPassState;
  bookings: BookingsState;
  bookingHistory: BookingHistoryState;
  inbox: InboxState;
  notifications: NotificationsState;
  system: SystemState;
  /**
   * The one slice that the persist config keeps out of storage, so it isn't restored at a start.
   */
  ui: UiState;
  flightSearch: FlightSearchState;
}

/**
 * Takes thunks as well as plain actions, and returns what a thunk returns.
 */
export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;
