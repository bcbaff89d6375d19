import { useEffect, useRef } from "react";

import { isAndroid } from "../platform";
import { getAppState, subscribeToAppState } from "./appState";
import { subscribeToWindowFocus } from "./subscribeToWindowFocus";

/**
 * Calls back whenever the app returns to the foreground; on Android also when its window regains
 * the focus. The callback of the first render stays the one that is called.
 */
export function useAppIsActive(callback: () => void): void {
  const firstCallback = useRef(callback);

  useEffect(() => {
    const onActive = firstCallback.current;
    let lastState = getAppState();
    const unsubscribeFromState = subscribeToAppState((state) => {
      const hasReturned = lastState !== "active" && state === "active";
      lastState = state;
      if (hasReturned) {
        onActive();
      }
    });
    const unsubscribeFromFocus = isAndroid ? subscribeToWindowFocus(() => onActive()) : undefined;

    return () => {
      unsubscribeFromState();
      unsubscribeFromFocus?.();
    };
  }, []);
}
