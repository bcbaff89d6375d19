import { isRecord } from "@/common/isRecord";
import { HttpStatus } from "@/services/backend/clients/HttpStatus";
import { plainClient } from "@/services/backend/clients/plainClient";
import { type BookingDetails, BookingState, readBookingDetails } from "../records/BookingDetails";
import {
  type BookingLoadFailure,
  describeAnswer,
  toBookingLoadError,
} from "../records/BookingLoadError";
import { codesOfNoBooking, ResponseCode } from "../records/ResponseCode";
import { addQuery, getBookingServiceAddress, type QueryParameter } from "./bookingServiceAddress";
import { logBookingFailure } from "./logBookingFailure";

/** Otherwise the service leaves out bookings that are being changed. */
const inEveryState = Object.values(BookingState).map(
  (state): QueryParameter => ["includeBookingState", state],
);

function readAnswer(
  httpStatus: number,
  body: unknown,
  expectedCode: string | undefined,
): BookingAnswer {
  const failure = describeAnswer(httpStatus, body);
  const { responseCode } = failure;
  if (httpStatus !== HttpStatus.Ok || responseCode !== (expectedCode ?? responseCode)) {
    return failure;
  }
  const [received] = isRecord(body) && Array.isArray(body.data) ? body.data : [];
  const booking = readBookingDetails(received);
  // A stored one may be left without passengers, when all of them were cancelled.
  if (booking?.paxes.length) return { ...booking, _receivedAt: new Date().toISOString() };
  const codesOfEmptyAnswer = [ResponseCode.Ok, ...codesOfNoBooking];
  const isEmptyAnswer = received === undefined && codesOfEmptyAnswer.includes(responseCode ?? "");
  return isEmptyAnswer ? undefined : { httpStatus, unusable: received };
}

export interface FailedAnswer extends BookingLoadFailure {
  /** A booking of which something can't be read. */
  unusable?: unknown;
}

/** The booking, nothing when the answer holds none, or what went wrong. */
export type BookingAnswer = BookingDetails | FailedAnswer | undefined;

export const isBooking = (answer: BookingAnswer): answer is BookingDetails =>
  answer !== undefined && "items" in answer;

interface BookingRequest {
  functionName: string;
  path: string;
  parameters: readonly QueryParameter[];
  /** Any other code of the answer is a failure; left out, only the status counts. */
  expectedCode?: string;
}

export async function requestBooking({
  functionName,
  path,
  parameters,
  expectedCode,
}: BookingRequest): Promise<BookingAnswer> {
  const url = getBookingServiceAddress(path);
  try {
    const address = addQuery(url, [...parameters, ...inEveryState]);
    const { status, data: body } = await plainClient.get<unknown>(address);
    const answer = readAnswer(status, body, expectedCode);
    if (answer && !isBooking(answer)) logBookingFailure(functionName, answer, { url });
    return answer;
  } catch (error) {
    logBookingFailure(functionName, error, { url });
    return toBookingLoadError(error);
  }
}
