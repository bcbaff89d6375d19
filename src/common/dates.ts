import { UTCDateMini } from "@date-fns/utc/date/mini";
import type { Locale } from "date-fns";
import { addDays as addDaysToDate } from "date-fns/addDays";
import { differenceInCalendarDays as differenceInCalendarDaysOfDates } from "date-fns/differenceInCalendarDays";
import { format } from "date-fns/format";
import { isValid } from "date-fns/isValid";
import { parseISO } from "date-fns/parseISO";

import { DATE_FORMAT, STANDARD_DATE_FORMAT } from "./dateFormats";

/**
 * Two kinds of text pass through here. A date-only text ("yyyy-MM-dd") is a calendar day. A
 * flight-time text is an ISO date-time whose own digits are the local time at the airport: its
 * offset is never applied.
 */

type PossibleDate = Date | string | number | null | undefined;

/** The wall-clock time "HH:mm" of a flight-time text. */
export function getLocalTime(flightTime: string): string {
  return flightTime.slice(11, 16);
}

/** The calendar day of a flight-time text. */
export function removeTime(flightTime: string): string {
  return flightTime.slice(0, 10);
}

/** Whether the text is a day that the calendar has, written "yyyy-MM-dd". */
export function isDateOnly(value: string): boolean {
  return /^\d{4}-\d\d-\d\d$/.test(value) && isValid(parseISO(value));
}

export function dateOnlyToDateObjectAtDeviceLocalMidnight(dateOnly: string): Date {
  return parseISO(dateOnly);
}

export function deviceLocalDateToDateOnly(date: Date | number): string {
  return format(date, DATE_FORMAT);
}

export function addDays(dateOnly: string, days: number): string {
  return deviceLocalDateToDateOnly(
    addDaysToDate(dateOnlyToDateObjectAtDeviceLocalMidnight(dateOnly), days),
  );
}

export function isAfter(a: string, b: string): boolean {
  return (
    dateOnlyToDateObjectAtDeviceLocalMidnight(a) > dateOnlyToDateObjectAtDeviceLocalMidnight(b)
  );
}

export function isBefore(a: string, b: string): boolean {
  return isAfter(b, a);
}

/** Days from b to a: positive when a is later. */
export function differenceInCalendarDays(a: string, b: string): number {
  return differenceInCalendarDaysOfDates(
    dateOnlyToDateObjectAtDeviceLocalMidnight(a),
    dateOnlyToDateObjectAtDeviceLocalMidnight(b),
  );
}

export function getLaterDateOnly(a: string, b: string): string {
  return isAfter(a, b) ? a : b;
}

export function isSameDateOnlyOrEmpty(a: string | undefined, b: string | undefined): boolean {
  return (a || "") === (b || "");
}

export function getFormattedDateOnly(
  dateOnly: string | null | undefined,
  pattern?: string,
  locale?: Locale,
): string {
  return dateOnly
    ? formatIfValid(dateOnlyToDateObjectAtDeviceLocalMidnight(dateOnly), pattern, locale)
    : "";
}

/**
 * A device-local date with the text's own day, hours and minutes. An hour that the device's zone
 * skips moves on, so use `getFormattedDateWithoutTimezone` to show one.
 */
export function getDateInLocalTimezone(flightTime: string | undefined): Date | undefined {
  const date = flightTime ? parseISO(getWallClock(flightTime)) : undefined;
  return isValid(date) ? date : undefined;
}

export function getFormattedDateWithoutTimezone(
  flightTime: string | null | undefined,
  pattern?: string,
  locale?: Locale,
): string {
  return flightTime
    ? formatIfValid(new UTCDateMini(getWallClockAsUtc(flightTime)), pattern, locale)
    : "";
}

/** Today at the text's own hours and minutes, to be read back in UTC. */
export function getFormattedTimeWithoutTimezone(flightTime: string, now = new Date()): Date {
  const wallClock = getWallClockAsUtc(flightTime);
  return new Date(
    Date.UTC(
      now.getFullYear(),
      now.getMonth(),
      now.getDate(),
      wallClock.getUTCHours(),
      wallClock.getUTCMinutes(),
      0,
      now.getMilliseconds(),
    ),
  );
}

/** How many days later than b, by each airport's own calendar, a lies. */
export function getDifferenceInCalendarDaysConsideringRemoteTimezones(
  a: string,
  b: string,
): number {
  return differenceInCalendarDays(removeTime(a), removeTime(b));
}

/** A text without a time means the day's start in UTC. */
export function getDateObjectOrNull(value: PossibleDate): Date | null {
  if (!value) {
    return null;
  }
  const date = typeof value === "string" ? parseInstant(value) : value;
  const dateObject = typeof date === "number" ? new Date(date) : date;
  return isValid(dateObject) ? dateObject : null;
}

export function formatPossibleDate(value: PossibleDate, pattern = STANDARD_DATE_FORMAT): string {
  const date = getDateObjectOrNull(value);
  return date ? format(date, pattern) : "";
}

export function isSameOrBefore(a: Date, b: Date): boolean {
  return a <= b;
}

export function getEarlierDate(a: Date, b: Date): Date {
  return a < b ? a : b;
}

export function getLaterDate(a: Date, b: Date): Date {
  return a > b ? a : b;
}

/** Without a locale, months and weekdays follow the one the app's language has set. */
function formatIfValid(date: Date, pattern = STANDARD_DATE_FORMAT, locale?: Locale): string {
  return isValid(date) ? format(date, pattern, { locale }) : "";
}

function getWallClock(flightTime: string): string {
  return `${removeTime(flightTime)}T${getLocalTime(flightTime) || "00:00"}`;
}

function getWallClockAsUtc(flightTime: string): Date {
  return parseISO(`${getWallClock(flightTime)}Z`);
}

function parseInstant(text: string): Date {
  return parseISO(/[T ]/.test(text) ? text : `${text}T00:00Z`);
}
