import { useEffect } from "react";

import { useNewestRef } from "./useNewestRef";

/** Calls the newest callback in a steady rhythm; no calls while the delay is null. */
export function useInterval(callback: () => void, delay: number | null): void {
  const newestCallback = useNewestRef(callback);

  useEffect(() => {
    if (delay === null) {
      return;
    }
    const timer = setInterval(() => newestCallback.current(), delay);
    return () => clearInterval(timer);
  }, [delay, newestCallback]);
}
