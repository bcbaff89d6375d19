import { type BookingLoadError, BookingLoadErrorMessage } from "./BookingLoadError";
import { ResponseCode } from "./ResponseCode";

const refuse = (message: string): BookingLoadError => ({
  responseCode: ResponseCode.RetrieveFailed,
  message,
});

/** What the app itself answers before or instead of the booking service. */
export const refusals = {
  missingParams: refuse(BookingLoadErrorMessage.MISSING_PARAMS),
  duplicatedBooking: refuse(BookingLoadErrorMessage.DUPLICATED_BOOKING),
  bookingNotFound: refuse(BookingLoadErrorMessage.BOOKING_NOT_FOUND),
};
