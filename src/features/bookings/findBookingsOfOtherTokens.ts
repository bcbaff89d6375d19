import { isRecord } from "@/common/isRecord";
import type { BookingRetrieval } from "./BookingRetrieval";
import { getBookingAlphaNumericRef } from "./getBookingAlphaNumericRef";

/** The payload's reference. The signature is not checked: it is good for a comparison, not as a proof. */
function readBookingReference(jws: string): string | undefined {
  try {
    const [, payload = ""] = jws.split(".");
    const value: unknown = JSON.parse(atob(payload.replace(/-/g, "+").replace(/_/g, "/")));
    const reference = isRecord(value) ? value.bookingReference : undefined;
    return typeof reference === "string" ? reference : undefined;
  } catch {
    return undefined;
  }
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
