/*
 * Draws one day of the month page as a round toggle button. It holds no state: whether it is
 * chosen, enabled or the tab stop is decided by the parent, and a press hands its own date back
 * through `onChoose`. Only whether it is today is worked out here.
 */
import { format } from "date-fns/format";
import type { ComponentRef, Ref } from "react";
import type { View } from "react-native";
import {
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
} from "@/common/dates";
import { getDateLocale } from "@/i18n/getDateLocale";
import { getRovingTabIndex } from "../../getRovingTabIndex";
import { Text } from "../../Text";
import { Touchable } from "../../Touchable";
import type { CalendarStyles } from "./createCalendarStyles";

interface DayProps {
  ref?: Ref<ComponentRef<typeof View>>;
  date: string;
  isChosen: boolean;
  isEnabled: boolean;
  /** The one day of the month at which the Tab key stops. */
  isTabStop: boolean;
  onChoose: (date: string) => void;
  styles: CalendarStyles;
}

export const Day = ({ ref, date, isChosen, isEnabled, isTabStop, onChoose, styles }: DayProps) => {
  // Both sides are "yyyy-MM-dd" texts in the device's time zone, so plain equality compares
  // calendar days. It is worked out at each drawing.
  const isToday = date === deviceLocalDateToDateOnly(new Date());

  // `aria-current` is "date" for today and false for the other days.
  const browserProps: object = { "aria-pressed": isChosen, "aria-current": isToday && "date" };
  const colors = { enabled: styles.text, disabled: styles.faintText };
  // The chosen look wins over the disabled one, as its text has to stand out from the filled
  // circle. The number shown drops the leading zero: "2024-03-07" gives "07", then 7.
  return (
    <Touchable
      {...browserProps}
      ref={ref}
      accessibilityRole="button"
      accessibilityLabel={format(dateOnlyToDateObjectAtDeviceLocalMidnight(date), "PPPP", {
        locale: getDateLocale(),
      })}
      disabled={!isEnabled}
      tabIndex={getRovingTabIndex(isTabStop)}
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
