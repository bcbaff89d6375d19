import { useFocusEffect } from "@react-navigation/native";
import { type PropsWithChildren, useCallback, useMemo, useState } from "react";
import {
  ReduceMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { getEasedTiming } from "../getEasedTiming";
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
      const sweep = withTiming(END, getEasedTiming(timing.duration));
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
