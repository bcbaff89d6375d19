import type { BookingDetails } from "./BookingDetails";
import type { BookingJourney } from "./BookingJourney";
import { getFlightJourneys } from "./getFlightJourneys";

const getCodes = ({ bookingRefs }: BookingJourney): string[] =>
  (bookingRefs ?? []).flatMap(({ reference }) => reference || []);

/** Every reservation code that names the booking; the way back may have one of its own. */
export const getReservationCodes = (booking: BookingDetails | undefined): string[] =>
  booking?._notRetrievable ? [] : getFlightJourneys(booking).flatMap(getCodes);

/** The reservation code by which the check-in and boarding-pass services know the booking. */
export function getBookingAlphaNumericRef(booking: BookingDetails | undefined): string | undefined {
  const [journey] = getFlightJourneys(booking);
  return journey && !booking?._notRetrievable ? getCodes(journey)[0] : undefined;
}
