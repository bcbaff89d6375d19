import { removeTime } from "@/common/dates";
import {
  type BookingRetrieval,
  getDepartureDateString,
  isBookingRetrieval,
  setUnusableDetailsAside,
} from "@/features/bookings";

const isUsable = (value: unknown): value is BookingRetrieval =>
  isBookingRetrieval(value) && Boolean(value.bookingDetails);

/** A booking without usable details is set aside, so that the next refresh loads it. */
export function readOldBooking(value: unknown): BookingRetrieval | undefined {
  const record = isUsable(value) ? value : setUnusableDetailsAside(value);
  if (!record || record.flightDate) return record;
  const departure = record.bookingDetails && getDepartureDateString(record.bookingDetails);
  return { ...record, flightDate: removeTime(departure ?? "") };
}
