import { useEffect } from "react";
import { connectScreens } from "@/services/platform/backButton";
import { countBackSteps } from "./countBackSteps";
import { navigationRef } from "./navigationRef";

/** The browser's back button then goes the way of the phone's. */
export const useBrowserBackButton = () => {
  useEffect(() => {
    const update = connectScreens({
      countSteps: () => countBackSteps(navigationRef.getRootState()),
      goBack: () => {
        if (navigationRef.canGoBack()) navigationRef.goBack();
      },
    });
    return navigationRef.addListener("state", update);
  }, []);
};
