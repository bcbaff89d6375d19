import { useEffect } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

export const BANNER_HEIGHT = 56;

const SLIDING_TIME = 500;
const RESTING_TIME = 5_000;
const timing = { duration: SLIDING_TIME };

/**
 * Slides in for each new banner and out again. Timers keep the time, since phones set to less motion
 * skip the animations together with their pauses.
 */
export const useBannerAnimation = (banner: object | undefined, onEnd: () => void) => {
  const progress = useSharedValue(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: nothing but a new banner starts it anew
  useEffect(() => {
    if (!banner) return;
    progress.value = withTiming(1, timing);
    const leave = setTimeout(() => {
      progress.value = withTiming(0, timing);
    }, SLIDING_TIME + RESTING_TIME);
    const end = setTimeout(onEnd, 2 * SLIDING_TIME + RESTING_TIME);
    return () => {
      clearTimeout(leave);
      clearTimeout(end);
    };
  }, [banner]);

  return useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: (progress.value - 1) * BANNER_HEIGHT }],
  }));
};
