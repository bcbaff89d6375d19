import { focusManager } from "@tanstack/react-query";
import { useEffect } from "react";
import { refreshData } from "@/features/bookings";
import { getAppState, subscribeToAppState } from "@/services/platform/appState";
import { store } from "@/state/store";
import { readScreenReaderState } from "./readScreenReaderState";

/** What the app brings up to date when the passenger comes back to it. */
export const useReturnToForeground = () => {
  useEffect(() => {
    let previous = getAppState();
    return subscribeToAppState((current) => {
      const isBack = previous !== "active" && current === "active";
      previous = current;
      if (!isBack) return;
      // What fails is recorded where it happens; a refresh that already runs refuses this one.
      store.dispatch(refreshData()).catch(() => {});
      void readScreenReaderState();
      focusManager.onFocus();
    });
  }, []);
};
