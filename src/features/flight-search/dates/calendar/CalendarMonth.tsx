/*
 * Draws one month as a heading above its weeks. The weeks are laid end to end into one list of
 * cells, and for each cell it is worked out whether the day has a flight, is chosen, lies within
 * the range or is disabled. Every week gets these same lists and finds its own cells by position.
 * The flags also decide the one day at which the Tab key stops.
 */
import { memo, useMemo } from "react";
import { View } from "react-native";
import { CALENDAR_MONTH_FORMAT, CALENDAR_MONTH_TEST_ID_FORMAT } from "@/common/dateFormats";
import { getFormattedDateOnly } from "@/common/dates";
import { getDateLocale } from "@/i18n/getDateLocale";
import { Text } from "@/ui/components/Text";
import { useMemoizedRecord } from "@/ui/components/tracking";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { type DateRange, isSelectableDate, isSelectedDate, isWithinDateRange } from "../dateRange";
import { type AllDayData, CalendarWeek, type DayHandlers } from "./CalendarWeek";
import { createCalendarStyles } from "./createCalendarStyles";
import type { FocusTarget } from "./createFocusTarget";

interface CalendarMonthProps extends DayHandlers {
  monthMatrix: (string | null)[][];
  /** The month's first day. */
  monthKey: string;
  /**
   * Compared with the days as text, so it has their form, "yyyy-MM-dd".
   */
  today: string;
  /**
   * Should keep its identity while the answer stays the same, for the flags of all cells are
   * worked out anew when it changes.
   */
  dayHasFlight: (date: string | null) => boolean;
  rangeSelectable: boolean;
  selectedDateRange: DateRange;
  showSkeleton: boolean;
  /**
   * Given only to the month that holds its day, so a key press leaves the props of the other
   * months alone.
   */
  focusTarget?: FocusTarget;
}

/** The day that the keyboard has led to, else the chosen one, else the first that can be chosen. */
const findTabStop = (
  { allItemDates, allDisabledFlags, allSelectedFlags }: AllDayData,
  focusedDate: string | undefined,
) => {
  // The order of the cells is kept, so the first entry is the earliest day that can be chosen.
  // Empty cells count as disabled and never get in. While the skeleton shows, all cells are
  // disabled and the month has no tab stop.
  const enabledDates = allItemDates.filter((_, cell) => !allDisabledFlags[cell]);
  // A chosen day is the stop only if it is enabled too: with the 10th and 15th chosen it is the
  // 10th, but the 15th once the 10th has passed.
  const selectedDates = allItemDates.filter((_, cell) => allSelectedFlags[cell]);
  return (
    enabledDates.find((date) => date === focusedDate) ??
    enabledDates.find((date) => selectedDates.includes(date)) ??
    enabledDates[0] ??
    undefined
  );
};

/**
 * Drawn again when a prop changes its identity, so handlers and range must be stable. The locale
 * is read while drawing and is no prop: a new language shows only because the list is given a new
 * key.
 */
export const CalendarMonth = memo(
  ({
    monthMatrix,
    monthKey,
    today,
    dayHasFlight,
    rangeSelectable,
    selectedDateRange,
    showSkeleton,
    focusTarget,
    ...handlers
  }: CalendarMonthProps) => {
    const styles = useThemeAwareObject(createCalendarStyles);
    const newestDayData = useMemo<AllDayData>(() => {
      // Week 2, column 3 becomes entry 17. CalendarWeek counts the same way, so none of these
      // lists may be filtered or sorted.
      const allItemDates = monthMatrix.flat();
      const allHasFlightFlags = allItemDates.map(dayHasFlight);
      return {
        allItemDates,
        allHasFlightFlags,
        allWithinFlags: allItemDates.map((date) => isWithinDateRange(date, selectedDateRange)),
        allSelectedFlags: allItemDates.map((date) => isSelectedDate(date, selectedDateRange)),
        allDisabledFlags: allItemDates.map(
          (date, cell) =>
            showSkeleton ||
            !isSelectableDate({
              date,
              today,
              hasFlight: allHasFlightFlags[cell] ?? false,
              rangeSelectable,
              selectedDateRange,
            }),
        ),
      };
    }, [monthMatrix, today, dayHasFlight, rangeSelectable, selectedDateRange, showSkeleton]);
    // A tap changes every month's range, but few months' days.
    const allDayData = useMemoizedRecord(newestDayData);
    const tabStop = findTabStop(allDayData, focusTarget?.date);
    const testID = `calendar_month_${getFormattedDateOnly(monthKey, CALENDAR_MONTH_TEST_ID_FORMAT)}`;

    return (
      <View style={styles.monthContainer} testID={testID}>
        <View style={styles.monthTitle}>
          <Text
            role="heading"
            categoryIOS={TextCategoryIOS.BodyBold}
            categoryAndroid={TextCategoryAndroid.LabelLarge}
            testID={`${testID}_header`}
          >
            {getFormattedDateOnly(monthKey, CALENDAR_MONTH_FORMAT, getDateLocale())}
          </Text>
        </View>
        {monthMatrix.map((week, weekIndex) => (
          <CalendarWeek
            // biome-ignore lint/suspicious/noArrayIndexKey: a month's weeks keep their places
            key={weekIndex}
            {...handlers}
            week={week}
            weekIndex={weekIndex}
            allDayData={allDayData}
            showSkeleton={showSkeleton}
            tabStop={tabStop}
            focusTarget={focusTarget}
          />
        ))}
      </View>
    );
  },
);
CalendarMonth.displayName = "CalendarMonth";
