import { isAvailableAsync, requestReview } from "expo-store-review";
import { showDialog } from "./dialog";
import { logDebugInfo, logError, unknownToString } from "./logging";

/** The store's review prompt inside the app. Browsers have none. */
export const storeReview = {
  isAvailable: (): Promise<boolean> => isAvailableAsync(),
  /** Resolves with whether the store took the request; whether it shows anything stays its secret. */
  request: async (): Promise<boolean> => {
    await requestReview();
    return true;
  },
};

/** Lets developers try the review prompt, as often as they like. */
export const triggerReview = async (): Promise<void> => {
  try {
    if (await storeReview.isAvailable()) {
      const isShown = await storeReview.request();
      showDialog({ title: "Review shown", message: isShown ? "yes" : "no" });
    } else {
      void logDebugInfo("triggerReview", "not available");
      showDialog({ title: "Review not available" });
    }
  } catch (error) {
    logError({ functionName: "triggerReview", error });
    showDialog({ title: "Review error", message: unknownToString(error) });
  }
};
