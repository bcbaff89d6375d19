/*
 * Looks up a booking by the details given for it and ends in one of three ways: the booking,
 * undefined or a thrown failure. The request hands failures back as values, so they become
 * exceptions only here. Unlike a refresh, it insists on the Ok code.
 */
import { Api } from "@/common/Api";
import { removeTime } from "@/common/dates";
import { getSimpleLanguageCode } from "@/i18n/languages";
import type { BookingDetails } from "../records/BookingDetails";
import { ResponseCode } from "../records/ResponseCode";
import { isBooking, requestBooking } from "./requestBooking";

interface BookingToFind {
  lastName: string;
  bookingRef: string;
  departureDate: string;
  language: string;
  tourOperator?: string;
}

/** Finds a booking to add; absent when the service knows none. Throws a `BookingLoadFailure`. */
export async function loadBooking(wanted: BookingToFind): Promise<BookingDetails | undefined> {
  const answer = await requestBooking({
    functionName: "loadBooking",
    path: Api.BOOKINGS,
    parameters: [
      ["bookingReference", wanted.bookingRef.trim()],
      ["lastName", wanted.lastName.trim()],
      ["departureDate", removeTime(wanted.departureDate)],
      ["language", getSimpleLanguageCode(wanted.language)],
      ["tourOperator", wanted.tourOperator],
    ],
    expectedCode: ResponseCode.Ok,
  });
  if (answer === undefined || isBooking(answer)) return answer;
  // The part of the booking that couldn't be read is dropped, so callers catch only the plain
  // fields of the failure.
  const { unusable, ...failure } = answer;
  throw failure;
}
