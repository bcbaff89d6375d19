import { useEffect } from "react";

/** What the passenger sees first shares processor and network with nothing that can wait. */
const TIME_FOR_FIRST_SCREEN = 2_000;

/** Runs the same function once for every time that it is needed, a moment later. */
export const useAfterFirstScreen = (run: () => unknown, isNeeded = true) => {
  useEffect(() => {
    if (!isNeeded) return;
    const start = setTimeout(run, TIME_FOR_FIRST_SCREEN);
    return () => clearTimeout(start);
  }, [isNeeded, run]);
};
