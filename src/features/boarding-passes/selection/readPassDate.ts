import { parseISO } from "date-fns";
import { enUS } from "date-fns/locale/en-US";
import { formatPossibleDate } from "@/common/dates";

type PassText = string | null | undefined;

/** Such as "05MAR 2025 13:40". */
const PASS_DATE = /^(\d{1,2})([a-z]{3}) (\d{4}) (\d{1,2}:\d{2})$/i;

const fillUp = (value: string | number, length = 2) => String(value).padStart(length, "0");

/**
 * Day and time of a pass by the device's own clock; an invalid date when they can't be read. The date
 * library's reader of patterns would bring 45 modules into the start for this one.
 */
export const readPassDate = (day: PassText, time: PassText): Date => {
  const [, date = "", name = "", year, clock = ""] = PASS_DATE.exec(`${day} ${time}`) ?? [];
  const month = enUS.match.month(name, { width: "abbreviated" })?.value ?? Number.NaN;
  return parseISO(`${year}-${fillUp(month + 1)}-${fillUp(date)}T${fillUp(clock, 5)}`);
};

/** A pass's day in the app's language; empty when it can't be read. */
export const formatPassDate = (day: PassText): string =>
  formatPossibleDate(readPassDate(day, "00:00"));
