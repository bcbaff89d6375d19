/*
 * Draws the outline that marks the chosen segment and moves it sideways. The offset is segment
 * width times index, held in a shared value that the effect writes and the animated style reads,
 * so a slide needs no render per frame. Since that value starts at the target, the outline first
 * appears in place.
 */
import { useEffect, useRef } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { useIsReducedMotionEnabled } from "../accessibility";
import { getEasedTiming } from "../getEasedTiming";

interface HighlightProps {
  segmentWidth: number;
  selectedIndex: number;
}

const INSET = 1;
const slide = getEasedTiming(300);

const createStyles = ({ colors: { border }, spacing }: StyleContext) =>
  StyleSheet.create({
    outline: {
      position: "absolute",
      top: INSET,
      left: INSET,
      bottom: INSET,
      borderWidth: spacing.gapXxs,
      borderColor: border.primary,
      borderRadius: 60,
      pointerEvents: "none",
    },
  });

/** Slides to the chosen segment, but jumps there when the segments change their width. */
export const Highlight = ({ segmentWidth, selectedIndex }: HighlightProps) => {
  const styles = useThemeAwareObject(createStyles);
  const isReducedMotionEnabled = useIsReducedMotionEnabled();
  const target = segmentWidth * selectedIndex;
  const offset = useSharedValue(target);
  // Updated in each run of the effect, so one width change causes one jump and the next choice
  // slides again.
  const lastWidth = useRef(segmentWidth);

  useEffect(() => {
    const jumps = isReducedMotionEnabled || lastWidth.current !== segmentWidth;
    lastWidth.current = segmentWidth;
    // At index 0 a new width leaves the target at 0; the effect still runs, because segmentWidth
    // is a dependency, and records the width.
    offset.value = jumps ? target : withTiming(target, slide);
  }, [target, segmentWidth, isReducedMotionEnabled, offset]);

  const position = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));

  return <Animated.View style={[styles.outline, { width: segmentWidth - 2 * INSET }, position]} />;
};
