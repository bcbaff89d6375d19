/*
 * Opens a page in the in-app browser with fixed options plus colours from the current theme. The
 * result is a boolean and not an exception, so a caller can choose another way when it is false.
 */
import {
  type InAppBrowserOptions,
  isInAppBrowserAvailable,
  openInAppBrowser,
} from "@/services/platform/inAppBrowser";
import { logError } from "@/services/platform/logging";
import { type Theme, useTheme } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";

const createDefaultInAppBrowserColors = ({ colors: { content } }: Theme): InAppBrowserOptions => ({
  toolbarColor: Primitives.color.neutral.grey1,
  controlsColor: content.primary,
  secondaryToolbarColor: content.primary,
});

const defaultInAppBrowserProps: InAppBrowserOptions = {
  dismissButtonStyle: "cancel",
  readerMode: false,
  presentationStyle: "fullScreen",
  showTitle: true,
  enableBarCollapsing: true,
  enableDefaultShareMenuItem: true,
  showInRecents: true,
};

/** Gives the function that opens a page above the app, and answers whether there was a browser to do so. */
export const useOpenInAppBrowser = () => {
  const { theme } = useTheme();

  return async (address: string): Promise<boolean> => {
    try {
      // Awaited inside the `try`, so a failure of the availability check also ends in false. A
      // missing browser gives false without a log entry.
      if (!(await isInAppBrowserAvailable())) return false;
      // The colours come last and would win over a fixed option of the same name.
      await openInAppBrowser(address, {
        ...defaultInAppBrowserProps,
        ...createDefaultInAppBrowserColors(theme),
      });
      // Reached only once the call to open the page has resolved without an error.
      return true;
    } catch (error) {
      logError({ functionName: "openInAppBrowser", error });
      return false;
    }
  };
};
