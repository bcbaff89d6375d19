import { useCallback, useLayoutEffect, useRef } from "react";

/** As long as a finger may still press for the step before, whose button stood in the same place. */
const STILLNESS_IN_MILLISECONDS = 700;

/** Tells whether what the key stands for has been on the screen long enough to be pressed on purpose. */
export const useStillness = (key: string | undefined) => {
  const changedAt = useRef(Number.NEGATIVE_INFINITY);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the time counts from each new key.
  useLayoutEffect(() => {
    changedAt.current = performance.now();
  }, [key]);

  return useCallback(() => performance.now() - changedAt.current >= STILLNESS_IN_MILLISECONDS, []);
};
