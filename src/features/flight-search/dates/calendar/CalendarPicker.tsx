/*
 * Joins the scrolling list of months to the flight search in the store. The chosen days come from
 * the store, become a DateRange and go down to the months. A tap comes back through onDateSelect,
 * handleDatePress makes the next range of it, and the dispatch stores that, which draws the
 * calendar again. Heights are reckoned beforehand, so the list can jump to months it hasn't drawn.
 * It scrolls by itself once, to the first month with a flight, and after that follows the
 * keyboard.
 */
import { type ComponentRef, useCallback, useEffect, useMemo, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { FlatList } from "react-native";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { useToday } from "@/services/platform/appState";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { useIsReducedMotionEnabled } from "@/ui/components/accessibility";
import { SkeletonBoneAnimationProvider } from "@/ui/components/Skeleton";
import { selectFlightSearchCalendar } from "../../selectors/selectors";
import { flightSearchSlice } from "../../state/flightSearchSlice";
import { type DateRange, handleDatePress } from "../dateRange";
import type { DepartureDatesByMonth } from "../departureDates";
import { CalendarMonth } from "./CalendarMonth";
import { MONTH_TITLE_HEIGHT, WEEK_HEIGHT } from "./createCalendarStyles";
import type { MonthOfWeeks } from "./listMonths";
import { useDayKeys } from "./useDayKeys";

interface CalendarPickerProps {
  months: MonthOfWeeks[];
  /** Nothing while there is no answer: no day can be chosen then. */
  departureDates?: DepartureDatesByMonth;
  showSkeleton: boolean;
}

/**
 * A month of five weeks is 56 + 44 * 5 = 276 high. The styles must give the same height, or
 * scrolling misses the month.
 */
const weeksToHeight = (weeks: number) => MONTH_TITLE_HEIGHT + WEEK_HEIGHT * weeks;

/**
 * Months of five, four and five weeks are 276, 232 and 276 high and begin at 0, 276 and 508.
 */
const layOut = (months: MonthOfWeeks[]) => {
  let offset = 0;
  return months.map(({ weeks }, index) => {
    const length = weeksToHeight(weeks.length);
    offset += length;
    // The sum already includes this month, so its own length is taken off again to get its top.
    return { index, length, offset: offset - length };
  });
};

/** Writes every tap to the search at once, so what the calendar shows is always what will be searched. */
export const CalendarPicker = ({ months, departureDates, showSkeleton }: CalendarPickerProps) => {
  const { i18n } = useTranslation();
  const dispatch = useAppDispatch();
  const isReducedMotion = useIsReducedMotionEnabled();
  const { outboundDate, inboundDate, rangeSelectable } = useAppSelector(selectFlightSearchCalendar);
  const list = useRef<ComponentRef<typeof FlatList<MonthOfWeeks>>>(null);
  // State and not a ref, because the effect that scrolls has to run again once months are on the
  // screen.
  const [isShown, setIsShown] = useState(false);
  // Stays true for good, so a later answer, such as the one for the way back, doesn't move the
  // list away from the user.
  const isFirstScrollDecided = useRef(false);

  const today = useToday();
  const layouts = useMemo(() => layOut(months), [months]);
  // For a one-way journey an inbound date in the store is left out, so it is neither marked nor
  // counted as the end of a range.
  const selectedDateRange = useMemo<DateRange>(
    () => ({ startDate: outboundDate, endDate: rangeSelectable ? inboundDate : null }),
    [outboundDate, inboundDate, rangeSelectable],
  );
  // Without an answer the set is empty, and so no day has a flight.
  const departureDays = useMemo(
    () => new Set(Object.values(departureDates ?? {}).flat()),
    [departureDates],
  );
  const dayHasFlight = useCallback(
    (date: string | null) => date !== null && departureDays.has(date),
    [departureDays],
  );

  // A month that isn't in the list gives -1 and is passed over, as scrollToIndex fails outside the
  // list.
  const scrollToMonth = (monthKey: string, animated: boolean) => {
    const index = months.findIndex((month) => month.monthKey === monthKey);
    if (index >= 0) list.current?.scrollToIndex({ index, animated });
  };

  // The list refuses another one later.
  const markAsShown = useCallback(() => setIsShown(true), []);

  // A tap reads the range from this ref at the moment it happens. Were the range a dependency of
  // onDateSelect, each tap would give all months a new handler.
  const newestRange = useNewestRef({ selectedDateRange, rangeSelectable });
  const onDateSelect = useCallback(
    (date: string) => {
      const { selectedDateRange: previousDates, rangeSelectable } = newestRange.current;
      const { startDate, endDate } = handleDatePress({ previousDates, date, rangeSelectable });
      dispatch(
        flightSearchSlice.actions.updateSelectedData({
          outboundDate: startDate,
          inboundDate: endDate,
        }),
      );
    },
    [dispatch, newestRange],
  );
  const { focusTarget, onDateKeyDown } = useDayKeys({
    departureDays,
    rangeSelectable,
    selectedDateRange,
    scrollToMonth: (monthKey) => scrollToMonth(monthKey, false),
  });

  useEffect(() => {
    // The answer and the first drawn months can come in either order; the scroll waits for both.
    if (isFirstScrollDecided.current || !isShown || !departureDates) return;
    isFirstScrollDecided.current = true;
    // Both sides use the first day of a month as key, and the answer has keys only for months with
    // a departure. A result of 0 is already in view and -1 means no month fits, so neither
    // scrolls.
    const index = months.findIndex(({ monthKey }) => monthKey in departureDates);
    if (index > 0) list.current?.scrollToIndex({ index, animated: !isReducedMotion });
  }, [isShown, departureDates, months, isReducedMotion]);

  // The focus target goes to the month whose first seven characters match: "2031-03-15" belongs to
  // "2031-03-01".
  return (
    <SkeletonBoneAnimationProvider>
      <FlatList
        // The months are drawn anew only for what they are given, and the language isn't part of it.
        key={i18n.language}
        ref={list}
        data={months}
        keyExtractor={({ monthKey }) => monthKey}
        getItemLayout={(_, index) => layouts[index] ?? { index, length: 0, offset: 0 }}
        initialNumToRender={1}
        // One screen above and one below; with none of them the list stays empty once it is scrolled.
        windowSize={3}
        onViewableItemsChanged={markAsShown}
        renderItem={({ item: { monthKey, weeks } }) => (
          <CalendarMonth
            monthMatrix={weeks}
            monthKey={monthKey}
            today={today}
            dayHasFlight={dayHasFlight}
            rangeSelectable={rangeSelectable}
            selectedDateRange={selectedDateRange}
            showSkeleton={showSkeleton}
            focusTarget={
              focusTarget?.date.startsWith(monthKey.slice(0, 7)) ? focusTarget : undefined
            }
            onDateSelect={onDateSelect}
            onDateKeyDown={onDateKeyDown}
          />
        )}
      />
    </SkeletonBoneAnimationProvider>
  );
};
