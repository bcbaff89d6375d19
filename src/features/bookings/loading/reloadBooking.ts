/*
 * Asks the service again for a booking that is already stored, either by its jws or by surname,
 * reference and flight date. Neither way names an expected code, so a code other than Ok isn't a
 * failure by itself. The language is read anew for each request.
 */
import { Api } from "@/common/Api";
import { removeTime } from "@/common/dates";
import { getCurrentLanguage, getSimpleLanguageCode } from "@/i18n/languages";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { ResponseCode } from "../records/ResponseCode";
import { type BookingAnswer, requestBooking } from "./requestBooking";

/** These give back failures as values, so that one booking doesn't stop the refresh of the others. */
type Reload = Promise<BookingAnswer>;

const getLanguage = () => getSimpleLanguageCode(getCurrentLanguage());

export const loadBookingByJWS = (jws: string): Reload =>
  requestBooking({
    functionName: "loadBookingByJWS",
    path: Api.BOOKINGS_BY_JWS,
    parameters: [
      ["jws", jws],
      ["language", getLanguage()],
    ],
  });

export async function loadBookingRefresh(
  surname: BookingRetrieval["surname"],
  bookingRef: string,
  flightDate: BookingRetrieval["flightDate"],
  tourOperator?: BookingRetrieval["tourOperator"],
  firstName?: string,
): Reload {
  // Incomplete details are answered without a request. This failure has no httpStatus, and
  // refreshBooking goes by that field to tell whether the service has answered.
  if (!surname || !bookingRef || !flightDate) {
    return { responseCode: ResponseCode.BadRequest, message: "Missing required parameters" };
  }
  return requestBooking({
    functionName: "loadBookingRefresh",
    path: Api.BOOKINGS,
    parameters: [
      ["bookingReference", bookingRef],
      ["lastName", surname],
      ["departureDate", removeTime(flightDate)],
      ["language", getLanguage()],
      ["tourOperator", tourOperator],
      ["firstName", firstName],
    ],
  });
}
