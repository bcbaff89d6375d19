/*
 * Lets a day be picked from a month page and reports it only on OK. Two states drive the drawing:
 * the chosen day, and the month shown, kept as that month's first day. Leafing in `MonthChooser`
 * changes the month alone, so OK still returns the chosen day even while another month is on view.
 * Picking a day in `Month` sets both.
 */
import { format } from "date-fns/format";
import { useState } from "react";
import { View } from "react-native";
import {
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
} from "@/common/dates";
import { getDateLocale } from "@/i18n/getDateLocale";
import { useTheme } from "@/ui/design-system/theme";
import { Text } from "../../Text";
import type { DateDialogProps } from "../DateDialogProps";
import { DialogButtons } from "../DialogButtons";
import { darkStyles, lightStyles } from "./createCalendarStyles";
import { getMonth, moveIntoRange } from "./dayRange";
import { Month } from "./Month";
import { MonthChooser } from "./MonthChooser";

export const Calendar = ({
  initialDate = deviceLocalDateToDateOnly(new Date()),
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}: DateDialogProps) => {
  const styles = useTheme().isDark ? darkStyles : lightStyles;
  const range = { minimumDate, maximumDate };
  // A day outside the limits starts at the nearer limit, so OK can't return a first day that the
  // range forbids.
  const [chosenDate, setChosenDate] = useState(() => moveIntoRange(initialDate, range));
  const [month, setMonth] = useState(() => getMonth(chosenDate));

  // The month has to follow the day: an arrow key may lead from 31 January to 1 February, which is
  // on another page.
  const choose = (date: string) => {
    setChosenDate(date);
    setMonth(getMonth(date));
  };

  return (
    <View style={styles.card}>
      <Text role="heading" categoryAndroid="title-large" style={{ color: styles.text }}>
        {format(dateOnlyToDateObjectAtDeviceLocalMidnight(chosenDate), "EEE, PP", {
          locale: getDateLocale(),
        })}
      </Text>
      <MonthChooser month={month} onChange={setMonth} range={range} styles={styles} />
      <Month
        month={month}
        chosenDate={chosenDate}
        onChoose={choose}
        range={range}
        styles={styles}
      />
      <DialogButtons
        tintColor={styles.text}
        onConfirm={() => onConfirm(chosenDate)}
        onCancel={onCancel}
      />
    </View>
  );
};
