/*
 * Draws a switch from a track and a thumb inside a touchable area. It keeps no value of its own: a
 * press reports the opposite of the current one, and the thumb moves only when the caller passes
 * the new value back. Sizes and animated styles come from useSwitchAnimation.
 */
import { StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { getTouchSlop, Touchable, type TouchableProps } from "../Touchable";
import { useSwitchAnimation } from "./useSwitchAnimation";

export interface SwitchProps extends Omit<TouchableProps, "children" | "onPress" | "borderWidth"> {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
}

/**
 * Far more than half the track's height of about 32, so the ends become half circles at any thumb
 * size.
 */
const FULLY_ROUNDED = 100;

const styles = StyleSheet.create({
  touchArea: { borderRadius: FULLY_ROUNDED },
  track: { justifyContent: "center", borderRadius: FULLY_ROUNDED },
  disabledTrack: { opacity: 0.5 },
  thumb: { borderRadius: FULLY_ROUNDED, boxShadow: "0 2px 2.5px rgba(0, 0, 0, 0.2)" },
});

/**
 * The testID goes to the track, not to the touchable. The remaining props are spread before
 * disabled and onPress and cannot replace those two, but they can replace the role or the hit
 * slop.
 */
export const Switch = ({
  value = false,
  onValueChange,
  disabled,
  style,
  testID,
  ...touchableProps
}: SwitchProps) => {
  const { look, trackStyle, thumbStyle } = useSwitchAnimation(value);
  const { width, height, borderColor } = look;

  return (
    <Touchable
      accessibilityRole="switch"
      aria-checked={value}
      hitSlop={getTouchSlop(height, width)}
      {...touchableProps}
      disabled={disabled}
      onPress={() => onValueChange?.(!value)}
      style={(state) => [
        styles.touchArea,
        { width },
        typeof style === "function" ? style(state) : style,
      ]}
    >
      <Animated.View
        testID={testID}
        style={[
          styles.track,
          { width, height, borderColor },
          disabled && styles.disabledTrack,
          trackStyle,
        ]}
      >
        <Animated.View style={[styles.thumb, thumbStyle]} />
      </Animated.View>
    </Touchable>
  );
};
