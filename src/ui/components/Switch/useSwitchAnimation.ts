/*
 * Turns the on/off value into one progress number between 0 and 1 and derives the track and thumb
 * styles from it. The number starts at its target, so a switch that is on at first shows no
 * movement.
 */
import { useEffect } from "react";
import {
  Easing,
  interpolateColor,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { createSwitchLook } from "./createSwitchLook";

/** The thumb overshoots a little before it settles. */
const timing = { duration: 200, easing: Easing.elastic(0.9), reduceMotion: ReduceMotion.Never };

/**
 * Called inside animated styles, hence the worklet directive, which lets it run on the UI thread.
 */
const between = ([off, on]: [number, number], progress: number) => {
  "worklet";
  // Not clamped, so the overshoot shows: a margin from 6 to 23 at progress 1.1 gives 24.7.
  return off + (on - off) * progress;
};

export const useSwitchAnimation = (value: boolean) => {
  const look = useThemeAwareObject(createSwitchLook);
  const target = value ? 1 : 0;
  const progress = useSharedValue(target);

  useEffect(() => {
    progress.value = withTiming(target, timing);
  }, [target, progress]);

  // The same overshoot would make the Android border 2 - 2 * 1.1 = -0.2, so it is held at 0.
  const trackStyle = useAnimatedStyle(() => ({
    borderWidth: Math.max(0, between(look.borderWidth, progress.value)),
    backgroundColor: look.fadesTrack
      ? interpolateColor(progress.value, [0, 1], look.trackColor)
      : look.trackColor[target],
  }));
  const thumbStyle = useAnimatedStyle(() => {
    const size = between(look.thumbSize, progress.value);
    return {
      width: size,
      height: size,
      marginLeft: between(look.thumbMargin, progress.value),
      backgroundColor: interpolateColor(progress.value, [0, 1], look.thumbColor),
    };
  });

  return { look, trackStyle, thumbStyle };
};
