import { isRecord } from "@/common/isRecord";
import { HttpStatus } from "@/services/backend/clients/HttpStatus";
import { plainClient } from "@/services/backend/clients/plainClient";
import { type BookingDetails, BookingState, isBookingDetails } from "../records/BookingDetails";
import {
  type BookingLoadFailure,
  describeAnswer,
  toBookingLoadError,
} from "../records/BookingLoadError";
import { addQuery, getBookingServiceAddress, type QueryParameter } from "./bookingServiceAddress";
import { logBookingFailure } from "./logBookingFailure";

/** Otherwise the service leaves out bookings that are being changed. */
const inEveryState = Object.values(BookingState).map(
  (state): QueryParameter => ["includeBookingState", state],
);

function readAnswer(httpStatus: number, body: unknown, expectedCode: string | undefined) {
  const failure = describeAnswer(httpStatus, body);
  const { responseCode } = failure;
  if (httpStatus !== HttpStatus.Ok || responseCode !== (expectedCode ?? responseCode)) {
    return failure;
  }
  const bookings = isRecord(body) && Array.isArray(body.data) ? body.data : [];
  const [booking] = bookings;
  if (isBookingDetails(booking)) return booking;
  const isEmptyAnswer = responseCode !== undefined && booking === undefined;
  return isEmptyAnswer ? undefined : { httpStatus };
}

interface BookingRequest {
  functionName: string;
  path: string;
  parameters: readonly QueryParameter[];
  /** Any other code of the answer is a failure; left out, only the status counts. */
  expectedCode?: string;
}

/** The booking, nothing when the answer holds none, or what went wrong. */
export async function requestBooking({
  functionName,
  path,
  parameters,
  expectedCode,
}: BookingRequest): Promise<BookingDetails | BookingLoadFailure | undefined> {
  const url = getBookingServiceAddress(path);
  try {
    const address = addQuery(url, [...parameters, ...inEveryState]);
    const { status, data: body } = await plainClient.get<unknown>(address);
    const answer = readAnswer(status, body, expectedCode);
    if (answer && !isBookingDetails(answer)) logBookingFailure(functionName, answer, { url });
    return answer;
  } catch (error) {
    logBookingFailure(functionName, error, { url });
    return toBookingLoadError(error);
  }
}
