import { useEffect } from "react";

/**
 * Calls back after growing delays (1, 1, 2, 3, 5 … times the base), each counted from the end of
 * the call before, until the maximum running time is over. A change of any argument, the callback
 * included, starts anew: pass a memoised one.
 */
export function useFibonacciInterval(
  callback: () => unknown,
  baseDelay: number | null,
  maximumRunningTime: number | null,
): void {
  useEffect(() => {
    if (baseDelay === null || maximumRunningTime === null) {
      return;
    }
    const startedAt = Date.now();
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isStopped = false;

    const planNextCall = (delay: number, delayAfter: number) => {
      if (isStopped || Date.now() - startedAt > maximumRunningTime) {
        return;
      }
      timer = setTimeout(async () => {
        try {
          await callback();
        } finally {
          planNextCall(delayAfter, delay + delayAfter);
        }
      }, delay);
    };
    planNextCall(baseDelay, baseDelay);

    return () => {
      isStopped = true;
      clearTimeout(timer);
    };
  }, [callback, baseDelay, maximumRunningTime]);
}
