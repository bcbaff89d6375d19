import { isRecord } from "@/common/isRecord";
import { logError } from "@/services/platform/logging";
import type { BookingDetails } from "../records/BookingDetails";
import { isBookingLoadError } from "../records/BookingLoadError";
import { type BookingRetrieval, readReference } from "../records/BookingRetrieval";
import { getReservationCodes } from "../records/getBookingAlphaNumericRef";
import { isBookingPresent } from "../records/isBookingPresent";
import { cancellationCodes, codesOfNoBooking } from "../records/ResponseCode";
import { completeAnswer } from "./completeAnswer";
import { enhanceBookingWithAdditionalParams } from "./enhanceBookingWithAdditionalParams";
import { keepKnownCodes } from "./keepKnownCodes";
import { logBookingFailure } from "./logBookingFailure";
import { loadBookingByJWS, loadBookingRefresh } from "./reloadBooking";
import { removeCancelledPax } from "./removeCancelledPax";
import { type BookingAnswer, isBooking } from "./requestBooking";

export interface RefreshedBooking {
  /** Absent when nothing of the booking service has come back. */
  record?: BookingRetrieval;
  /** False also for a record that lacks what a request needs. */
  isAnswered: boolean;
  /**
   * The service has told of the whole booking, or that there is none. Neither a failure of its own nor an
   * answer of which only a part can be read tells as much.
   */
  isCertain: boolean;
}

function reload({
  surname,
  bookingRef,
  flightDate,
  tourOperator,
  bookingDetails,
  _unusableDetails,
}: BookingRetrieval) {
  const details = bookingDetails ?? _unusableDetails;
  const jws = isRecord(details) ? details.jws : undefined;
  return typeof jws === "string" && jws
    ? loadBookingByJWS(jws)
    : loadBookingRefresh(surname, bookingRef, flightDate, tourOperator);
}

const isOfSameBooking = (stored: BookingRetrieval, answer: BookingDetails): boolean =>
  answer.reference.reference === readReference(stored._unusableDetails) ||
  [answer.reference.reference, ...getReservationCodes(answer)].some((code) =>
    isBookingPresent(stored, code),
  );

function complete(received: BookingAnswer, stored: BookingRetrieval): BookingAnswer {
  if (!received || isBooking(received)) return received;
  return completeAnswer(received.unusable, stored) ?? received;
}

/** Loads a stored booking again. The service never makes the app drop one. */
export async function refreshBooking(stored: BookingRetrieval): Promise<RefreshedBooking> {
  const received = await reload(stored);
  const answer = complete(received, stored);
  let { bookingDetails } = stored;
  if (isBooking(answer)) {
    if (!isOfSameBooking(stored, answer)) {
      logError({ functionName: "refreshBooking", error: "The answer tells of another booking" });
      return { isAnswered: false, isCertain: false };
    }
    bookingDetails = { ...keepKnownCodes(answer, bookingDetails), _notRetrievable: false };
  } else if (isBookingLoadError(answer)) {
    logBookingFailure("fetchBookings", answer);
    const isCancelled = cancellationCodes.includes(answer.responseCode);
    bookingDetails &&= { ...bookingDetails, isCancelled };
  } else if (answer) {
    return { isAnswered: false, isCertain: false };
  }

  const isAnswered = !isBookingLoadError(answer) || answer.httpStatus !== undefined;
  const isCertain = isBookingLoadError(answer)
    ? codesOfNoBooking.includes(answer.responseCode)
    : answer === received;
  if (!bookingDetails) return { isAnswered, isCertain };
  const { _unusableDetails, ...kept } = stored;
  // Trips are moved to other days, and services find them by the new one only.
  const flightDate = bookingDetails.reference.departure ?? stored.flightDate;
  const loaded = { ...kept, flightDate, bookingDetails, _lastUpdated: new Date().toISOString() };
  const record = await enhanceBookingWithAdditionalParams(removeCancelledPax(loaded), stored);
  return { record, isAnswered, isCertain };
}
