import { decodeToken } from "@/common/decodeToken";
import { isRecord } from "@/common/isRecord";
import type { BookingDetails } from "./BookingDetails";
import type { BookingRetrieval } from "./BookingRetrieval";
import { getReservationCodes } from "./getBookingAlphaNumericRef";
import { getFlightJourneys } from "./getFlightJourneys";

function readBookingReference(jws: string): string | undefined {
  const payload = decodeToken(jws);
  const reference = isRecord(payload) ? payload.bookingReference : undefined;
  return typeof reference === "string" ? reference : undefined;
}

const lacksCode = (booking: BookingDetails | undefined) =>
  getFlightJourneys(booking).some(
    ({ bookingRefs }) => !bookingRefs?.length || bookingRefs.some(({ reference }) => !reference),
  );

/**
 * Bookings whose signed token names another booking, so that a refresh would load that one. The token may
 * hold any of a booking's codes, also one that the service has left out.
 */
export const findBookingsOfOtherTokens = (
  records: readonly BookingRetrieval[],
): BookingRetrieval[] =>
  records.filter(({ bookingDetails }) => {
    const tokenReference = bookingDetails?.jws && readBookingReference(bookingDetails.jws);
    const codes = getReservationCodes(bookingDetails);
    if (!tokenReference || codes.length === 0 || lacksCode(bookingDetails)) return false;
    return !codes.includes(tokenReference);
  });
