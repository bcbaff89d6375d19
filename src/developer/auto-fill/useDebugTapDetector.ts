import { useCallback, useRef } from "react";
import { isEnvStaging } from "@/config/environments";

const LONGEST_SERIES = 2000;
const REST_AFTER_TRIGGER = 3000;

/** A tap handler that runs an action after quick taps in a row, and nothing at all in live builds. */
export const useDebugTapDetector = (action: () => unknown, requiredTaps = 5) => {
  const taps = useRef<number[]>([]);
  const lastTrigger = useRef(0);

  return useCallback(() => {
    if (!isEnvStaging()) return;
    const now = Date.now();
    if (now - lastTrigger.current < REST_AFTER_TRIGGER) {
      taps.current = [];
      return;
    }
    taps.current = [...taps.current, now].filter((tap) => now - tap < LONGEST_SERIES);
    if (taps.current.length < requiredTaps) return;
    taps.current = [];
    lastTrigger.current = now;
    void action();
  }, [action, requiredTaps]);
};
