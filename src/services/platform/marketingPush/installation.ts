import { createRandomUuid } from "../randomness";
import { getSettingsStore, getStoredText } from "../settings";
import type { PushKit } from "./PushKit";

export const SETTINGS = "marketingPush";
const ENABLED = "enabled";

/** What stands in for the kit on every platform: it remembers its switch and its id. */
export const installation: Omit<PushKit, "getSystemToken"> = {
  isPushEnabled: async () => getSettingsStore(SETTINGS).getBoolean(ENABLED) ?? false,
  enablePush: async () => getSettingsStore(SETTINGS).set(ENABLED, true),
  getDeviceId: async () => getStoredText(SETTINGS, "deviceId", createRandomUuid),
};
