/*
 * Keeps the analytics debug flag in the system's settings, mirrors it in state for display and
 * switches event collection along with it.
 */
import { useState } from "react";
import { isTruthy } from "@/common/truthiness";
import { applicationSettings } from "@/services/platform/applicationSettings";
import { setEventCollectionEnabled } from "@/services/platform/records";

const KEY = "analyticsDebug";

const readStored = () => isTruthy(applicationSettings.get(KEY));

export const useAnalyticsDebug = () => {
  // The reader is passed uncalled, so it runs for the first render and not again.
  const [isAnalyticsDebug, setIsAnalyticsDebug] = useState(readStored);

  const setAnalyticsDebugValue = async (value: boolean) => {
    // The setting and the state change before collection does; if that rejects, both keep the new
    // value.
    applicationSettings.set(KEY, value);
    setIsAnalyticsDebug(value);
    await setEventCollectionEnabled(value);
  };

  return {
    isAnalyticsDebug,
    setAnalyticsDebugValue,
    /** The system's settings may have changed it meanwhile. */
    toggleAnalyticsDebug: () => setAnalyticsDebugValue(!readStored()),
  };
};
