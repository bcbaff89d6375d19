import { format } from "date-fns/format";
import { type ComponentRef, useEffect, useRef } from "react";
import type { View } from "react-native";
import {
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
} from "@/common/dates";
import { getDateLocale } from "@/i18n/getDateLocale";
import { Text } from "../../Text";
import { Touchable } from "../../Touchable";
import type { CalendarStyles } from "./createCalendarStyles";

interface DayProps {
  date: string;
  isChosen: boolean;
  isEnabled: boolean;
  /** The one day of the month at which the Tab key stops. */
  isTabStop: boolean;
  takesFocus: boolean;
  onChoose: (date: string) => void;
  styles: CalendarStyles;
}

export const Day = ({
  date,
  isChosen,
  isEnabled,
  isTabStop,
  takesFocus,
  onChoose,
  styles,
}: DayProps) => {
  const button = useRef<ComponentRef<typeof View>>(null);
  const isToday = date === deviceLocalDateToDateOnly(new Date());

  useEffect(() => {
    if (takesFocus) button.current?.focus();
  }, [takesFocus]);

  const browserProps: object = { "aria-pressed": isChosen, "aria-current": isToday && "date" };
  const colors = { enabled: styles.text, disabled: styles.faintText };
  return (
    <Touchable
      {...browserProps}
      ref={button}
      accessibilityRole="button"
      accessibilityLabel={format(dateOnlyToDateObjectAtDeviceLocalMidnight(date), "PPPP", {
        locale: getDateLocale(),
      })}
      disabled={!isEnabled}
      tabIndex={isTabStop ? 0 : -1}
      onPress={() => onChoose(date)}
      style={[styles.day, isToday && styles.today, isChosen && styles.chosenDay]}
    >
      <Text
        style={{
          color: isChosen ? styles.chosenText : colors[isEnabled ? "enabled" : "disabled"],
        }}
      >
        {Number(date.slice(8))}
      </Text>
    </Touchable>
  );
};
