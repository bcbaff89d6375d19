import { logError } from "@/services/platform/logging";
import type { BookingLoadFailure } from "../records/BookingLoadError";

/** The server's own words stay out of the record, since they may name passengers or booking codes. */
export function logBookingFailure(functionName: string, failure: unknown, additionalInfo?: object) {
  if (failure instanceof Error) {
    logError({ functionName, error: failure, additionalInfo });
    return;
  }
  const { httpStatus, responseCode } = (failure ?? {}) as BookingLoadFailure;
  logError({ functionName, error: { httpStatus, responseCode }, additionalInfo });
}
