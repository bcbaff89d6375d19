/*
 * Changes the month on view by two arrows and by two pickers for month and year. It keeps no
 * state: the shown values are derived from `month`, and a change goes to the parent as the first
 * day of the new month. The arrows are disabled at the limits, while a picker's choice is moved
 * into the range, because a new year can make the current month fall outside it.
 */
import { Picker } from "@react-native-picker/picker";
import { addMonths } from "date-fns/addMonths";
import { format } from "date-fns/format";
import { View } from "react-native";
import {
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
} from "@/common/dates";
import { getDateLocale } from "@/i18n/getDateLocale";
import { Icon } from "../../Icon";
import type { CalendarStyles } from "./createCalendarStyles";
import { type DayRange, getMonth, listYears, moveIntoRange } from "./dayRange";

interface MonthChooserProps {
  /** The first day of the month shown. */
  month: string;
  onChange: (month: string) => void;
  range: DayRange;
  styles: CalendarStyles;
}

const keepsFocus = { keepsFocusWhenDisabled: true };

const nameMonth = (date: Date) => format(date, "LLLL", { locale: getDateLocale() });
const nameMonthOfYear = (date: Date) => format(date, "LLLL yyyy", { locale: getDateLocale() });

export const MonthChooser = ({ month, onChange, range, styles }: MonthChooserProps) => {
  const date = dateOnlyToDateObjectAtDeviceLocalMidnight(month);
  // Compares "yyyy-MM" only, so a month that the limits cut through is still offered: with a
  // minimum of "2024-03-15", March 2024 is offered and February isn't.
  const isOffered = (other: Date) => {
    const [first, last] = [range.minimumDate.slice(0, 7), range.maximumDate?.slice(0, 7)];
    const otherMonth = deviceLocalDateToDateOnly(other).slice(0, 7);
    return otherMonth >= first && (!last || otherMonth <= last);
  };
  // With a minimum of "2024-03-15" and January 2025 on view, choosing 2024 gives "2024-01-01",
  // which moves to "2024-03-15" and is reported as "2024-03-01".
  const choose = (year: number, monthIndex: number) =>
    onChange(
      getMonth(moveIntoRange(deviceLocalDateToDateOnly(new Date(year, monthIndex, 1)), range)),
    );

  // Since `month` is a first day, so is the day one month away, and it needs no `getMonth`.
  const renderStep = (months: -1 | 1) => {
    const other = addMonths(date, months);
    return (
      <Icon
        name={months < 0 ? "ChevronLeftV2" : "ChevronRightV2"}
        color={isOffered(other) ? styles.text : styles.faintText}
        accessibilityLabel={nameMonthOfYear(other)}
        disabled={!isOffered(other)}
        pressableProps={keepsFocus}
        onPress={() => onChange(deviceLocalDateToDateOnly(other))}
      />
    );
  };

  // The month items run from January on, so an item's index is also the month index that `choose`
  // expects.
  return (
    <View style={styles.months}>
      {renderStep(-1)}
      <View style={styles.monthAndYear}>
        <Picker
          aria-label={nameMonth(date)}
          selectedValue={date.getMonth()}
          onValueChange={(_value, index) => choose(date.getFullYear(), index)}
          style={styles.choice}
        >
          {Array.from({ length: 12 }, (_, index) => new Date(date.getFullYear(), index, 1)).map(
            (other) => (
              <Picker.Item
                key={other.getMonth()}
                label={nameMonth(other)}
                value={other.getMonth()}
                enabled={isOffered(other)}
              />
            ),
          )}
        </Picker>
        <Picker
          aria-label={String(date.getFullYear())}
          selectedValue={date.getFullYear()}
          onValueChange={(year) => choose(Number(year), date.getMonth())}
          style={styles.choice}
        >
          {listYears(range).map((year) => (
            <Picker.Item key={year} label={String(year)} value={year} />
          ))}
        </Picker>
      </View>
      {renderStep(1)}
    </View>
  );
};
