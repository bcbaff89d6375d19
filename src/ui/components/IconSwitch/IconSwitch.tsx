/*
 * Draws an on/off switch whose knob slides and changes its colour and icon. `useDelayedSwitch`
 * makes `isOn` out of the outer `value` and the presses, and the drawing follows `isOn`, so the
 * switch moves at once while `onChange` hears of it after the slide. Slide and wait take their
 * length from the same `timing` and have to stay equal. The parent owns the value: if it keeps the
 * old one, the knob slides back.
 */
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { getEasedTiming } from "../getEasedTiming";
import { Icon } from "../Icon";
import { getTouchSlop, Touchable } from "../Touchable";
import { useDelayedSwitch } from "./useDelayedSwitch";

interface IconSwitchProps {
  value: boolean;
  /** Without it the switch is only the mark of a larger pressable, which then gets the press. */
  onChange?: (value: boolean) => void;
  disabled?: boolean;
  hideIcons?: boolean;
  testID?: string;
}

const WIDTH = 50;
const HEIGHT = 25;
const KNOB_SIZE = 18;
/**
 * The room inside the pill less the knob: 50 - 2 × 1 border - 2 × 4 padding = 40, and 40 - 18 =
 * 22. A new width, padding, border or knob size needs a new travel.
 */
const KNOB_TRAVEL = 22;
/** From the padding to the middle; laid out, half a point would be rounded. */
const KNOB_TOP = 0.5;

const timing = getEasedTiming(200);

const createStyles = ({ colors: { background, border, content } }: StyleContext) => ({
  ...StyleSheet.create({
    pill: {
      width: WIDTH,
      height: HEIGHT,
      paddingVertical: 2,
      paddingHorizontal: 4,
      borderWidth: 1,
      borderRadius: HEIGHT / 2,
      borderColor: border.primary,
    },
    pillOn: { borderColor: border.positiveStrong },
    disabled: { opacity: 0.5 },
    untouchable: { pointerEvents: "none" },
    knob: {
      width: KNOB_SIZE,
      height: KNOB_SIZE,
      alignItems: "center",
      justifyContent: "center",
      borderRadius: KNOB_SIZE / 2,
      backgroundColor: background.inversePrimary,
    },
    knobOn: { backgroundColor: content.positive },
  }),
  iconColor: content.inversePrimary,
});

export const IconSwitch = ({ value, onChange, disabled, hideIcons, testID }: IconSwitchProps) => {
  const styles = useThemeAwareObject(createStyles);
  const { isOn, press } = useDelayedSwitch(value, onChange, timing.duration);
  // An untouchable switch is disabled and also gets no pointer events, so that the press reaches
  // the pressable around it. It is dimmed only for `disabled`, not for a missing `onChange`.
  const isTouchable = Boolean(onChange) && !disabled;
  const knobPosition = useAnimatedStyle(() => ({
    transform: [
      { translateY: KNOB_TOP },
      { translateX: withTiming(isOn ? KNOB_TRAVEL : 0, timing) },
    ],
  }));

  return (
    <Touchable
      accessibilityRole="switch"
      aria-checked={isOn}
      disabled={!isTouchable}
      onPress={press}
      hitSlop={getTouchSlop(HEIGHT, WIDTH)}
      borderWidth={1}
      testID={testID}
      style={[
        styles.pill,
        isOn && styles.pillOn,
        disabled && styles.disabled,
        !isTouchable && styles.untouchable,
      ]}
    >
      <Animated.View style={[styles.knob, isOn && styles.knobOn, knobPosition]}>
        {!hideIcons && (
          <Icon name={isOn ? "Tick2" : "Close"} size={isOn ? 12 : 9} color={styles.iconColor} />
        )}
      </Animated.View>
    </Touchable>
  );
};
