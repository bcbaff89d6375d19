import { enUS } from "date-fns/locale/en-US";
import { parse } from "date-fns/parse";
import { STANDARD_CHECKIN_DATE_FORMAT, STANDARD_TIME_FORMAT } from "@/common/dateFormats";
import { formatPossibleDate } from "@/common/dates";

const FORMAT = `${STANDARD_CHECKIN_DATE_FORMAT} ${STANDARD_TIME_FORMAT}`;

type PassText = string | null | undefined;

/** Day and time of a pass by the device's own clock; an invalid date when they can't be read. */
export const readPassDate = (day: PassText, time: PassText): Date =>
  parse(`${day} ${time}`, FORMAT, 0, { locale: enUS });

/** A pass's day in the app's language; empty when it can't be read. */
export const formatPassDate = (day: PassText): string =>
  formatPossibleDate(readPassDate(day, "00:00"));
