/*
 * Shows web pages in a browser laid over the app. Callers can ask beforehand whether that works,
 * since on Android it depends on the installed browsers.
 */
import {
  dismissBrowser,
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  type WebBrowserOpenOptions,
  type WebBrowserPresentationStyle,
} from "expo-web-browser";
import { isIOS } from "./platform";

export interface InAppBrowserOptions extends Omit<WebBrowserOpenOptions, "presentationStyle"> {
  /**
   * Takes the enum's values as plain text, so callers needn't import the enum; openInAppBrowser
   * casts them back.
   */
  presentationStyle?: `${WebBrowserPresentationStyle}`;
}

export const isInAppBrowserAvailable = async (): Promise<boolean> => {
  if (isIOS) return true;
  const { browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  return browserPackages.length > 0;
};

export const openInAppBrowser = async (
  address: string,
  options?: InAppBrowserOptions,
): Promise<void> => {
  await openBrowserAsync(address, options as WebBrowserOpenOptions);
};

/** Android closes it by itself when a link brings the app to the front. */
export const closeInAppBrowser = async (): Promise<void> => {
  await dismissBrowser();
};
