import { isAxiosError } from "axios";
import { isRecord } from "@/common/isRecord";

export interface BookingLoadError {
  httpStatus?: number;
  /** A `ResponseCode` or another code of the server. */
  responseCode: string;
  /** A text key or the server's own words. */
  message: string;
}

/** Without code and message when no booking service has answered. */
export type BookingLoadFailure = Partial<BookingLoadError>;

/** Keys of the "general" texts. */
export const BookingLoadErrorMessage = {
  BOOKING_NOT_FOUND: "booking_not_found",
  DUPLICATED_BOOKING: "duplicated_booking",
  MISSING_PARAMS: "missing_params",
  SERVER_ERROR: "err_booking_retrieval_server_error",
} as const;

export function isBookingLoadError(value: unknown): value is BookingLoadError {
  return (
    isRecord(value) && typeof value.responseCode === "string" && typeof value.message === "string"
  );
}

const textOrNothing = (value: unknown) => (typeof value === "string" ? value : undefined);

export function describeAnswer(httpStatus: number | undefined, body: unknown): BookingLoadFailure {
  const { code, message } = isRecord(body) ? body : {};
  return { httpStatus, responseCode: textOrNothing(code), message: textOrNothing(message) };
}

/** Throws what is neither a failed request nor a load error: a fault of the app itself. */
export function toBookingLoadError(error: unknown): BookingLoadFailure {
  if (isAxiosError(error)) return describeAnswer(error.response?.status, error.response?.data);
  if (isBookingLoadError(error)) return error;
  throw error;
}

/** A failure that nobody has put into words gets the general message. */
export function withMessage(failure: BookingLoadFailure): BookingLoadFailure {
  const { responseCode, message } = failure;
  const hasMessage = responseCode !== undefined && message;
  return hasMessage ? failure : { ...failure, message: BookingLoadErrorMessage.SERVER_ERROR };
}
