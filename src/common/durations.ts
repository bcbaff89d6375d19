/**
 * Turns a duration given in parts into one number of milliseconds. Each constant is built from the
 * one before it, so a week comes to 604800000.
 */
const MILLISECONDS_PER_SECOND = 1000;
const MILLISECONDS_PER_MINUTE = 60 * MILLISECONDS_PER_SECOND;
const MILLISECONDS_PER_HOUR = 60 * MILLISECONDS_PER_MINUTE;
const MILLISECONDS_PER_DAY = 24 * MILLISECONDS_PER_HOUR;
const MILLISECONDS_PER_WEEK = 7 * MILLISECONDS_PER_DAY;

export interface TimeObject {
  weeks?: number;
  days?: number;
  hours?: number;
  minutes?: number;
  seconds?: number;
}

/**
 * Parts that are left out count as zero and the others add up: { minutes: 1, seconds: 30 } gives
 * 90000.
 */
export function convertTimeObjectToMilliseconds({
  weeks = 0,
  days = 0,
  hours = 0,
  minutes = 0,
  seconds = 0,
}: TimeObject): number {
  return (
    weeks * MILLISECONDS_PER_WEEK +
    days * MILLISECONDS_PER_DAY +
    hours * MILLISECONDS_PER_HOUR +
    minutes * MILLISECONDS_PER_MINUTE +
    seconds * MILLISECONDS_PER_SECOND
  );
}
