/*
 * Draws one cell of the calendar: a pressable day with its number and, below it, a plane if there
 * is a flight or a skeleton while the days load. A cell without a date becomes an empty view with
 * the same base style, so it still takes its place in the grid. The parent decides every state,
 * and the cell only reports its date when pressed.
 */
import { memo } from "react";
import { View } from "react-native";
import { CALENDAR_DAY_FORMAT, CALENDAR_DAY_TEST_ID_FORMAT } from "@/common/dateFormats";
import { getFormattedDateOnly } from "@/common/dates";
import { getDateLocale } from "@/i18n/getDateLocale";
import { getRovingTabIndex } from "@/ui/components/getRovingTabIndex";
import { Icon } from "@/ui/components/Icon";
import { SkeletonBone } from "@/ui/components/Skeleton";
import { Text } from "@/ui/components/Text";
import { Touchable } from "@/ui/components/Touchable";
import { usePressOnce } from "@/ui/components/usePressOnce";
import { tID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { createCalendarStyles } from "./createCalendarStyles";

interface CalendarDayProps {
  date: string | null;
  selected: boolean;
  /**
   * Changes only the style. The accessibility label and state don't mention it.
   */
  within: boolean;
  disabled: boolean;
  /**
   * Independent of disabled: a disabled day with a flight still shows its plane, in a fainter
   * colour.
   */
  hasFlight: boolean;
  /**
   * Takes the place of the plane, whatever hasFlight says.
   */
  showSkeleton: boolean;
  /** Whether the Tab key stops here. */
  isTabStop: boolean;
  onPress: (date: string) => void;
}

const ICON_SIZE = 12;

const getIconColors = ({ colors: { content } }: StyleContext) => content;

/**
 * Selected wins over disabled, so a chosen day keeps its inverted text even when it can't be
 * pressed.
 */
const getStatus = (selected: boolean, disabled: boolean) => {
  if (selected) return "inverted";
  return disabled ? "ghost" : "regular";
};

/**
 * memo compares the props by identity, so it saves renders only while the parent passes the same
 * onPress function.
 */
export const CalendarDay = memo(
  ({
    date,
    selected,
    within,
    disabled,
    hasFlight,
    showSkeleton,
    isTabStop,
    onPress,
  }: CalendarDayProps) => {
    const styles = useThemeAwareObject(createCalendarStyles);
    const content = useThemeAwareObject(getIconColors);
    // The second tap of a double tap would choose a way back on the same day.
    const press = usePressOnce(onPress);
    // Has to stay below the hooks, which React needs to run in the same order whether there is a
    // date or not.
    if (!date) return <View style={styles.day} testID={tID("calendar_date_")} />;

    const identifier = `calendar_date_${getFormattedDateOnly(date, CALENDAR_DAY_TEST_ID_FORMAT)}`;
    // Used only for an enabled day. For the icon, unlike for the text, disabled wins over
    // selected.
    const selectedIconColor = selected ? content.inversePrimary : content.primary;
    // Screen readers take the state of a toggle button in browsers from aria-pressed. The wide
    // type lets the spread pass the type check even if Touchable doesn't declare that property.
    const browserProps: object = { "aria-pressed": selected };

    return (
      <Touchable
        {...browserProps}
        keepsFocusWhenDisabled
        accessibilityRole="button"
        accessibilityLabel={getFormattedDateOnly(date, "PPPP", getDateLocale())}
        accessibilityState={{ selected }}
        disabled={disabled}
        tabIndex={getRovingTabIndex(isTabStop)}
        onPress={() => press?.(date)}
        style={[
          styles.day,
          disabled && styles.disabledDay,
          within && styles.dayWithin,
          selected && styles.selectedDay,
        ]}
        testID={tID(selected ? `${identifier}_selected` : identifier)}
      >
        <Text center status={getStatus(selected, disabled)}>
          {getFormattedDateOnly(date, CALENDAR_DAY_FORMAT)}
        </Text>
        <View style={styles.availability}>
          {showSkeleton ? (
            <SkeletonBone
              type="small"
              style={styles.availability}
              testID={tID(`${identifier}_availability_icon_skeleton_bone`)}
            />
          ) : (
            hasFlight && (
              <Icon
                name="PlaneFilled"
                size={ICON_SIZE}
                color={disabled ? content.tertiary : selectedIconColor}
                testID={tID(`${identifier}_availability_icon`)}
              />
            )
          )}
        </View>
      </Touchable>
    );
  },
);
// The memoised arrow function has no name of its own, so this gives React's tools one to show.
CalendarDay.displayName = "CalendarDay";
