/*
 * Opens an address over the app; the cast only changes the type, as the style's text is already
 * the enum's value.
 */
import { openBrowserAsync, type WebBrowserOpenOptions } from "expo-web-browser";
import type { InAppBrowserOptions } from "./InAppBrowserOptions";

export const openInAppBrowser = async (
  address: string,
  options?: InAppBrowserOptions,
): Promise<void> => {
  await openBrowserAsync(address, options as WebBrowserOpenOptions);
};
