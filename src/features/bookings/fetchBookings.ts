import { wait } from "@/common/wait";
import { logDebugInfo } from "@/services/platform/logging";
import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import type { AppDispatch, RootState } from "@/state/RootState";
import { addBoardingPassesToStore } from "./addBoardingPassesToStore";
import { bookingHistorySlice } from "./bookingHistorySlice";
import { bookingInArchiveRange, handleArchivedBooking } from "./flight-rules/archive";
import { applyRefresh, type Refresh } from "./loading/applyRefresh";
import { logBookingFailure } from "./loading/logBookingFailure";
import { type RefreshedBooking, refreshBooking } from "./loading/refreshBooking";
import { type BookingLoadFailure, withMessage } from "./records/BookingLoadError";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { removePassesOf } from "./removePassesOf";

/**
 * Moves past bookings to the history and gives their references. Where the service has said nothing, a
 * trip may have been moved to a later day. Passes that came after their booking was removed go as well.
 */
const finishRefresh =
  (results: readonly RefreshedBooking[]) =>
  (dispatch: AppDispatch, getState: () => RootState): string[] => {
    const stored = new Set(getState().bookings.data.map(({ bookingRef }) => bookingRef));
    return results.flatMap(({ record, isCertain }) => {
      if (!record) return [];
      if (!stored.has(record.bookingRef)) {
        dispatch(removePassesOf(record));
        return [];
      }
      const isArchived =
        isCertain &&
        handleArchivedBooking(record, () =>
          dispatch(bookingHistorySlice.actions.addArchivedBooking(record)),
        );
      return isArchived ? record.bookingRef : [];
    });
  };

const STARTS_PER_TURN = 10;

/**
 * Works on all entries side by side, but starts only a few at a time, so that hundreds of them
 * don't hold up the screen.
 */
async function mapInTurns<Entry, Result>(
  entries: readonly Entry[],
  work: (entry: Entry) => Promise<Result>,
): Promise<Result[]> {
  const running: Promise<Result>[] = [];
  for (const [index, entry] of entries.entries()) {
    if (index > 0 && index % STARTS_PER_TURN === 0) await wait(0);
    running.push(work(entry));
  }
  return Promise.all(running);
}

/** Refreshes all current bookings side by side and moves past ones to the history. */
export const fetchBookings = createAppAsyncThunk<
  BookingRetrieval[],
  void,
  { rejectValue: BookingLoadFailure; fulfilledMeta: Refresh }
>(
  "bookings/fetchBookings",
  async (_, { getState, dispatch, fulfillWithValue, rejectWithValue }) => {
    const refresh = async (record: BookingRetrieval): Promise<RefreshedBooking | undefined> => {
      const { bookingDetails, _unusableDetails } = record;
      if (!bookingDetails && !_unusableDetails) return undefined;
      if (bookingDetails?.isCancelled) {
        logDebugInfo("booking was cancelled");
        const isPast = bookingInArchiveRange(record);
        return isPast ? { record, isAnswered: false, isCertain: true } : undefined;
      }
      try {
        const result = await refreshBooking(record);
        if (result.record) await addBoardingPassesToStore(result.record, dispatch);
        return result;
      } catch (error) {
        logBookingFailure("fetchBookings", error);
        return { isAnswered: false, isCertain: false };
      }
    };

    const results = (await mapInTurns(getState().bookings.data, refresh)).flatMap(
      (result) => result ?? [],
    );
    const refreshed = results.flatMap(({ record }) => record ?? []);
    const isAnyLost = refreshed.length < results.length;
    if (isAnyLost && !results.some(({ isAnswered }) => isAnswered)) {
      const failure = withMessage({});
      logBookingFailure("bookings/fetchBookings", failure);
      return rejectWithValue(failure);
    }
    const changes = { archivedRefs: dispatch(finishRefresh(results)), refreshed };
    return fulfillWithValue(applyRefresh(getState().bookings.data, changes), changes);
  },
  {
    condition: (_, { getState }) => !getState().bookings.isFetchingAll,
    dispatchConditionRejection: true,
  },
);
