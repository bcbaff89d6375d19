import { createRandomUuid } from "./randomness";
import { getSettingsStore, getStoredText } from "./settings";

/** The marketing kit, which sends messages about booked flights. Its token isn't the inbox's. */
export interface PushKit {
  isPushEnabled(): Promise<boolean>;
  enablePush(): Promise<void>;
  getSystemToken(): Promise<string | undefined>;
  /** By which the kit's own back office knows this installation. */
  getDeviceId(): Promise<string>;
}

export const SETTINGS = "marketingPush";
const ENABLED = "enabled";

/** What stands in for the kit on every platform: it remembers its switch and its id. */
export const installation: Omit<PushKit, "getSystemToken"> = {
  isPushEnabled: async () => getSettingsStore(SETTINGS).getBoolean(ENABLED) ?? false,
  enablePush: async () => getSettingsStore(SETTINGS).set(ENABLED, true),
  getDeviceId: async () => getStoredText(SETTINGS, "deviceId", createRandomUuid),
};
