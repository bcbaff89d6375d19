/*
 * Draws the weeks of one month as a grid and moves the choice by keyboard. `listWeeks` fills whole
 * weeks, including days of the neighbouring months, whose cells stay empty. A press or a key
 * reports a day through `onChoose`; the parent then passes a new `chosenDate`, and the effect
 * moves the focus to that day's button. For this the parent must also show the month of the new
 * day, or there is no button to focus.
 */
import { format } from "date-fns/format";
import { getDaysInMonth } from "date-fns/getDaysInMonth";
import { startOfWeek } from "date-fns/startOfWeek";
import { type ComponentRef, type KeyboardEvent, useEffect, useRef } from "react";
import { View } from "react-native";
import {
  addDays,
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
} from "@/common/dates";
import { getDateLocale } from "@/i18n/getDateLocale";
import { useFirstDayOfWeek } from "@/i18n/useFirstDayOfWeek";
import { Text } from "../../Text";
import type { CalendarStyles } from "./createCalendarStyles";
import { Day } from "./Day";
import { type DayRange, isInRange } from "./dayRange";
import { getNextDay } from "./getNextDay";

interface MonthProps {
  /** Any day of the month. */
  month: string;
  chosenDate: string;
  onChoose: (date: string) => void;
  range: DayRange;
  styles: CalendarStyles;
}

const DAYS_OF_WEEK = 7;

/**
 * Lists whole weeks that cover the month. If the weeks start on Monday (1) and the 1st is a Sunday
 * (0), (0 - 1 + 7) % 7 gives 6 leading days; with 31 days that makes 37 cells, so 6 weeks.
 */
const listWeeks = (month: string, weekStartsOn: ReturnType<typeof useFirstDayOfWeek>) => {
  const firstOfMonth = dateOnlyToDateObjectAtDeviceLocalMidnight(`${month.slice(0, 7)}-01`);
  const start = deviceLocalDateToDateOnly(startOfWeek(firstOfMonth, { weekStartsOn }));
  // Adding 7 before the remainder keeps the result from going negative when the month starts on an
  // earlier weekday number than the week.
  const leadingDays = (firstOfMonth.getDay() - weekStartsOn + DAYS_OF_WEEK) % DAYS_OF_WEEK;
  const count = Math.ceil((leadingDays + getDaysInMonth(firstOfMonth)) / DAYS_OF_WEEK);
  return Array.from({ length: count }, (_, week) =>
    Array.from({ length: DAYS_OF_WEEK }, (_, day) => addDays(start, DAYS_OF_WEEK * week + day)),
  );
};

export const Month = ({ month, chosenDate, onChoose, range, styles }: MonthProps) => {
  const weeks = listWeeks(month, useFirstDayOfWeek());
  const isInMonth = (date: string) => date.slice(0, 7) === month.slice(0, 7);
  const isEnabled = (date: string) => isInMonth(date) && isInRange(date, range);
  // While another month is on view, its first enabled day takes the tab stop, so that the grid
  // stays reachable by Tab. If no day is enabled there is none, and keys do nothing.
  const tabStop = isInMonth(chosenDate) ? chosenDate : weeks.flat().find(isEnabled);
  const chosenDay = useRef<ComponentRef<typeof View>>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: leafing back to the chosen day mustn't move the focus
  useEffect(() => chosenDay.current?.focus(), [chosenDate]);

  const browserProps: object = {
    onKeyDown: (event: KeyboardEvent) => {
      const next = tabStop && getNextDay(tabStop, event.key);
      // Keys without a meaning here, such as Tab, keep what the browser does with them.
      if (!next) return;
      event.preventDefault();
      // A step beyond the limits is dropped, not cut to the limit; the page doesn't scroll either,
      // since the default is already prevented.
      if (isInRange(next, range)) onChoose(next);
    },
  };
  // The first week also supplies the weekday names, so the headings follow the same first day of
  // the week as the grid.
  return (
    <View {...browserProps}>
      <View aria-hidden style={styles.row}>
        {weeks[0]?.map((date) => (
          <View key={date} style={styles.cell}>
            <Text style={{ color: styles.text }} categoryAndroid="label-medium">
              {format(dateOnlyToDateObjectAtDeviceLocalMidnight(date), "EEEEEE", {
                locale: getDateLocale(),
              })}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.weeks}>
        {weeks.map((week) => (
          <View key={week[0]} style={styles.row}>
            {week.map((date) => (
              <View key={date} style={styles.cell}>
                {isInMonth(date) && (
                  <Day
                    ref={date === chosenDate ? chosenDay : undefined}
                    date={date}
                    isChosen={date === chosenDate}
                    isEnabled={isEnabled(date)}
                    isTabStop={date === tabStop}
                    onChoose={onChoose}
                    styles={styles}
                  />
                )}
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
};
