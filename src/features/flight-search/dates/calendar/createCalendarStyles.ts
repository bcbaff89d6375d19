/*
 * Holds the calendar's styles and the two heights that CalendarPicker adds up to place the months.
 * Title and weeks must fill exactly these heights, and monthContainer may add no space above or
 * below.
 */
import { StyleSheet } from "react-native";
import type { StyleContext } from "@/ui/design-system/theme";

/** Each month's height is known before it is drawn, so these hold whatever the texts need. */
export const MONTH_TITLE_HEIGHT = 56;
/**
 * Includes the padding of dayContainer, 1 above and 1 below, which leaves 42 for the day itself.
 */
export const WEEK_HEIGHT = 44;

/**
 * calendarGrid and monthContainer share their side padding, which keeps the weekday names above
 * their columns.
 */
export const createCalendarStyles = ({ colors: { background }, spacing }: StyleContext) =>
  StyleSheet.create({
    calendarGrid: { flexDirection: "row", paddingHorizontal: spacing.gapL },
    weekDays: { paddingVertical: spacing.gapS },
    flex: { flex: 1 },
    monthContainer: { paddingHorizontal: spacing.gapL },
    monthTitle: {
      height: MONTH_TITLE_HEIGHT,
      paddingTop: spacing.gapXl,
      paddingBottom: spacing.gapM,
      justifyContent: "center",
    },
    weekContainer: { flexDirection: "row", height: WEEK_HEIGHT },
    dayContainer: { flex: 1, paddingVertical: 1 },
    day: { flex: 1, alignItems: "center", justifyContent: "center" },
    selectedDay: {
      backgroundColor: background.inversePrimary,
      borderRadius: spacing.radiusXs,
    },
    disabledDay: { cursor: "auto" },
    dayWithin: { backgroundColor: background.tertiary },
    availability: { width: 12, height: 12 },
  });
