import { Api } from "@/common/constants";
import { removeTime } from "@/common/dates";
import { getCurrentLanguage, getSimpleLanguageCode } from "@/i18n/languages";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingLoadFailure } from "../records/BookingLoadError";
import { ResponseCode } from "../records/ResponseCode";
import { requestBooking } from "./requestBooking";

/** These give back failures as values, so that one booking doesn't stop the refresh of the others. */
type Reload = Promise<BookingDetails | BookingLoadFailure | undefined>;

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
  surname: string | undefined,
  bookingRef: string | undefined,
  flightDate: string | undefined,
  tourOperator?: string,
  firstName?: string,
): Reload {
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
