/*
 * Builds the rows of the developer menu in two sections, one that opens screens and one that runs
 * actions. Small helpers create the rows for routes and resets, so that keys, titles and questions
 * follow one pattern. Dark mode and analytics debugging come from hooks, and their rows are
 * rebuilt when those values change.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { boardingPassActions } from "@/features/boarding-passes";
import { bookingsSlice } from "@/features/bookings";
import { StackScreen } from "@/navigation/routeNames";
import { clearConsents } from "@/services/platform/consent";
import { isIOS } from "@/services/platform/platform";
import { triggerReview } from "@/services/platform/storeReview";
import { useTestCrash } from "@/services/platform/testCrash";
import { useAppDispatch } from "@/state/hooks";
import { Icon } from "@/ui/components/Icon";
import { PlatformSwitch } from "@/ui/components/Switch";
import { DEFAULT_DARK_THEME_ID, useTheme } from "@/ui/design-system/theme";
import type { PlainRouteName } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { askFirst } from "../askFirst";
import { resetStores } from "../resetStores";
import { runAction } from "../runAction";
import { useAnalyticsDebug } from "./useAnalyticsDebug";

export interface DeveloperMenuRow {
  title: string;
  onPress: () => void;
  /** Doubles as the row's test identifier. */
  key?: string;
  /**
   * Drawn at the end of the row, such as an icon or a switch.
   */
  endChildren?: ReactNode;
  hideEndIcon?: boolean;
}

export const useDeveloperMenu = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { theme, toggleTheme } = useTheme();
  const crash = useTestCrash();
  const { isAnalyticsDebug, toggleAnalyticsDebug } = useAnalyticsDebug();

  // The name becomes the test identifier: "set_environment" gives
  // "developer_screen_set_environment". Without a title, the translation of the route's name is
  // used.
  const createRouteRow = (
    name: string,
    route: PlainRouteName,
    title: string = t(`routes:${route}`),
  ): DeveloperMenuRow => ({
    key: `developer_screen_${name}`,
    title,
    // The route is passed without parameters, so a screen that needs some cannot be opened by such
    // a row.
    onPress: () => navigate(route),
  });
  // The name is used in both the identifier and the translation key, so a new reset needs a text
  // under "general" with the same name.
  const createResetRow = (
    name: "reset_boarding_passes" | "reset_bookings" | "reset_stores",
    reset: () => void,
  ): DeveloperMenuRow => ({
    key: `developer_screen_${name}`,
    title: t(`general:${name}`),
    // The reset is handed to the question and does not run on the press itself.
    onPress: () => askFirst("general:sure_to_delete", reset),
  });
  // Shared by the row and its switch. The value the switch passes is ignored, because the toggle
  // reads the stored flag itself.
  const toggleDebug = () => void runAction("toggleAnalyticsDebug", toggleAnalyticsDebug);

  // The web view row opens the selection screen but borrows the title of the web view screen.
  const screens = [
    createRouteRow("feature_toggles", StackScreen.DeveloperFeatureToggles, "Feature toggles"),
    createRouteRow("oci_demo", StackScreen.OciDemo, "OCI demo"),
    createRouteRow(
      "device_info_for_notifications",
      StackScreen.DeveloperDeviceInfoForNotifications,
      "Device info for notifications",
    ),
    createRouteRow("set_environment", StackScreen.DeveloperSetEnvironment),
    createRouteRow("set_optimizely_environment", StackScreen.DeveloperOptimizelyEnvironment),
    createRouteRow("add_booking", StackScreen.DeveloperAddBooking),
    createRouteRow("add_boarding_passes", StackScreen.DeveloperAddBoardingPasses),
    createRouteRow(
      "custom_webview_screen",
      StackScreen.DeveloperCustomWebViewSelectScreen,
      t(`routes:${StackScreen.DeveloperCustomWebViewScreen}`),
    ),
    createRouteRow("inspect_device_settings", StackScreen.DeveloperInspectDeviceSettings),
  ];
  // The reset rows ask first, while the others act on the press. The dark mode icon shows where a
  // press leads: a sunrise while the dark theme is on. The crash row has no key and therefore no
  // test identifier.
  const actions: DeveloperMenuRow[] = [
    createResetRow("reset_bookings", () => dispatch(bookingsSlice.actions.reset())),
    createResetRow("reset_stores", resetStores),
    createResetRow("reset_boarding_passes", () => dispatch(boardingPassActions.reset())),
    {
      key: "developer_reset_usercentrics",
      title: t("general:reset_usercentrics"),
      onPress: () => void runAction("clearConsents", clearConsents),
    },
    {
      key: "developer_screen_trigger_review",
      title: t("general:trigger_review"),
      onPress: () => void triggerReview(),
    },
    {
      key: "developer_screen_toggle_dark_mode",
      title: t("general:toggle_dark_mode"),
      onPress: toggleTheme,
      endChildren: <Icon name={theme.id === DEFAULT_DARK_THEME_ID ? "Sunrise" : "SleepMode"} />,
    },
    { title: "Crash the app", onPress: crash },
  ];
  // The analytics row is added on iOS alone and comes last in its section.
  if (isIOS) {
    actions.push({
      title: t("developer:enableDebugAnalytics"),
      onPress: toggleDebug,
      endChildren: <PlatformSwitch value={isAnalyticsDebug} onValueChange={toggleDebug} />,
    });
  }

  // Added last, hideEndIcon overrides a value the row might bring; endChildren stay untouched.
  return [
    { title: "Navigate", data: screens },
    { title: "Actions", data: actions.map((row) => ({ ...row, hideEndIcon: true })) },
  ];
};
