import { useCallback, useEffect, useRef, useState } from "react";
import { AppState } from "react-native";
import { deviceLocalDateToDateOnly } from "@/common/dates";
import { useInterval } from "@/common/hooks/useInterval";
import { isAndroid } from "./platform";
import { subscribeToWindowFocus } from "./windowFocus";

export type AppStateName = "active" | "inactive" | "background";

/** The system also knows states of the first moments; the app is being opened then. */
const toName = (state: string | null | undefined): AppStateName =>
  state === "inactive" || state === "background" ? state : "active";

export const getAppState = (): AppStateName => toName(AppState.currentState);

export const subscribeToAppState = (onChange: (state: AppStateName) => void): (() => void) => {
  const subscription = AppState.addEventListener("change", (state) => onChange(toName(state)));
  return () => subscription.remove();
};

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

const MINUTE = 60_000;

/** What a reading of the clock gives, which changes while the app is open and while it rests. */
export const useClock = <Reading extends string | number>(read: () => Reading): Reading => {
  const [reading, setReading] = useState(read);
  const update = useCallback(() => setReading(read()), [read]);
  useInterval(update, MINUTE);
  useAppIsActive(update);
  return reading;
};

const getToday = () => deviceLocalDateToDateOnly(new Date());

/** The device's day ("yyyy-MM-dd"). */
export const useToday = (): string => useClock(getToday);
