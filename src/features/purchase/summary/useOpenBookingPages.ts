/*
 * Checks at the press whether booking pages can be opened, fetches the address for the cart and
 * opens it in the in-app browser. The web view's screen takes over when no pages are configured or
 * the browser doesn't open. The returned promise lasts until one of these ends is reached, which
 * the button's loading state relies on.
 */
import { useTranslation } from "react-i18next";
import { Feature, getRemoteFeatureToggle } from "@/config/featureSwitches";
import { useLogTap } from "@/features/flight-search/shared";
import { StackScreen } from "@/navigation/routeNames";
import { showDialog } from "@/services/platform/dialog";
import { logError } from "@/services/platform/logging";
import { useOpenInAppBrowser } from "@/ui/components/outsideLinks";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { findBookingPages, getCartDeeplink } from "../web-booking/getCartDeeplink";
import { useHandOverCart } from "../web-booking/useHandOverCart";

/** Gives the function that leads on to the airline's booking pages, inside the app either way. */
export const useOpenBookingPages = (cartId: string) => {
  const { t } = useTranslation();
  const openBrowser = useOpenInAppBrowser();
  const navigation = useAppNavigation();
  const logTap = useLogTap();
  const handOverCart = useHandOverCart();

  return async (): Promise<void> => {
    // Read at the press and not while rendering, so a toggle that has changed since then counts.
    if (!getRemoteFeatureToggle(Feature.FLIGHT_SEARCH)) {
      const message = t(`general:unhandled_navigate_${StackScreen.FlightSearchLegacyBookWebview}`);
      showDialog({ title: t("general:alert"), message });
      return;
    }
    if (!findBookingPages()) {
      // Their screen says so and tries again with a newer configuration.
      navigation.navigate(StackScreen.FlightSearchLegacyBookWebview);
      return;
    }
    let address: string;
    try {
      // A failure ends here with a log entry and a dialog, so the caller's wait ends normally and
      // the passenger can press again.
      address = await getCartDeeplink(cartId);
    } catch (error) {
      logError({ functionName: "FlightSearchSummary>getCartDeeplink", error });
      showDialog({ title: t("general:alert"), message: t("general:try_again_later") });
      return;
    }
    // Whoever has gone back meanwhile isn't pulled along.
    if (!navigation.isFocused()) return;
    logTap("confirm_button");
    // Comes before the wait for the browser, so the cart is handed over whichever of the two ways
    // shows the pages.
    handOverCart(cartId);
    if (!(await openBrowser(address)))
      navigation.navigate(StackScreen.FlightSearchLegacyBookWebview);
  };
};
