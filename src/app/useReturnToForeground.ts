import { focusManager } from "@tanstack/react-query";
import { useEffect } from "react";
import { getAppState, subscribeToAppState } from "@/services/platform/appState";
import { readScreenReaderState } from "./readScreenReaderState";

/** What the app brings up to date when the passenger comes back to it. */
export const useReturnToForeground = () => {
  useEffect(() => {
    let previous = getAppState();
    return subscribeToAppState((current) => {
      const isBack = previous !== "active" && current === "active";
      previous = current;
      if (!isBack) return;
      void readScreenReaderState();
      focusManager.setFocused(true);
    });
  }, []);
};
