import { isAvailableAsync, requestReview } from "expo-store-review";

/** The store's review prompt inside the app. Browsers have none. */
export const storeReview = {
  isAvailable: (): Promise<boolean> => isAvailableAsync(),
  /** Resolves with whether the store took the request; whether it shows anything stays its secret. */
  request: async (): Promise<boolean> => {
    await requestReview();
    return true;
  },
};
