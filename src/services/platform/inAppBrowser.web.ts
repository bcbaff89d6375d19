import type * as phone from "./inAppBrowser";
import { openAddress } from "./links";

/** A browser can't lay another one over the page: callers go their way without. */
export const isInAppBrowserAvailable: typeof phone.isInAppBrowserAvailable = async () => false;

export const openInAppBrowser: typeof phone.openInAppBrowser = async (address) => {
  await openAddress(address);
};

/** What was opened is a tab of its own, which belongs to the user. */
export const closeInAppBrowser: typeof phone.closeInAppBrowser = async () => {};
