/*
 * Keeps the name of the current screen and shares it with everything below, together with the
 * functions that set it and that log an event under it. Both send data only while the store allows
 * tracking. A screen has to set its name before anything on it logs.
 */
import { type PropsWithChildren, useCallback, useMemo, useState } from "react";
import { logScreenView } from "@/services/platform/analytics";
import { logError } from "@/services/platform/logging";
import { useAppSelector } from "@/state/hooks";
import { AnalyticsScreenContext, type AnalyticsScreenContextValue } from "./AnalyticsScreenContext";
import { logScreenEvent } from "./logScreenEvent";

export const AnalyticsScreenProvider = ({ children }: PropsWithChildren) => {
  const [screenName, storeScreenName] = useState<string>();
  const allowTracking = useAppSelector(({ system }) => system.allowTracking);

  const setScreenName = useCallback<AnalyticsScreenContextValue["setScreenName"]>(
    (name, params) => {
      storeScreenName(name);
      // The name is stored even without consent. Consent changes this function's identity, which
      // makes effects that depend on it run again and report the screen then.
      if (name && allowTracking) void logScreenView(name, params);
    },
    [allowTracking],
  );

  const log = useCallback<AnalyticsScreenContextValue["log"]>(
    (event) => {
      // A missing name is an error whatever the consent, so it is checked first.
      if (!screenName) {
        logError({
          functionName: "useAnalyticsScreenContext",
          error:
            "useAnalyticsScreenContext must be used within a AnalyticsScreenContext.Provider and have a screenName value",
        });
      } else if (allowTracking) {
        logScreenEvent({ ...event, screen: screenName });
      }
    },
    [screenName, allowTracking],
  );

  const value = useMemo(
    () => ({ screenName, setScreenName, log }),
    [screenName, setScreenName, log],
  );
  return <AnalyticsScreenContext value={value}>{children}</AnalyticsScreenContext>;
};
