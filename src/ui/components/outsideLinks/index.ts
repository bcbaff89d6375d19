export { openExternalLink } from "./openExternalLink";
export { openLink } from "./openLink";
export { useOpenInAppBrowser } from "./useOpenInAppBrowser";
