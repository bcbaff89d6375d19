import { isRecord } from "@/common/isRecord";
import { type BookingDetails, isBookingDetails } from "./BookingDetails";

/** One stored booking. */
export interface BookingRetrieval {
  surname: string;
  bookingRef: string;
  /** Calendar day "yyyy-MM-dd" with which the booking was added. */
  flightDate: string;
  tourOperator?: string;
  /** Absent while they are set aside. */
  bookingDetails?: BookingDetails;
  /** What was stored as details and can't be used, empty for none; the next refresh brings better ones. */
  _unusableDetails?: unknown;
  _lastUpdated?: string;
  _enteredBookingRef?: string;
}

export function isBookingRetrieval(value: unknown): value is BookingRetrieval {
  if (!isRecord(value) || typeof value.bookingRef !== "string") return false;
  const details = value.bookingDetails;
  return details === undefined || details === null || isBookingDetails(details);
}
