/*
 * Reports a screen through the provider on each focus, not just on mounting, so coming back to it
 * counts again.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useAnalyticsScreenContext } from "./AnalyticsScreenContext";
import { getDefaultTrackingData } from "./getDefaultTrackingData";
import { useMemoizedRecord } from "./useMemoizedRecord";

/** Names the calling screen for analytics whenever it gains the focus. */
export const useSetAnalyticsScreen = (name: string, data?: object) => {
  const { setScreenName } = useAnalyticsScreenContext();
  // Keeps the callback below stable while the fields are equal; a new one would run the focus
  // effect again.
  const screenData = useMemoizedRecord(data);

  useFocusEffect(
    useCallback(() => {
      // The defaults come last, so `data` can't replace the language or the application.
      setScreenName(name, { ...screenData, ...getDefaultTrackingData() });
    }, [name, screenData, setScreenName]),
  );
};
