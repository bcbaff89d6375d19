import { createSlice, original, type PayloadAction } from "@reduxjs/toolkit";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { isBookingPresent } from "./records/isBookingPresent";

export interface BookingHistoryState {
  data: BookingRetrieval[];
}

const initialState: BookingHistoryState = { data: [] };

/** Bears the name of the bookings slice on purpose: one reset empties both. */
export const bookingHistorySlice = createSlice({
  name: "bookings",
  initialState,
  reducers: {
    addArchivedBooking: (state, { payload }: PayloadAction<BookingRetrieval>) => {
      const archived = original(state.data) ?? [];
      if (!archived.some((record) => isBookingPresent(record, payload.bookingRef))) {
        state.data.push(payload);
      }
    },
    removeArchivedBooking: (state, { payload: reference }: PayloadAction<string>) => {
      const archived = original(state.data) ?? [];
      state.data = archived.filter((record) => !isBookingPresent(record, reference));
    },
    reset: () => initialState,
  },
});
