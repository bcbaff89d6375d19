/*
 * Tells whether a page can be shown inside the app; outside iOS, some installed browser has to
 * support Custom Tabs.
 */
import { getCustomTabsSupportingBrowsersAsync } from "expo-web-browser";
import { isIOS } from "../platform";

export const isInAppBrowserAvailable = async (): Promise<boolean> => {
  if (isIOS) return true;
  const { browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  return browserPackages.length > 0;
};
