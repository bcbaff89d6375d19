import type { BoardingPassPassenger } from "@/features/boarding-passes";
import { logError } from "@/services/platform/logging";
import type { BookingRetrieval } from "./BookingRetrieval";
import { getBookingAlphaNumericRef } from "./getBookingAlphaNumericRef";
import { isBookingPresent } from "./isBookingPresent";

/**
 * Passes are found and removed by the reference of their booking. Those that name none get it; those of
 * another booking are left out.
 */
export function takeOwnPassengers(
  booking: BookingRetrieval,
  received: readonly BoardingPassPassenger[],
): (BoardingPassPassenger & { bookingReference: string })[] {
  const bookingReference = getBookingAlphaNumericRef(booking.bookingDetails) || booking.bookingRef;
  const own = received.filter(
    (passenger) =>
      !passenger.bookingReference || isBookingPresent(booking, passenger.bookingReference),
  );
  if (own.length < received.length) {
    logError({ functionName: "takeOwnPassengers", error: "Passes of another booking" });
  }
  return own.map((passenger) => ({ ...passenger, bookingReference }));
}
