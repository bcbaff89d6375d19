import { createSelector } from "@reduxjs/toolkit";
import type { BookingRetrieval } from "./BookingRetrieval";
import { selectAllBookings } from "./bookingListSelectors";

/** Whether the check-in service has ever told of the booking; a "no" counts as well. */
export const someSegmentInBookingHasAnyCheckInStatus = ({
  bookingDetails,
}: BookingRetrieval): boolean =>
  (bookingDetails?.items ?? [])
    .flatMap(({ flightJourneys }) => flightJourneys ?? [])
    .flatMap(({ segments }) => segments)
    .some(({ _canCheckIn }) => typeof _canCheckIn === "boolean");

export const selectBookingsWithoutCheckInStatus = createSelector([selectAllBookings], (records) =>
  records.filter((record) => !someSegmentInBookingHasAnyCheckInStatus(record)),
);
