import { useTranslation } from "react-i18next";
import { useLogTap } from "@/features/flight-search/shared";
import { StackScreen } from "@/navigation/routeNames";
import { showDialog } from "@/services/platform/dialog";
import { isInAppBrowserAvailable, openInAppBrowser } from "@/services/platform/inAppBrowser";
import { logError } from "@/services/platform/logging";
import {
  createDefaultInAppBrowserColors,
  defaultInAppBrowserProps,
} from "@/ui/components/outsideLinks";
import { useTheme } from "@/ui/design-system/theme";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { getCartDeeplink } from "../web-booking/getCartDeeplink";

/** Gives the function that leads on to the airline's booking pages, inside the app either way. */
export const useOpenBookingPages = (cartId: string) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const logTap = useLogTap();

  const openBrowser = async (address: string): Promise<boolean> => {
    try {
      if (!(await isInAppBrowserAvailable())) return false;
      await openInAppBrowser(address, {
        ...defaultInAppBrowserProps,
        ...createDefaultInAppBrowserColors(theme),
      });
      return true;
    } catch (error) {
      logError({ functionName: "FlightSearchSummary>openInAppBrowser", error });
      return false;
    }
  };

  return async (): Promise<void> => {
    let address: string;
    try {
      address = await getCartDeeplink(cartId);
    } catch (error) {
      logError({ functionName: "FlightSearchSummary>getCartDeeplink", error });
      showDialog({ title: t("general:alert"), message: t("general:try_again_later") });
      return;
    }
    // Whoever has gone back meanwhile isn't pulled along.
    if (!navigation.isFocused()) return;
    logTap("confirm_button");
    if (!(await openBrowser(address)))
      navigation.navigate(StackScreen.FlightSearchLegacyBookWebview);
  };
};
