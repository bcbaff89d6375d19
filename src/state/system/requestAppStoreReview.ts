/*
 * Decides whether the store's prompt may be shown, shows it and then remembers that in the system
 * slice. Every early return leaves reviewDone as it was, so a later call can try again.
 */
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { logDebugInfo, logError } from "@/services/platform/logging";
import { storeReview } from "@/services/platform/storeReview";
import type { AppDispatch, RootState } from "../RootState";
import { systemSlice } from "./systemSlice";

const functionName = "requestAppStoreReview";

/** Asks for a review in the store after a success, once per installation. Never rejects. */
export const requestAppStoreReview =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    // Any text enables it, also "false".
    if (getState().system.reviewDone || !getConfigValue(ConfigValues.REVIEW_ENABLED)) {
      void logDebugInfo(functionName, "review already done or not enabled");
      return;
    }
    try {
      // This return also skips the dispatch below, so the installation keeps its one chance.
      if (!(await storeReview.isAvailable())) {
        void logDebugInfo(functionName, "not available");
        return;
      }
      void logDebugInfo(functionName, await storeReview.request());
    } catch (error) {
      logError({ functionName, error });
    }
    // Stands after the catch, so a failed request counts as done too.
    dispatch(systemSlice.actions.setReviewDone(true));
  };
