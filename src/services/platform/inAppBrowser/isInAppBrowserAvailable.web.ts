import type * as phone from "./isInAppBrowserAvailable";

/** A browser can't lay another one over the page: callers go their way without. */
export const isInAppBrowserAvailable: typeof phone.isInAppBrowserAvailable = async () => false;
