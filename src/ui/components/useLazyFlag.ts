/*
 * Shows a flag with a lag, so that short changes don't become visible. A change that needs no wait
 * is taken over while rendering; any other waits for a timer, which is dropped if the flag returns
 * in time. Both ways set the flag together with the time of its change, from which the next
 * minimum time counts.
 */
import { useEffect, useState } from "react";

/** All in milliseconds. */
interface LazyFlagOptions {
  minimumOnTime?: number;
  minimumOffTime?: number;
  activationDelay?: number;
  deactivationDelay?: number;
}

/**
 * `flag` is the value to change to, so turning on is held back by the minimum off time. With
 * `minimumOnTime` 500, `deactivationDelay` 300 and 100 ms since the last change, turning off waits
 * max(400, 300) = 400 ms.
 */
const getWait = (flag: boolean, options: LazyFlagOptions, lastChange: number) => {
  const minimumTime = flag ? options.minimumOffTime : options.minimumOnTime;
  const delay = flag ? options.activationDelay : options.deactivationDelay;
  const remainingTime = minimumTime ? minimumTime - (Date.now() - lastChange) : 0;
  return Math.max(remainingTime, delay ?? 0, 0);
};

/** Follows a flag that changes fast, such as a loading state, without flickering. */
export const useLazyFlag = (flag: boolean, options: LazyFlagOptions = {}, initial = flag) => {
  const [shown, setShown] = useState(() => ({ flag: initial, lastChange: Date.now() }));
  const { minimumOnTime, minimumOffTime, activationDelay, deactivationDelay } = options;

  // Setting state while rendering makes React render again at once; by then both flags are equal,
  // which ends the loop.
  const isDue = flag !== shown.flag && getWait(flag, options, shown.lastChange) === 0;
  if (isDue) setShown({ flag, lastChange: Date.now() });

  // The clean-up cancels the pending change when the flag flips back. The options are listed one
  // by one because callers may pass a new object in every render, which would restart the delay
  // each time.
  useEffect(() => {
    if (flag === shown.flag) return;
    const times = { minimumOnTime, minimumOffTime, activationDelay, deactivationDelay };
    const timer = setTimeout(
      () => setShown({ flag, lastChange: Date.now() }),
      getWait(flag, times, shown.lastChange),
    );
    return () => clearTimeout(timer);
  }, [flag, shown, minimumOnTime, minimumOffTime, activationDelay, deactivationDelay]);

  return isDue ? flag : shown.flag;
};
