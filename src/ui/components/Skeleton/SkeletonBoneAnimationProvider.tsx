import { useFocusEffect } from "@react-navigation/native";
import { type PropsWithChildren, useCallback, useMemo, useState } from "react";
import {
  Easing,
  ReduceMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { SkeletonBoneAnimationContext } from "./SkeletonBoneAnimationContext";

interface SkeletonBoneAnimationProviderProps {
  /** Milliseconds of one sweep, and of the wait before it; later changes have no effect. */
  duration?: number;
  delay?: number;
}

const START = -1;
const END = 1.5;
const reduceMotion = ReduceMotion.Never;

/** Moves the light over all bones below in step, as long as their screen is in view. */
export const SkeletonBoneAnimationProvider = ({
  duration = 800,
  delay = 0,
  children,
}: PropsWithChildren<SkeletonBoneAnimationProviderProps>) => {
  const [timing] = useState({ duration, delay });
  const progress = useSharedValue(0);

  useFocusEffect(
    useCallback(() => {
      const sweep = withTiming(END, {
        duration: timing.duration,
        easing: Easing.inOut(Easing.ease),
        reduceMotion,
      });
      progress.value = START;
      progress.value = withRepeat(
        withDelay(timing.delay, sweep, reduceMotion),
        -1,
        false,
        undefined,
        reduceMotion,
      );
      return () => {
        progress.value = START;
      };
    }, [timing, progress]),
  );

  const value = useMemo(() => ({ progress }), [progress]);
  return <SkeletonBoneAnimationContext value={value}>{children}</SkeletonBoneAnimationContext>;
};
