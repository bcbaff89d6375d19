import { addDays } from "date-fns/addDays";
import { startOfDay } from "date-fns/startOfDay";
import { ARCHIVE_BOOKING_DAYS } from "@/common/constants";
import { logDebugInfo } from "@/services/platform/logging";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { getFlightJourneys } from "../records/getFlightJourneys";
import { toInstant } from "./instants";

/** A booking belongs to the history from the start of the third day after its last arrival. */
export function bookingInArchiveRange(
  { bookingDetails }: BookingRetrieval,
  now = new Date(),
): boolean {
  const arrival = toInstant(getFlightJourneys(bookingDetails).at(-1)?.arrival);
  const archiveDay = startOfDay(addDays(arrival, ARCHIVE_BOOKING_DAYS));
  return startOfDay(now) >= archiveDay;
}

/** Past bookings may still wait here for the service's answer. They can be added again: their day may have changed. */
export const getCurrentBookings = (records: readonly BookingRetrieval[]): BookingRetrieval[] =>
  records.filter((record) => !bookingInArchiveRange(record));

/** Runs the archive step for a booking that belongs to the history, and says whether it did. */
export function handleArchivedBooking(record: BookingRetrieval, archive: () => void): boolean {
  if (!bookingInArchiveRange(record)) return false;
  logDebugInfo("Booking is archived, adding to booking history", record.flightDate);
  archive();
  return true;
}
