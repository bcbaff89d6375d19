/*
 * Copies a record without its cancelled passengers, which may leave none; a record without booking
 * details comes back as it is.
 */
import { State } from "../records/BookingPax";
import type { BookingRetrieval } from "../records/BookingRetrieval";

export function removeCancelledPax(record: BookingRetrieval): BookingRetrieval {
  const { bookingDetails } = record;
  if (!bookingDetails) return record;
  const paxes = bookingDetails.paxes.filter(({ state }) => state !== State.CANCELED);
  return { ...record, bookingDetails: { ...bookingDetails, paxes } };
}
