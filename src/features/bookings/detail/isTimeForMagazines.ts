/*
 * Tells whether a departure lies at most 24 whole hours ahead or 48 behind, with both limits
 * included.
 */
import { toInstant, wholeHoursUntil } from "../flight-rules/instants";

const HOURS_BEFORE_DEPARTURE = 24;
const HOURS_AFTER_DEPARTURE = 48;

export const isTimeForMagazines = (departure: string, now = new Date()): boolean => {
  const hours = wholeHoursUntil(toInstant(departure), now);
  return hours <= HOURS_BEFORE_DEPARTURE && hours >= -HOURS_AFTER_DEPARTURE;
};
