import { createSelector } from "@reduxjs/toolkit";
import { selectAllBookings } from "./bookingListSelectors";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { getFlightSegments } from "./records/getFlightJourneys";

/** Whether the check-in service has ever told of the booking; a "no" counts as well. */
export const someSegmentInBookingHasAnyCheckInStatus = ({
  bookingDetails,
}: BookingRetrieval): boolean =>
  getFlightSegments(bookingDetails).some(({ _canCheckIn }) => typeof _canCheckIn === "boolean");

export const selectBookingsWithoutCheckInStatus = createSelector([selectAllBookings], (records) =>
  records.filter((record) => !someSegmentInBookingHasAnyCheckInStatus(record)),
);
