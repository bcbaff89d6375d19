/*
 * Holds the boarding passes of the app's store and a loading flag. Passes come in through the
 * fulfilled action of `storeBoardingPasses`, go out by booking reference, or move together under
 * one reference. Whatever the route, the list itself is the only record of what is stored.
 */
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { storeBoardingPasses } from "./addBoardingPasses";
import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";
import { generateBoardingPassId } from "./generateBoardingPassId";
import { mergeBoardingPasses } from "./mergeBoardingPasses";

export interface BoardingPassState {
  boardingPasses: BoardingPassStorePassenger[];
  isBoardingPassesLoading: boolean;
}

interface BookingReferences {
  bookingRef?: string;
  alphaNumericRef?: string;
}

const initialState: BoardingPassState = { boardingPasses: [], isBoardingPassesLoading: false };

export const boardingPassSlice = createSlice({
  name: "boardingPass",
  initialState,
  reducers: {
    deleteBoardingPassesByBookingReference: (
      state,
      { payload: { bookingRef, alphaNumericRef } }: PayloadAction<BookingReferences>,
    ) => {
      // Missing and empty references drop out here, so a pass without a reference, compared as ""
      // below, is never deleted. With "AbC12" and undefined the list is ["abc12"].
      const references = [bookingRef, alphaNumericRef].flatMap((one) => one?.toLowerCase() || []);
      state.boardingPasses = state.boardingPasses.filter(
        ({ bookingReference }) => !references.includes(bookingReference?.toLowerCase() ?? ""),
      );
    },
    /** A booking's passes lie under one code; otherwise the same pass could stand there twice. */
    gatherBoardingPasses: (
      state,
      { payload: { from, to } }: PayloadAction<{ from: readonly string[]; to: string }>,
    ) => {
      // Passes already under `to` are left as they are.
      const others = from.filter((reference) => reference !== to);
      for (const passenger of state.boardingPasses) {
        if (!others.includes(passenger.bookingReference ?? "")) continue;
        passenger.bookingReference = to;
        // Has to follow the assignment, since the id is made from the passenger with its new
        // reference.
        passenger.id = generateBoardingPassId(passenger, passenger.pass);
      }
    },
    setBoardingPassesLoading: (state, { payload }: PayloadAction<boolean>) => {
      state.isBoardingPassesLoading = payload;
    },
    reset: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(storeBoardingPasses.fulfilled, (state, { meta }) => {
      const { passes, arg } = meta;
      // Takes the received passes from `meta`, not the merged list in the payload, which was built
      // from an earlier state.
      state.boardingPasses = mergeBoardingPasses(state.boardingPasses, passes, arg.keepStored);
    });
  },
});

export const boardingPassActions = boardingPassSlice.actions;
