/*
 * Lays out the months of the calendar as weeks of seven cells, with days as texts. Empty cells
 * before the first day put it under its weekday, and others fill up the last week.
 */
import type { Day } from "date-fns";
import { addMonths } from "date-fns/addMonths";
import { getDaysInMonth } from "date-fns/getDaysInMonth";
import { FLIGHT_SEARCH_MAX_MONTHS } from "@/common/constants";
import {
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
} from "@/common/dates";

export interface MonthOfWeeks {
  /** The month's first day. */
  monthKey: string;
  /** Of seven days each; days of other months are null. */
  weeks: (string | null)[][];
}

const DAYS_OF_WEEK = 7;

const times = <Item>(length: number, create: (index: number) => Item) =>
  Array.from({ length }, (_, index) => create(index));

/** The months in which flights are sold, beginning with today's. */
export const listMonths = (today: string, weekStartsOn: Day): MonthOfWeeks[] => {
  // Counting from the 1st, which all months have, keeps today's day out of the reckoning.
  const thisMonth = dateOnlyToDateObjectAtDeviceLocalMidnight(`${today.slice(0, 7)}-01`);
  return times(FLIGHT_SEARCH_MAX_MONTHS, (index) => {
    const first = addMonths(thisMonth, index);
    const monthKey = deviceLocalDateToDateOnly(first);
    const days = times(
      getDaysInMonth(first),
      (day) => monthKey.slice(0, -2) + String(day + 1).padStart(2, "0"),
    );
    // With a Sunday first and weeks from Monday this is (0 - 1 + 7) % 7 = 6. Without the added 7
    // it would be -1.
    const before = (first.getDay() - weekStartsOn + DAYS_OF_WEEK) % DAYS_OF_WEEK;
    // Places before the first day or after the last read undefined and become null. With six empty
    // cells, column 6 of week 0 reads days[0].
    const weeks = times(Math.ceil((before + days.length) / DAYS_OF_WEEK), (week) =>
      times(DAYS_OF_WEEK, (column) => days[DAYS_OF_WEEK * week + column - before] ?? null),
    );
    return { monthKey, weeks };
  });
};
