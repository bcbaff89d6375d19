import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  interpolateColor,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { isBrowser } from "@/services/platform/platform";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { getAccessibilityLabelAndHint, useIsReducedMotionEnabled } from "../accessibility";
import { Touchable } from "../Touchable";

interface DotProps {
  index: number;
  total: number;
  isActive: boolean;
  onPress: () => void;
}

const BORDER_WIDTH = 1;
const slop = { top: 10, bottom: 10, left: 10, right: 10 };
const fade = { duration: 300, reduceMotion: ReduceMotion.Never };

const createStyles = ({ colors: { border, content }, spacing }: StyleContext) => ({
  ...StyleSheet.create({
    dot: {
      width: spacing.radiusM,
      height: spacing.radiusM,
      borderRadius: spacing.radiusS,
      borderWidth: BORDER_WIDTH,
      borderColor: border.primary,
    },
  }),
  colors: [content.inversePrimary, content.primary],
});

export const Dot = ({ index, total, isActive, onPress }: DotProps) => {
  const { dot, colors } = useThemeAwareObject(createStyles);
  const isReducedMotionEnabled = useIsReducedMotionEnabled();
  const activity = useSharedValue(isActive ? 1 : 0);

  useEffect(() => {
    const target = isActive ? 1 : 0;
    activity.value = isReducedMotionEnabled ? target : withTiming(target, fade);
  }, [isActive, isReducedMotionEnabled, activity]);

  const fill = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(activity.value, [0, 1], colors),
  }));

  return (
    <Touchable
      {...getAccessibilityLabelAndHint("pagination", { index: index + 1, total })}
      {...(isBrowser && { "aria-current": isActive })}
      accessibilityRole="button"
      hitSlop={slop}
      onPress={onPress}
    >
      <Animated.View style={[dot, fill]} />
    </Touchable>
  );
};
