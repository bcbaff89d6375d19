import { createSlice } from "@reduxjs/toolkit";
import type { BookingRetrieval } from "./BookingRetrieval";

export interface BookingHistoryState {
  data: BookingRetrieval[];
}

const initialState: BookingHistoryState = { data: [] };

/** Bears the name of the bookings slice on purpose: one reset empties both. */
export const bookingHistorySlice = createSlice({
  name: "bookings",
  initialState,
  reducers: { reset: () => initialState },
});
