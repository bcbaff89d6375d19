/*
 * Animates the search box between the full width and one with room for the cancel button, and
 * fades the button along with it. The button has to be laid out and measured first: until then its
 * width counts as 0 and the box stays full.
 */
import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useAppWindow } from "@/services/platform/appWindow";
import { getEasedTiming } from "../getEasedTiming";

const SCREEN_MARGINS = 32;

const widthTiming = getEasedTiming(300);
const opacityTiming = getEasedTiming(200);

/** The search box takes the screen's width and leaves room for its cancel button while narrowed. */
export const useSearchBoxAnimation = () => {
  // A window 390 wide gives 358; with a button of 70, the narrowed box gets 288.
  const fullWidth = useAppWindow().width - SCREEN_MARGINS;
  const [cancelButtonWidth, setCancelButtonWidth] = useState(0);
  // Runs from 0, full width, to 1, narrowed.
  const narrowing = useSharedValue(0);
  const opacity = useSharedValue(0);

  const boxStyle = useAnimatedStyle(() => ({
    width: fullWidth - narrowing.value * cancelButtonWidth,
  }));
  const cancelButtonStyle = useAnimatedStyle(() => ({ opacity: opacity.value }));

  const animateTo = (value: 0 | 1) => {
    narrowing.value = withTiming(value, widthTiming);
    opacity.value = withTiming(value, opacityTiming);
  };

  return {
    boxStyle,
    cancelButtonStyle,
    narrow: () => animateTo(1),
    widen: () => animateTo(0),
    measureCancelButton: ({ nativeEvent }: LayoutChangeEvent) =>
      setCancelButtonWidth(nativeEvent.layout.width),
  };
};
