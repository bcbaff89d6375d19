import { isCheckInOpen } from "../flight-rules/checkInWindow";
import { toInstant } from "../flight-rules/instants";
import type { BookingRetrieval } from "../records/BookingRetrieval";

const MINUTES_UNTIL_OLD = 10;
const MILLISECONDS_PER_MINUTE = 60_000;

const isOld = (lastUpdated: BookingRetrieval["_lastUpdated"], now: Date) => {
  const age = now.getTime() - toInstant(lastUpdated);
  return !(age < MINUTES_UNTIL_OLD * MILLISECONDS_PER_MINUTE);
};

/** While a flight can be checked in, what is known of it doesn't stay true for long. */
export const isCheckInStatusDue = (
  { bookingDetails, _lastUpdated }: BookingRetrieval,
  now = new Date(),
): boolean => isOld(_lastUpdated, now) && isCheckInOpen(bookingDetails, now);
