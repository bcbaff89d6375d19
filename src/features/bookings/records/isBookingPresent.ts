import type { BookingRetrieval } from "./BookingRetrieval";
import { getReservationCodes } from "./getBookingAlphaNumericRef";

/** Whether the reference names this booking, by whichever of its codes and in any letter case. */
export function isBookingPresent(record: BookingRetrieval, reference: string | undefined): boolean {
  const wanted = reference?.toLowerCase();
  const { _enteredBookingRef, bookingRef, bookingDetails } = record;
  return (
    wanted !== undefined &&
    [
      _enteredBookingRef,
      bookingRef,
      bookingDetails?.reference?.reference,
      ...getReservationCodes(bookingDetails),
    ].some((own) => own?.toLowerCase() === wanted)
  );
}
