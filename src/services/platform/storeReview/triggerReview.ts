/*
 * Asks whether the store's prompt is available before requesting it, and shows each outcome in a
 * dialog. An error from either step is logged and shown instead of reaching the caller.
 */
import { showDialog } from "../dialog";
import { logDebugInfo, logError, unknownToString } from "../logging";
import { storeReview } from "./storeReview";

/** Lets developers try the review prompt, as often as they like. */
export const triggerReview = async (): Promise<void> => {
  try {
    if (await storeReview.isAvailable()) {
      const isShown = await storeReview.request();
      showDialog({ title: "Review shown", message: isShown ? "yes" : "no" });
    } else {
      // Not awaited, so the dialog doesn't wait for the log.
      void logDebugInfo("triggerReview", "not available");
      showDialog({ title: "Review not available" });
    }
  } catch (error) {
    logError({ functionName: "triggerReview", error });
    showDialog({ title: "Review error", message: unknownToString(error) });
  }
};
