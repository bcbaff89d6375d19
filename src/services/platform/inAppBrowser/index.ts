export { closeInAppBrowser } from "./closeInAppBrowser";
export type { InAppBrowserOptions } from "./InAppBrowserOptions";
export { isInAppBrowserAvailable } from "./isInAppBrowserAvailable";
export { openInAppBrowser } from "./openInAppBrowser";
