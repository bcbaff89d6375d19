/*
 * Takes the bookings with a foreign token from the store once, then logs them, lists them in a
 * single dialog, deletes their passes and finally tells the slice to drop them. That last action
 * has no payload, so the reducer must determine the bookings from its own state.
 */
import { getFormattedDateOnly } from "@/common/dates";
import { i18n } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";
import { logDebugInfo } from "@/services/platform/logging";
import type { AppDispatch, RootState } from "@/state/RootState";
import { bookingsSlice } from "./bookingsSlice";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { findBookingsOfOtherTokens } from "./records/findBookingsOfOtherTokens";
import { removePassesOf } from "./removePassesOf";

/**
 * Gives one booking as two lines, reference and departure date; the dialog separates such blocks
 * with blank lines.
 */
const describeBooking = ({ bookingRef, flightDate }: BookingRetrieval) =>
  `${i18n.t("general:booking_ref")}: ${bookingRef}\n ` +
  `${i18n.t("general:dept_date")}: ${getFormattedDateOnly(flightDate)}`;

/**
 * Removes bookings whose signed token belongs to another booking, with their boarding passes, and tells
 * the passenger which.
 */
export const removeBookingWithUnmatchedFilekeyInJwt =
  () =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const removed = findBookingsOfOtherTokens(getState().bookings.data);
    // Stops here so that no dialog appears with an empty list.
    if (removed.length === 0) return;
    const flightDates = removed.map(({ flightDate }) => flightDate);
    logDebugInfo("we have bookings to remove", flightDates);
    logDebugInfo("removeBookingWithUnmatchedFilekeyInJwt count:", removed.length);
    showDialog({
      title: i18n.t("general:automatic_booking_remove_header"),
      message: [
        i18n.t("general:automatic_booking_remove_body"),
        ...removed.map(describeBooking),
        i18n.t("general:automatic_booking_remove_footer"),
      ].join("\n\n"),
    });
    // Uses the same list as the dialog, so the passes deleted belong to the bookings the passenger
    // is told about.
    for (const record of removed) dispatch(removePassesOf(record));
    dispatch(bookingsSlice.actions.removeBookingWithUnmatchedFilekeyInJwt());
  };
