/*
 * Tells whether a booking's last known arrival lies before now, for a full booking as well as for
 * its summary.
 */
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingSummary } from "../records/BookingSummary";
import { getFlightJourneys } from "../records/getFlightJourneys";
import { toInstant } from "./instants";

const isSummary = (booking: BookingSummary | BookingDetails): booking is BookingSummary =>
  "alphaNumericRef" in booking && Boolean(booking.alphaNumericRef);

export function isPastBooking(
  booking: BookingSummary | BookingDetails | undefined,
  now = new Date(),
): boolean | undefined {
  if (!booking) return undefined;
  // A summary carries its own arrival; a full booking is judged by its last journey.
  const lastSection = isSummary(booking) ? booking : getFlightJourneys(booking).at(-1);
  return toInstant(lastSection?.arrival) < now.getTime();
}
