import type { BookingDetails } from "./BookingDetails";
import { getFlightJourneys } from "./getFlightJourneys";

/** The reservation code by which the check-in and boarding-pass services know the booking. */
export function getBookingAlphaNumericRef(booking: BookingDetails | undefined): string | undefined {
  if (booking?._notRetrievable) return undefined;
  return getFlightJourneys(booking)[0]?.bookingRefs?.[0]?.reference;
}
