/*
 * Draws one row of the calendar out of the lists that cover the whole month. Each cell's place in
 * the month is reckoned from the week's index, and the flags found there go to CalendarDay. Around
 * each day lies a View that hears its keys and, for the day the keyboard has led to, passes the
 * focus on to the button inside.
 */
import { type KeyboardEvent, memo } from "react";
import { View } from "react-native";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { CalendarDay } from "./CalendarDay";
import { createCalendarStyles } from "./createCalendarStyles";
import type { FocusTarget } from "./createFocusTarget";

/** One entry for each cell of the month, week after week. */
export interface AllDayData {
  /**
   * Null stands for a cell before the month's first day or after its last. The other lists hold
   * their flags at the same places.
   */
  allItemDates: (string | null)[];
  allHasFlightFlags: boolean[];
  allWithinFlags: boolean[];
  allSelectedFlags: boolean[];
  allDisabledFlags: boolean[];
}

export interface DayHandlers {
  onDateSelect: (date: string) => void;
  onDateKeyDown: (date: string, event: KeyboardEvent) => void;
}

interface CalendarWeekProps extends DayHandlers {
  week: (string | null)[];
  weekIndex: number;
  allDayData: AllDayData;
  showSkeleton: boolean;
  /** The one day of the month at which the Tab key stops. */
  tabStop?: string;
  focusTarget?: FocusTarget;
}

/**
 * The lists belong to the whole month, so a new allDayData draws all of its weeks again, even
 * those whose own days are unchanged.
 */
export const CalendarWeek = memo(
  ({
    week,
    weekIndex,
    allDayData,
    showSkeleton,
    tabStop,
    focusTarget,
    onDateSelect,
    onDateKeyDown,
  }: CalendarWeekProps) => {
    const styles = useThemeAwareObject(createCalendarStyles);

    return (
      <View style={styles.weekContainer}>
        {week.map((_, position) => {
          // Position 3 of week 2 is cell 2 * 7 + 3 = 17. This holds because all weeks have the
          // same length, empty cells included.
          const cell = weekIndex * week.length + position;
          const date = allDayData.allItemDates[cell] ?? null;
          // A chosen day is drawn as one with a flight even if the answer lacks it: once the way
          // there is set, the answer lists the days of the way back.
          const selected = allDayData.allSelectedFlags[cell] ?? false;
          // Keys pressed on the button bubble up to this View. Empty cells get no handler, as they
          // have no day to start from.
          const browserProps: object = date
            ? { onKeyDown: (event: KeyboardEvent) => onDateKeyDown(date, event) }
            : {};
          return (
            <View
              key={cell}
              {...browserProps}
              ref={date && date === focusTarget?.date ? focusTarget.focusInside : undefined}
              style={styles.dayContainer}
            >
              <CalendarDay
                date={date}
                selected={selected}
                within={allDayData.allWithinFlags[cell] ?? false}
                disabled={allDayData.allDisabledFlags[cell] ?? true}
                hasFlight={selected || (allDayData.allHasFlightFlags[cell] ?? false)}
                showSkeleton={showSkeleton}
                isTabStop={date !== null && date === tabStop}
                onPress={onDateSelect}
              />
            </View>
          );
        })}
      </View>
    );
  },
);
CalendarWeek.displayName = "CalendarWeek";
