import { enUS } from "date-fns/locale/en-US";
import { parse } from "date-fns/parse";
import { STANDARD_CHECKIN_DATE_FORMAT, STANDARD_TIME_FORMAT } from "@/common/dateFormats";
import { formatPossibleDate, getFormattedDateWithoutTimezone } from "@/common/dates";

const FORMAT = `${STANDARD_CHECKIN_DATE_FORMAT} ${STANDARD_TIME_FORMAT}`;

/** The day of a flight time as boarding passes write it, such as "05MAR 2025". */
export const getPassDate = (flightTime: string): string =>
  getFormattedDateWithoutTimezone(flightTime, STANDARD_CHECKIN_DATE_FORMAT, enUS).toUpperCase();

type PassText = string | null | undefined;

/** Day and time of a pass by the device's own clock; an invalid date when they can't be read. */
export const readPassDate = (day: PassText, time: PassText): Date =>
  parse(`${day} ${time}`, FORMAT, 0, { locale: enUS });

/** A pass's day in the app's language; empty when it can't be read. */
export const formatPassDate = (day: PassText): string =>
  formatPossibleDate(readPassDate(day, "00:00"));
