export { createDefaultInAppBrowserColors } from "./createDefaultInAppBrowserColors";
export { defaultInAppBrowserProps } from "./defaultInAppBrowserProps";
export { openExternalLink } from "./openExternalLink";
export { openLink } from "./openLink";
export { useOpenInAppBrowser } from "./useOpenInAppBrowser";
