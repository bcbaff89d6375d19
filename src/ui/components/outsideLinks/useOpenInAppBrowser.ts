import { isInAppBrowserAvailable, openInAppBrowser } from "@/services/platform/inAppBrowser";
import { logError } from "@/services/platform/logging";
import { useTheme } from "@/ui/design-system/theme";
import { createDefaultInAppBrowserColors } from "./createDefaultInAppBrowserColors";
import { defaultInAppBrowserProps } from "./defaultInAppBrowserProps";

/** Gives the function that opens a page above the app, and answers whether there was a browser to do so. */
export const useOpenInAppBrowser = () => {
  const { theme } = useTheme();

  return async (address: string): Promise<boolean> => {
    try {
      if (!(await isInAppBrowserAvailable())) return false;
      await openInAppBrowser(address, {
        ...defaultInAppBrowserProps,
        ...createDefaultInAppBrowserColors(theme),
      });
      return true;
    } catch (error) {
      logError({ functionName: "openInAppBrowser", error });
      return false;
    }
  };
};
