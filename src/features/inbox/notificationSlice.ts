/*
 * Keeps which kinds of push messages are wanted and whether the passenger has been asked about
 * them. All kinds are on and the question is open until a reducer changes that.
 */
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

export const NotificationOptionsType = {
  FlightChanges: "FLIGHT_CHANGES",
  AirportAlerts: "AIRPORT_ALERTS",
  Information: "INFORMATION",
} as const;
export type NotificationOptionsType =
  (typeof NotificationOptionsType)[keyof typeof NotificationOptionsType];

type NotificationOptions = Record<NotificationOptionsType, boolean>;

export interface NotificationsState {
  /** The passenger has answered or closed the question whether messages may be sent. */
  asked: boolean;
  options: NotificationOptions;
}

const initialState: NotificationsState = {
  asked: false,
  options: { AIRPORT_ALERTS: true, FLIGHT_CHANGES: true, INFORMATION: true },
};

export const notificationSlice = createSlice({
  name: "notification",
  initialState,
  reducers: {
    // Merges, so kinds left out of the payload keep their value: { INFORMATION: false } leaves the
    // other two as they were.
    setOptions: (state, { payload }: PayloadAction<Partial<NotificationOptions>>) => {
      Object.assign(state.options, payload);
    },
    setAsked: (state, { payload }: PayloadAction<boolean>) => {
      state.asked = payload;
    },
    // Returning a value replaces the whole state, the answered question included.
    reset: () => initialState,
  },
});
