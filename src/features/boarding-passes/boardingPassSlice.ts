import { createSlice } from "@reduxjs/toolkit";
import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";

export interface BoardingPassState {
  boardingPasses: BoardingPassStorePassenger[];
  isBoardingPassesLoading: boolean;
}

const initialState: BoardingPassState = { boardingPasses: [], isBoardingPassesLoading: false };

export const boardingPassSlice = createSlice({
  name: "boardingPass",
  initialState,
  reducers: { reset: () => initialState },
});
