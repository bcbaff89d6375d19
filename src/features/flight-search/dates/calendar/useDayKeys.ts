/*
 * Turns a key press on a day into the next day to receive the focus. From the day that getNextDay
 * names, it looks onward in the same direction for one that can be chosen, scrolls if that lies in
 * another month, and sets a new focus target. The week that draws the day then focuses its button
 * through the ref.
 */
import { type KeyboardEvent, useCallback, useState } from "react";
import { deviceLocalDateToDateOnly } from "@/common/dates";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { getNextDay } from "@/ui/components/DatePicker/calendar/getNextDay";
import { type DateRange, isSelectableDate } from "../dateRange";
import { createFocusTarget, type FocusTarget } from "./createFocusTarget";

interface DayKeysOptions {
  departureDays: Set<string>;
  rangeSelectable: boolean;
  selectedDateRange: DateRange;
  scrollToMonth: (monthKey: string) => void;
}

const getMonthKey = (date: string) => `${date.slice(0, 7)}-01`;

/** In the browser the arrow keys lead from day to day over those that can't be chosen, Page Up and Down by months. */
export const useDayKeys = (options: DayKeysOptions) => {
  // Lets the handler keep its identity while range and departure days change.
  const newest = useNewestRef(options);
  const [focusTarget, setFocusTarget] = useState<FocusTarget>();

  const onDateKeyDown = useCallback(
    (date: string, event: KeyboardEvent) => {
      const wanted = getNextDay(date, event.key);
      if (!wanted) return;
      event.preventDefault();
      const { departureDays, scrollToMonth, ...range } = newest.current;
      const today = deviceLocalDateToDateOnly(new Date());
      // The texts sort as the calendar does, which the search below relies on.
      const days = [...departureDays]
        .filter((day) => isSelectableDate({ ...range, date: day, today, hasFlight: true }))
        .sort();
      // With flights on the 10th and 14th only, a step on from the 10th wants the 11th and finds
      // the 14th; a step back wants the 13th and finds the 10th.
      const next =
        wanted > date ? days.find((day) => day >= wanted) : days.findLast((day) => day <= wanted);
      // Past the last day in that direction the focus stays where it is.
      if (!next) return;
      if (getMonthKey(next) !== getMonthKey(date)) scrollToMonth(getMonthKey(next));
      setFocusTarget(createFocusTarget(next));
    },
    [newest],
  );

  return { focusTarget, onDateKeyDown };
};
