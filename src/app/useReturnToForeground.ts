import { focusManager } from "@tanstack/react-query";
import { useEffect } from "react";
import { refreshData } from "@/features/bookings";
import { followSystemLanguage } from "@/i18n/followSystemLanguage";
import { type AppStateName, getAppState, subscribeToAppState } from "@/services/platform/appState";
import { store } from "@/state/store";
import { readScreenReaderState } from "./readScreenReaderState";
import { runStep } from "./runStep";

/** Outlives the screens, which Android builds anew after a change of language, perhaps once it is active. */
let lastState: AppStateName = "active";

const noticeReturn = (state: AppStateName) => {
  const isBack = lastState !== "active" && state === "active";
  lastState = state;
  if (!isBack) return;
  void runStep("followSystemLanguage", followSystemLanguage);
  // What fails is recorded where it happens; a refresh that already runs refuses this one.
  store.dispatch(refreshData()).catch(() => {});
  void readScreenReaderState();
  focusManager.onFocus();
};

/** What the app brings up to date when the passenger comes back to it. */
export const useReturnToForeground = () => {
  useEffect(() => {
    if (getAppState() === "active") noticeReturn("active");
    return subscribeToAppState(noticeReturn);
  }, []);
};
