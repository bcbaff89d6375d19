/*
 * Adds to the shared installation a system token for browsers, kept under the same settings name
 * as the rest.
 */
import { createRandomKey } from "../randomness";
import { getStoredText } from "../settings";
import { installation, SETTINGS } from "./installation";
import type { PushKit } from "./PushKit";

export const marketingPush: PushKit = {
  ...installation,
  getSystemToken: async () => getStoredText(SETTINGS, "systemToken", createRandomKey),
};
