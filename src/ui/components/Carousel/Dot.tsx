/*
 * Draws one dot of a pagination as a button whose fill fades between two colours. `isActive` sets
 * the target, an effect moves the shared value there, and the animated style turns that value into
 * a colour.
 */
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import Animated, {
  interpolateColor,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { isBrowser } from "@/services/platform/platform";
import { getAccessibilityLabelAndHint, useIsReducedMotionEnabled } from "../accessibility";
import { Touchable } from "../Touchable";
import type { PaginationLook } from "./PaginationLook";

interface DotProps {
  look: PaginationLook;
  index: number;
  total: number;
  isActive: boolean;
  onPress: () => void;
}

/**
 * Reanimated's own check for reduced motion is off, because the effect below makes that decision
 * and then sets the value without a fade.
 */
const fade = { duration: 300, reduceMotion: ReduceMotion.Never };

export const Dot = ({ look, index, total, isActive, onPress }: DotProps) => {
  const { t } = useTranslation();
  const { dot, colors, slop } = look;
  const isReducedMotionEnabled = useIsReducedMotionEnabled();
  // Starts at its target, so a dot that is active from the beginning doesn't fade in.
  const activity = useSharedValue(isActive ? 1 : 0);

  useEffect(() => {
    const target = isActive ? 1 : 0;
    activity.value = isReducedMotionEnabled ? target : withTiming(target, fade);
  }, [isActive, isReducedMotionEnabled, activity]);

  // 0 gives the first of the look's colours, 1 the second, and values between them a blend.
  const fill = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(activity.value, [0, 1], colors),
  }));

  return (
    <Touchable
      {...getAccessibilityLabelAndHint("pagination", { index: index + 1, total }, t)}
      {...(isBrowser && { "aria-current": isActive })}
      accessibilityRole="button"
      hitSlop={{ top: slop, bottom: slop, left: slop, right: slop }}
      onPress={onPress}
    >
      <Animated.View style={[dot, fill]} />
    </Touchable>
  );
};
