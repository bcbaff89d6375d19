/*
 * Moves the app to another server environment: it resets personal data, sets the environment, then
 * clears the encrypted storage and the keychain.
 */
import type { ServerEnvironment } from "@/config/environments";
import { resetKeychain } from "@/services/backend/guest-account/credentials";
import { logError } from "@/services/platform/logging";
import { encryptedStorage } from "@/services/platform/storage";
import { store } from "@/state/store";
import { systemSlice } from "@/state/system/systemSlice";
import { resetPersonalData } from "../resetStores";

/** Nothing of one environment is known in another: neither bookings nor the guest's account. */
export const switchEnvironment = async (environment: ServerEnvironment): Promise<void> => {
  resetPersonalData();
  store.dispatch(systemSlice.actions.setEnv(environment));
  await encryptedStorage.clear();
  try {
    // Caught on its own, so a keychain error is logged and the switch still counts as done.
    await resetKeychain();
  } catch (error) {
    logError({ functionName: "resetKeychain", error });
  }
};
