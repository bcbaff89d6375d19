import { decodeToken } from "@/common/decodeToken";
import { isRecord } from "@/common/isRecord";
import type { BookingRetrieval } from "./BookingRetrieval";
import { getBookingAlphaNumericRef } from "./getBookingAlphaNumericRef";

function readBookingReference(jws: string): string | undefined {
  const payload = decodeToken(jws);
  const reference = isRecord(payload) ? payload.bookingReference : undefined;
  return typeof reference === "string" ? reference : undefined;
}

/** Bookings whose signed token names another booking, so that a refresh would load that one. */
export const findBookingsOfOtherTokens = (
  records: readonly BookingRetrieval[],
): BookingRetrieval[] =>
  records.filter(({ bookingDetails }) => {
    const ownReference = getBookingAlphaNumericRef(bookingDetails);
    const tokenReference = bookingDetails?.jws && readBookingReference(bookingDetails.jws);
    return Boolean(ownReference && tokenReference) && ownReference !== tokenReference;
  });
