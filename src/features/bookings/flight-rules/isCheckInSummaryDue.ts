import type { BookingLeg } from "../records/BookingJourney";
import type { LegCheckInSummary } from "../records/LegCheckInSummary";
import { getCheckInTimeWindow } from "./checkInWindow";
import { getExpectedDeparture } from "./expectedTimes";
import { addHoursTo, roundToMinute, toInstant } from "./instants";

const LONGEST_AGE = 10 * 60_000;

/** In the last day before a departure, gate and terminal are asked for again every ten minutes. */
export function isCheckInSummaryDue(
  leg: Pick<BookingLeg, "departure" | "estimatedDepartureTime">,
  summary: Pick<LegCheckInSummary, "_lastUpdated"> | undefined,
  now = new Date(),
): boolean {
  const minute = roundToMinute(now);
  const departure = roundToMinute(getExpectedDeparture(leg));
  const isFresh = minute - roundToMinute(toInstant(summary?._lastUpdated)) < LONGEST_AGE;
  return !isFresh && departure > minute && departure < addHoursTo(minute, getCheckInTimeWindow());
}
