import { boardingPassActions } from "@/features/boarding-passes";
import { logDebugInfo } from "@/services/platform/logging";
import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import type { AppDispatch, RootState } from "@/state/RootState";
import { addBoardingPassesToStore } from "./addBoardingPassesToStore";
import { applyRefresh, type Refresh } from "./applyRefresh";
import { handleArchivedBooking } from "./archive";
import { type BookingLoadFailure, withMessage } from "./BookingLoadError";
import type { BookingRetrieval } from "./BookingRetrieval";
import { bookingHistorySlice } from "./bookingHistorySlice";
import { getBookingAlphaNumericRef } from "./getBookingAlphaNumericRef";
import { isBookingPresent } from "./isBookingPresent";
import { logBookingFailure } from "./logBookingFailure";
import { refreshBooking } from "./refreshBooking";

interface ThunkTools {
  getState: () => RootState;
  dispatch: AppDispatch;
}

/** Passes that arrive after their booking was removed go as well. */
async function fetchBoardingPasses(record: BookingRetrieval, { getState, dispatch }: ThunkTools) {
  await addBoardingPassesToStore(record, dispatch);
  const { bookingRef, bookingDetails } = record;
  if (getState().bookings.data.some((stored) => isBookingPresent(stored, bookingRef))) return;
  const alphaNumericRef = getBookingAlphaNumericRef(bookingDetails);
  dispatch(
    boardingPassActions.deleteBoardingPassesByBookingReference({ bookingRef, alphaNumericRef }),
  );
}

/** Refreshes all current bookings side by side and moves past ones to the history. */
export const fetchBookings = createAppAsyncThunk<
  BookingRetrieval[],
  void,
  { rejectValue: BookingLoadFailure; fulfilledMeta: Refresh }
>(
  "bookings/fetchBookings",
  async (_, thunk) => {
    const { getState, dispatch, fulfillWithValue, rejectWithValue } = thunk;
    const archivedRefs: string[] = [];

    const refresh = async (record: BookingRetrieval) => {
      const { bookingRef, bookingDetails } = record;
      if (!bookingDetails) return undefined;
      const isArchived = handleArchivedBooking(record, () => {
        dispatch(bookingHistorySlice.actions.addArchivedBooking(record));
        archivedRefs.push(bookingRef);
      });
      if (isArchived) return undefined;
      if (bookingDetails.isCancelled) {
        logDebugInfo("booking was cancelled");
        return undefined;
      }
      const result = await refreshBooking(record, bookingDetails);
      if (result.record) await fetchBoardingPasses(result.record, thunk);
      return result;
    };

    const results = (await Promise.all(getState().bookings.data.map(refresh))).flatMap(
      (result) => result ?? [],
    );
    const refreshed = results.flatMap(({ record }) => record ?? []);
    const isAnyLost = refreshed.length < results.length;
    if (isAnyLost && !results.some(({ isAnswered }) => isAnswered)) {
      const failure = withMessage({});
      logBookingFailure("bookings/fetchBookings", failure);
      return rejectWithValue(failure);
    }
    const changes = { archivedRefs, refreshed };
    return fulfillWithValue(applyRefresh(getState().bookings.data, changes), changes);
  },
  {
    condition: (_, { getState }) => !getState().bookings.isFetchingAll,
    dispatchConditionRejection: true,
  },
);
