import { type BookingDetails, isBookingDetails } from "../records/BookingDetails";
import { isBookingLoadError } from "../records/BookingLoadError";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { ResponseCode } from "../records/ResponseCode";
import { enhanceBookingWithAdditionalParams } from "./enhanceBookingWithAdditionalParams";
import { logBookingFailure } from "./logBookingFailure";
import { loadBookingByJWS, loadBookingRefresh } from "./reloadBooking";
import { removeCancelledPax } from "./removeCancelledPax";

const cancellationCodes: string[] = [
  ResponseCode.BookingCancelled,
  ResponseCode.PaxFlightSegmentStatusNoneConfirmed,
];

export interface RefreshedBooking {
  /** Absent when nothing of the booking service has come back. */
  record?: BookingRetrieval;
  /** False also for a record that lacks what a request needs. */
  isAnswered: boolean;
}

const reload = (
  { surname, bookingRef, flightDate, tourOperator }: BookingRetrieval,
  { jws }: BookingDetails,
) =>
  jws ? loadBookingByJWS(jws) : loadBookingRefresh(surname, bookingRef, flightDate, tourOperator);

/** Loads a stored booking again. The service never makes the app drop one. */
export async function refreshBooking(
  stored: BookingRetrieval,
  details: BookingDetails,
): Promise<RefreshedBooking> {
  const answer = await reload(stored, details);
  let bookingDetails = details;
  if (isBookingDetails(answer)) {
    bookingDetails = { ...answer, _notRetrievable: false };
  } else if (isBookingLoadError(answer)) {
    logBookingFailure("fetchBookings", answer);
    bookingDetails = { ...details, isCancelled: cancellationCodes.includes(answer.responseCode) };
  } else if (answer) {
    return { isAnswered: false };
  }

  const loaded = { ...stored, bookingDetails, _lastUpdated: new Date().toISOString() };
  const record = await enhanceBookingWithAdditionalParams(removeCancelledPax(loaded), stored);
  return { record, isAnswered: !isBookingLoadError(answer) || answer.httpStatus !== undefined };
}
