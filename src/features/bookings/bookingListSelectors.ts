import { createSelector } from "@reduxjs/toolkit";
import { startOfDay } from "date-fns/startOfDay";
import { subDays } from "date-fns/subDays";
import { shallowEqual } from "react-redux";
import { ARCHIVE_BOOKING_DAYS } from "@/common/constants";
import type { RootState } from "@/state/RootState";
import { bookingInArchiveRange } from "./flight-rules/archive";
import { toInstant } from "./flight-rules/instants";
import type { BookingDetails } from "./records/BookingDetails";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { getFlightJourneys } from "./records/getFlightJourneys";
import { isBookingStored } from "./records/isBookingStored";

/** Records without a date come first. */
function sortByFlightDate(records: readonly BookingRetrieval[]): BookingDetails[] {
  return records
    .map((record) => ({ ...record, instant: toInstant(record.flightDate) || 0 }))
    .sort((a, b) => a.instant - b.instant)
    .flatMap(({ bookingDetails }) => bookingDetails ?? []);
}

export const selectAllBookings = ({ bookings }: RootState) => bookings.data;

/** Everything that doesn't belong to the history yet, cancelled bookings included. */
export const selectUpcomingBookings = createSelector(
  [(state: RootState) => state.bookings],
  ({ data }) => {
    const archivedDay = startOfDay(subDays(new Date(), ARCHIVE_BOOKING_DAYS));
    return sortByFlightDate(data).filter((booking) =>
      getFlightJourneys(booking).some(
        ({ arrival }) => startOfDay(toInstant(arrival)) > archivedDay,
      ),
    );
  },
  // The slice also changes with its busy flags; a list with the same bookings stays the same list.
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);

/** The history, and past bookings that wait for the service to say whether they were moved to a later day. */
export const selectArchivedRecords = createSelector(
  [({ bookings }: RootState) => bookings, ({ bookingHistory }: RootState) => bookingHistory.data],
  ({ data }, archived) => {
    const isWaiting = (record: BookingRetrieval) =>
      bookingInArchiveRange(record) && !isBookingStored(archived, record.bookingRef);
    return [...archived, ...data.filter(isWaiting)];
  },
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);

export const selectArchivedBookings = createSelector([selectArchivedRecords], sortByFlightDate);
