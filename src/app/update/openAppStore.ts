/*
 * Opens the app's store page. On iOS the store app's own link is used if the device can open it,
 * else the web link; elsewhere there is one link. A falsy result of opening is logged.
 */
import {
  URL_ANDROID_STORE_LINK,
  URL_IOS_STORE_DIRECT,
  URL_IOS_STORE_LINK,
} from "@/common/constants";
import { canOpenAddress, openAddress } from "@/services/platform/links";
import { logError, logger } from "@/services/platform/logging";
import { isIOS } from "@/services/platform/platform";

const canOpenStoreApp = async () => {
  try {
    // Without await here, a rejection would pass by the catch and no web link would be tried.
    return await canOpenAddress(URL_IOS_STORE_DIRECT);
  } catch (error) {
    const message = `openAppStore could not check whether '${URL_IOS_STORE_DIRECT}' is openable`;
    logger.warn(message, error);
    return false;
  }
};

const openStorePage = async () => {
  if (!isIOS) return openAddress(URL_ANDROID_STORE_LINK);
  return openAddress((await canOpenStoreApp()) ? URL_IOS_STORE_DIRECT : URL_IOS_STORE_LINK);
};

/** Shows the app's page in the store. */
export const openAppStore = async (): Promise<void> => {
  if (await openStorePage()) return;
  const additionalInfo = "Failed to open app-/play-store link";
  logError({ functionName: "openAppStore", additionalInfo });
};
