/*
 * Keeps the stored bookings, the busy flags of their loads and what the check-in system said of
 * single flights. Thunks do the loading; the reducers here decide whether their results are added,
 * replace a record or are dropped. Most changes of the list go through setBookings, which also
 * clears summaries of flights that no booking holds any more. Replaced bookings are found by
 * reference, and their new version moves to the end of the list.
 */
import { createSlice, original, type PayloadAction } from "@reduxjs/toolkit";
import { bookingHistorySlice } from "./bookingHistorySlice";
import { createServiceBooking } from "./createServiceBooking";
import { fetchBooking } from "./fetchBooking";
import { fetchBookings } from "./fetchBookings";
import { fetchCheckInSummary } from "./fetchCheckInSummary";
import { bookingInArchiveRange, getCurrentBookings } from "./flight-rules/archive";
import { getLegID } from "./flight-rules/getLegID";
import { getRoundedNow } from "./flight-rules/instants";
import { applyRefresh } from "./loading/applyRefresh";
import { BookingLoadErrorMessage } from "./records/BookingLoadError";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { findBookingsOfOtherTokens } from "./records/findBookingsOfOtherTokens";
import { getFlightSegments } from "./records/getFlightJourneys";
import { isBookingPresent } from "./records/isBookingPresent";
import { isBookingStored } from "./records/isBookingStored";
import type { LegCheckInSummary } from "./records/LegCheckInSummary";
import { withoutRecord } from "./records/withoutRecord";
import { refreshCheckInStatusOfBooking } from "./refreshCheckInStatusOfBooking";
import { removeBooking } from "./removeBooking";

export interface BookingsState {
  data: BookingRetrieval[];
  isFetchingAll: boolean;
  isFetchingSingle: boolean;
  isFetchingCAC: boolean;
  isAddingToCac: string[];
  /**
   * Tied to the legs of the bookings by _legID alone, at most one for each ID.
   */
  legCheckInSummaries: LegCheckInSummary[];
  /**
   * Message of the last failed action; a new load or a success clears it.
   */
  error?: string;
  /**
   * Time of the last finished attempt, failed ones included.
   */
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

/** Searching the stored list itself is much faster than searching the draft of it. */
const getStored = (state: BookingsState): BookingRetrieval[] => original(state.data) ?? [];

/**
 * Only current bookings count as duplicates. A past record with the same number doesn't block the
 * new one, which then replaces it in add.
 */
const isStored = (state: BookingsState, { bookingRef }: BookingRetrieval): boolean =>
  isBookingStored(getCurrentBookings(getStored(state)), bookingRef);

/** What the check-in system said of a flight goes with the last booking that holds it. */
function setBookings(state: BookingsState, data: BookingRetrieval[]) {
  // getStored reads the state from before the action, so it still gives the old list after this
  // line. Work out the whole list first and set it once.
  state.data = data;
  // Spares going through all legs when there is nothing to clear.
  if (state.legCheckInSummaries.length === 0) return;
  const legIDs = new Set(
    data
      .flatMap(({ bookingDetails }) => getFlightSegments(bookingDetails))
      .flatMap(({ legs }) => legs.map((leg) => getLegID(leg))),
  );
  state.legCheckInSummaries = state.legCheckInSummaries.filter(({ _legID }) => legIDs.has(_legID));
}

/** Takes the place of a record that was set aside, or that is past and waits for an answer. */
function add(state: BookingsState, added: BookingRetrieval) {
  // Removes each record found under this reference, so that a booking isn't held twice.
  const others = getStored(state).filter((record) => !isBookingPresent(record, added.bookingRef));
  setBookings(state, [...others, added]);
}

function startFetchingSingle(state: BookingsState) {
  state.error = undefined;
  state.isFetchingSingle = true;
}

function finishFetchingSingle(state: BookingsState, added: BookingRetrieval | undefined) {
  // A booking that is already current is left as it is and the loaded one is dropped, without an
  // error.
  if (added && !isStored(state, added)) add(state, added);
  state.error = undefined;
  state.isFetchingSingle = false;
}

const getNow = () => new Date().toISOString();

export const bookingsSlice = createSlice({
  name: "bookings",
  initialState,
  reducers: {
    addBookingManually: (state, { payload }: PayloadAction<BookingRetrieval>) => {
      // Ignored without an error: the list is sorted and archived by this date.
      if (!payload.flightDate) return;
      if (isStored(state, payload)) {
        // Adding by hand reports the duplicate, unlike a finished load, which passes over it.
        state.error = BookingLoadErrorMessage.DUPLICATED_BOOKING;
        return;
      }
      add(state, { ...payload, _lastUpdated: getNow() });
    },
    removeBookingWithUnmatchedFilekeyInJwt: (state) => {
      const removed = findBookingsOfOtherTokens(getStored(state));
      // Leaves the list untouched, so selectors that depend on it needn't run again.
      if (removed.length === 0) return;
      const kept = getStored(state).filter(
        (record) => !removed.some(({ bookingRef }) => isBookingPresent(record, bookingRef)),
      );
      setBookings(state, kept);
    },
    resetError: (state) => {
      state.error = undefined;
    },
    resetFetching: (state) => {
      state.isFetchingSingle = false;
      state.isFetchingAll = false;
    },
    reset: () => initialState,
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchBooking.pending, startFetchingSingle)
      .addCase(fetchBooking.fulfilled, (state, { payload }) => {
        // The payload may be undefined; the load then ends without adding anything.
        finishFetchingSingle(state, payload && { ...payload, _lastUpdated: getNow() });
      })
      .addCase(fetchBooking.rejected, (state, { payload, meta }) => {
        state.error = payload?.message;
        // meta.condition is true when the thunk's condition stopped it before pending. The flag
        // then belongs to another load that is still running, and clearing it would show that one
        // as finished.
        if (!meta.condition) state.isFetchingSingle = false;
      })

      .addCase(createServiceBooking.pending, startFetchingSingle)
      .addCase(createServiceBooking.fulfilled, (state, { payload }) => {
        finishFetchingSingle(state, payload);
      })
      .addCase(createServiceBooking.rejected, (state, { payload }) => {
        state.error = payload?.message;
        state.isFetchingSingle = false;
      })

      .addCase(fetchBookings.pending, (state) => {
        state.error = undefined;
        state.isFetchingAll = true;
      })
      .addCase(fetchBookings.fulfilled, (state, { meta }) => {
        // Applies the outcome to the list as it is now, not as it was when the refresh began, so
        // bookings added meanwhile are seen.
        setBookings(state, applyRefresh(getStored(state), meta));
        state.error = undefined;
        state.isFetchingAll = false;
        state.lastUpdatedAll = getRoundedNow();
      })
      .addCase(fetchBookings.rejected, (state, { payload, meta }) => {
        state.error = payload?.message;
        state.lastUpdatedAll = getRoundedNow();
        // As with a single load, a refresh that was stopped by its condition mustn't end the one
        // under way.
        if (!meta.condition) state.isFetchingAll = false;
      })

      .addCase(
        bookingHistorySlice.actions.removeArchivedBooking,
        (state, { payload: reference }) => {
          // A refresh that failed has left it here as well; the next one would archive it again.
          const kept = getStored(state).filter(
            (record) => !isBookingPresent(record, reference) || !bookingInArchiveRange(record),
          );
          // Only the past record goes. If the trip was moved to a later day, its current record
          // under the same reference stays.
          setBookings(state, kept);
        },
      )

      .addCase(removeBooking.fulfilled, (state, { meta: { removed } }) => {
        state.error = undefined;
        // The thunk hands over the record it removed. Without one the list stays as it is.
        if (removed) setBookings(state, withoutRecord(getStored(state), removed));
      })

      .addCase(refreshCheckInStatusOfBooking.fulfilled, (state, { payload }) => {
        const { bookingRef, _lastUpdated } = payload;
        // Compares the booking number exactly, since the payload is a new version of the same
        // record.
        const others = getStored(state).filter((record) => record.bookingRef !== bookingRef);
        // Otherwise the booking was removed or loaded anew meanwhile, which tells more.
        const isUnchanged = getStored(state).some(
          (record) => record.bookingRef === bookingRef && record._lastUpdated === _lastUpdated,
        );
        // _lastUpdated serves as a version. If the check began with a record stamped 10:00 and a
        // reload has stamped it 10:05, the older answer is dropped. The same happens when the
        // record is gone, so a removed booking doesn't come back.
        if (isUnchanged) state.data = [...others, { ...payload, _lastUpdated: getNow() }];
        state.error = undefined;
      })

      .addCase(fetchCheckInSummary.fulfilled, (state, { payload }) => {
        // No summary came, so an earlier one for the flight is kept.
        if (!payload) return;
        const { marketingCarrier, flightNumber, departureDate, departureAirport } =
          payload.flightLegInformation;
        // Has to be put together exactly as getLegID does it for a leg: carrier, number, day,
        // airport. An ID that differs matches no leg, and setBookings would drop the summary at
        // the next change of the list.
        const _legID = marketingCarrier + flightNumber + departureDate + departureAirport;
        // A newer summary takes the place of the one with the same ID.
        state.legCheckInSummaries = [
          ...state.legCheckInSummaries.filter((summary) => summary._legID !== _legID),
          { ...payload, _legID, _lastUpdated: getRoundedNow() },
        ];
      });
  },
});
