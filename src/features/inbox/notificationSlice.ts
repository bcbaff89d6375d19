import { createSlice } from "@reduxjs/toolkit";

export type NotificationOptionsType = "AIRPORT_ALERTS" | "FLIGHT_CHANGES" | "INFORMATION";

export interface NotificationsState {
  /** The passenger has answered or closed the question whether messages may be sent. */
  asked: boolean;
  options: Record<NotificationOptionsType, boolean>;
}

const initialState: NotificationsState = {
  asked: false,
  options: { AIRPORT_ALERTS: true, FLIGHT_CHANGES: true, INFORMATION: true },
};

export const notificationSlice = createSlice({
  name: "notification",
  initialState,
  reducers: { reset: () => initialState },
});
