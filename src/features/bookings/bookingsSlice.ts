import { createSlice } from "@reduxjs/toolkit";
import type { BookingRetrieval } from "./BookingRetrieval";
import type { LegCheckInSummary } from "./LegCheckInSummary";

export interface BookingsState {
  data: BookingRetrieval[];
  isFetchingAll: boolean;
  isFetchingSingle: boolean;
  isFetchingCAC: boolean;
  isAddingToCac: string[];
  legCheckInSummaries: LegCheckInSummary[];
  error?: string;
  lastUpdatedAll?: string;
}

const initialState: BookingsState = {
  data: [],
  isFetchingAll: false,
  isFetchingSingle: false,
  isFetchingCAC: false,
  isAddingToCac: [],
  legCheckInSummaries: [],
};

export const bookingsSlice = createSlice({
  name: "bookings",
  initialState,
  reducers: { reset: () => initialState },
});
