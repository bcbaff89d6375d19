/*
 * Holds the in-app browser options that depend on neither the theme nor the address.
 */
import type { InAppBrowserOptions } from "@/services/platform/inAppBrowser";

export const defaultInAppBrowserProps: InAppBrowserOptions = {
  dismissButtonStyle: "cancel",
  readerMode: false,
  presentationStyle: "fullScreen",
  showTitle: true,
  enableBarCollapsing: true,
  enableDefaultShareMenuItem: true,
  showInRecents: true,
};
