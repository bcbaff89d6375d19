/*
 * Animates a row's vertical scale to 0 and then reports it. Only the drawing shrinks; the row's
 * room in the layout remains until the caller removes it.
 */
import { useEffect, useRef } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { getEasedTiming } from "../getEasedTiming";

const timing = getEasedTiming(100);

/** Shrinks a row to nothing; the next drawing after that shows it at full height again. */
export const useCollapse = (onCollapsed: () => void) => {
  const scale = useSharedValue(1);
  const isCollapsing = useRef(false);

  useEffect(() => {
    // Runs after each drawing; without the check, one during the collapse would break off the
    // animation.
    if (!isCollapsing.current) scale.value = 1;
  });

  const end = (isFinished: boolean) => {
    isCollapsing.current = false;
    if (isFinished) onCollapsed();
  };

  const collapse = () => {
    // A second press during the collapse mustn't delete twice.
    if (isCollapsing.current) return;
    isCollapsing.current = true;
    scale.value = withTiming(0, timing, (isFinished) => {
      "worklet";
      // The callback runs on the UI thread, but `end` uses a ref and a callback of the React side.
      // An interrupted animation only unlocks the row.
      scheduleOnRN(end, Boolean(isFinished));
    });
  };

  const style = useAnimatedStyle(() => ({ transform: [{ scaleY: scale.value }] }));
  return { collapse, style };
};
