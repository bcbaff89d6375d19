import { createContext, useContext } from "react";
import type { ScreenEvent } from "./logScreenEvent";

export interface AnalyticsScreenContextValue {
  /** The screen that events are reported for, until another one sets its name. */
  screenName?: string;
  setScreenName: (name: string, params: object) => void;
  log: (event: ScreenEvent) => void;
}

export const AnalyticsScreenContext = createContext<AnalyticsScreenContextValue | undefined>(
  undefined,
);

export const useAnalyticsScreenContext = () => {
  const value = useContext(AnalyticsScreenContext);
  if (!value) {
    throw new Error("useAnalyticsScreenContext must be used within an AnalyticsScreenProvider");
  }
  return value;
};
