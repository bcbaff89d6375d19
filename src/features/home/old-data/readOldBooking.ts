import { removeTime } from "@/common/dates";
import {
  type BookingRetrieval,
  getDepartureDateString,
  readBookingRetrieval,
} from "@/features/bookings";

/** A booking without usable details is set aside, so that the next refresh loads it. */
export function readOldBooking(value: unknown): BookingRetrieval | undefined {
  const record = readBookingRetrieval(value);
  if (!record || record.flightDate) return record;
  const departure = record.bookingDetails && getDepartureDateString(record.bookingDetails);
  return { ...record, flightDate: removeTime(departure ?? "") };
}
