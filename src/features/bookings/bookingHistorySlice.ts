import { createSlice, original, type PayloadAction } from "@reduxjs/toolkit";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { isBookingPresent } from "./records/isBookingPresent";

export interface BookingHistoryState {
  data: BookingRetrieval[];
}

const initialState: BookingHistoryState = { data: [] };

const withoutBooking = ({ data }: BookingHistoryState, reference: string) =>
  (original(data) ?? []).filter((record) => !isBookingPresent(record, reference));

/** Bears the name of the bookings slice on purpose: one reset empties both. */
export const bookingHistorySlice = createSlice({
  name: "bookings",
  initialState,
  reducers: {
    /** Takes the place of what was known of the booking, which may be damaged or out of date. */
    addArchivedBooking: (state, { payload }: PayloadAction<BookingRetrieval>) => {
      state.data = [...withoutBooking(state, payload.bookingRef), payload];
    },
    removeArchivedBooking: (state, { payload: reference }: PayloadAction<string>) => {
      state.data = withoutBooking(state, reference);
    },
    reset: () => initialState,
  },
});
