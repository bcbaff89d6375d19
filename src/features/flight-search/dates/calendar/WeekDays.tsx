/*
 * Draws the row of weekday names above the calendar. It formats seven successive days, beginning
 * with the first day of the current week, so the names come from the date locale and their order
 * from the first day of the week.
 */
import { format } from "date-fns/format";
import { startOfWeek } from "date-fns/startOfWeek";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { CALENDAR_WEEK_DAY_FORMAT } from "@/common/dateFormats";
import {
  addDays,
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
} from "@/common/dates";
import { getDateLocale } from "@/i18n/getDateLocale";
import { useFirstDayOfWeek } from "@/i18n/useFirstDayOfWeek";
import { Text } from "@/ui/components/Text";
import { tID } from "@/ui/design-system/testIdentifiers";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryIOS } from "@/ui/design-system/typography";
import { createCalendarStyles } from "./createCalendarStyles";

const DAYS_OF_WEEK = 7;

/** The names above the calendar's columns; each day says its own to a screen reader. */
export const WeekDays = () => {
  // Called for its effect alone: it draws the names again when the language changes, which
  // getDateLocale, a plain call, can't bring about.
  useTranslation();
  const styles = useThemeAwareObject(createCalendarStyles);
  // The names stand above the right columns only if listMonths was given the same first day.
  const weekStartsOn = useFirstDayOfWeek();
  // Which week this is doesn't matter, only the weekday it begins on: with 1 the row runs from
  // Monday to Sunday.
  const firstDay = deviceLocalDateToDateOnly(startOfWeek(new Date(), { weekStartsOn }));

  return (
    <View
      aria-hidden
      style={[styles.calendarGrid, styles.weekDays]}
      testID={tID("calendar_week_days")}
    >
      {Array.from({ length: DAYS_OF_WEEK }, (_, index) => addDays(firstDay, index)).map((day) => (
        <View key={day} style={styles.flex}>
          <Text center categoryIOS={TextCategoryIOS.Caption1Uppercase} status="secondary">
            {format(dateOnlyToDateObjectAtDeviceLocalMidnight(day), CALENDAR_WEEK_DAY_FORMAT, {
              locale: getDateLocale(),
            })}
          </Text>
        </View>
      ))}
    </View>
  );
};
