/*
 * Completes the shared installation for the browser, where the system token comes from the
 * settings and createRandomKey, not from the device.
 */
import { installation, type PushKit, SETTINGS } from "./marketingInstallation";
import { createRandomKey } from "./randomness";
import { getStoredText } from "./settings";

export const marketingPush: PushKit = {
  ...installation,
  getSystemToken: async () => getStoredText(SETTINGS, "systemToken", createRandomKey),
};
