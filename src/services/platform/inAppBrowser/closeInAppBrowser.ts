import { dismissBrowser } from "expo-web-browser";

/** Android closes it by itself when a link brings the app to the front. */
export const closeInAppBrowser = async (): Promise<void> => {
  await dismissBrowser();
};
