import { addMonths } from "date-fns/addMonths";
import { getDaysInMonth } from "date-fns/getDaysInMonth";
import { isValid } from "date-fns/isValid";
import { parseISO } from "date-fns/parseISO";
import { startOfMonth } from "date-fns/startOfMonth";
import { startOfWeek } from "date-fns/startOfWeek";
import { deviceLocalDateToDateOnly } from "@/common/dates";

/** Weeks of seven days by the first day of their month; days of other months are null. */
export type MonthMatrix = Record<string, (string | null)[][]>;

const DAYS_OF_WEEK = 7;

const times = <Item>(length: number, create: (index: number) => Item) =>
  Array.from({ length }, (_, index) => create(index));

/** The month around a date. Weeks start on the day that the date library is set to. */
export const getMonthMatrix = (date: Date | string | number | null | undefined): MonthMatrix => {
  const day = typeof date === "string" ? parseISO(date) : new Date(date ?? Number.NaN);
  if (!isValid(day)) return {};

  const first = startOfMonth(day);
  const key = deviceLocalDateToDateOnly(first);
  const length = getDaysInMonth(first);
  const before = (first.getDay() - startOfWeek(first).getDay() + DAYS_OF_WEEK) % DAYS_OF_WEEK;
  const getCell = (number: number) =>
    number < 1 || number > length ? null : key.slice(0, -2) + String(number).padStart(2, "0");

  const weeks = times(Math.ceil((before + length) / DAYS_OF_WEEK), (week) =>
    times(DAYS_OF_WEEK, (column) => getCell(week * DAYS_OF_WEEK + column - before + 1)),
  );
  return { [key]: weeks };
};

/** `maxMonths` months in calendar order, beginning with that of `startDate`. */
export const getFutureMonthsMatrices = ({
  maxMonths,
  startDate = new Date(),
}: {
  maxMonths: number;
  startDate?: Date;
}): MonthMatrix =>
  Object.assign({}, ...times(maxMonths, (index) => getMonthMatrix(addMonths(startDate, index))));
