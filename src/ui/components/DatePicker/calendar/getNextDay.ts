/*
 * Maps keys to days for the calendar grid: arrows move by a day or a week, the page keys by a
 * month. Other keys give undefined. Limits aren't checked here, so the caller has to do that.
 */
import { addDays } from "date-fns/addDays";
import { addMonths } from "date-fns/addMonths";
import {
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
} from "@/common/dates";

const steps: Partial<Record<string, (date: Date) => Date>> = {
  ArrowLeft: (date) => addDays(date, -1),
  ArrowRight: (date) => addDays(date, 1),
  ArrowUp: (date) => addDays(date, -7),
  ArrowDown: (date) => addDays(date, 7),
  // `addMonths` stops at the end of a shorter month: from 31 January, PageDown leads to the last
  // day of February.
  PageUp: (date) => addMonths(date, -1),
  PageDown: (date) => addMonths(date, 1),
};

/** The day to which a key leads, if it does. */
export const getNextDay = (date: string, key: string) => {
  const next = steps[key]?.(dateOnlyToDateObjectAtDeviceLocalMidnight(date));
  return next && deviceLocalDateToDateOnly(next);
};
