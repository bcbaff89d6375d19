import type { BookingDetails } from "./BookingDetails";
import { getFlightJourneys } from "./getFlightJourneys";

/** Every reservation code that names the booking; the way back may have one of its own. */
export const getReservationCodes = (booking: BookingDetails | undefined): string[] =>
  booking?._notRetrievable
    ? []
    : getFlightJourneys(booking).flatMap(({ bookingRefs }) =>
        (bookingRefs ?? []).flatMap(({ reference }) => reference || []),
      );

/** The reservation code by which the check-in and boarding-pass services are asked for the booking. */
export const getBookingAlphaNumericRef = (booking: BookingDetails | undefined) =>
  getReservationCodes(booking).at(0);
