const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** The moment that a flight time denotes; NaN for none, which no comparison finds earlier or later. */
export const toInstant = (flightTime: string | null | undefined): number =>
  Date.parse(flightTime ?? "");

/** Half a minute counts as a whole one. */
export const roundToMinute = (instant: Date | number): number =>
  Math.round(Number(instant) / MINUTE) * MINUTE;

/** The fraction is dropped: 48 hours and 59 minutes are 48, half an hour ago is 0. */
export const wholeHoursUntil = (instant: number, now: Date): number =>
  Math.trunc((instant - now.getTime()) / HOUR);

export const addHoursTo = (instant: number, hours: number): number => instant + hours * HOUR;

/** ISO text of the present minute. */
export const getRoundedNow = (): string => new Date(roundToMinute(Date.now())).toISOString();
