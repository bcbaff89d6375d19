/*
 * Decides whether a leg's check-in summary has to be fetched again, from the summary's age and the
 * time left until the expected departure.
 */
import type { BookingLeg } from "../records/BookingJourney";
import type { LegCheckInSummary } from "../records/LegCheckInSummary";
import { getCheckInTimeWindow } from "./checkInWindow";
import { getExpectedDeparture } from "./expectedTimes";
import { addHoursTo, roundToMinute, toInstant } from "./instants";

/**
 * In milliseconds. An age of exactly ten minutes, after rounding, is no longer fresh.
 */
const LONGEST_AGE = 10 * 60_000;

type DatedSummary = Pick<LegCheckInSummary, "_lastUpdated"> | undefined;

/**
 * Without a summary the age is NaN and the comparison false, so a missing one counts as due.
 */
export const isCheckInSummaryFresh = (summary: DatedSummary, now = new Date()): boolean =>
  roundToMinute(now) - roundToMinute(toInstant(summary?._lastUpdated)) < LONGEST_AGE;

/** In the last day before a departure, gate and terminal are asked for again every ten minutes. */
export function isCheckInSummaryDue(
  leg: Pick<BookingLeg, "departure" | "estimatedDepartureTime">,
  summary: DatedSummary,
  now = new Date(),
): boolean {
  const minute = roundToMinute(now);
  const departure = roundToMinute(getExpectedDeparture(leg));
  // Both limits are excluded: a departure in this very minute or exactly 24 hours ahead isn't due.
  return (
    !isCheckInSummaryFresh(summary, now) &&
    departure > minute &&
    departure < addHoursTo(minute, getCheckInTimeWindow())
  );
}
