/*
 * Lists the developer screens for the navigator and gives them all the same header. Each route
 * pairs a name with a component whose module is imported on demand, and the exported list adds the
 * shared options to each. The declaration for the route parameters works at compile time only.
 */
import { StackScreen } from "@/navigation/routeNames";
import { Tokens } from "@/ui/design-system/tokens";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";

/**
 * Merges into the interface of that module, so navigation calls are checked against it. The path
 * has to name the module that declares DeclaredParams, or the entry would not reach it.
 */
declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    [StackScreen.DeveloperCustomWebViewScreen]: { title: string; url: string };
  }
}

/** No other screen has such a header, in the dark theme either. */
const options: RouteEntry["options"] = {
  headerStyle: { backgroundColor: Tokens.content.warning },
  headerTintColor: Tokens.content.inversePrimary,
};

/**
 * Leaving options out of the type makes the compiler reject a route that brings its own. The
 * imports stand inside functions, so reading this list loads none of the screens, and their paths
 * are literal because the bundler has to find them at build time.
 */
const routes: readonly Omit<RouteEntry, "options">[] = [
  {
    name: StackScreen.Developer,
    component: lazyScreen("DeveloperScreen", () => import("./menu/DeveloperScreen")),
  },
  {
    name: StackScreen.DeveloperAddBooking,
    component: lazyScreen(
      "DeveloperAddBookingScreen",
      () => import("./mock-data/DeveloperAddBookingScreen"),
    ),
  },
  {
    name: StackScreen.DeveloperAddBoardingPasses,
    component: lazyScreen(
      "DeveloperAddBoardingPassesScreen",
      () => import("./mock-data/DeveloperAddBoardingPassesScreen"),
    ),
  },
  {
    name: StackScreen.DeveloperSetEnvironment,
    component: lazyScreen(
      "DeveloperSetEnvironmentScreen",
      () => import("./environments/DeveloperSetEnvironmentScreen"),
    ),
  },
  {
    name: StackScreen.DeveloperOptimizelyEnvironment,
    component: lazyScreen(
      "DeveloperOptimizelyEnvironmentScreen",
      () => import("./environments/DeveloperOptimizelyEnvironmentScreen"),
    ),
  },
  {
    name: StackScreen.DeveloperCustomWebViewSelectScreen,
    component: lazyScreen(
      "DeveloperCustomWebViewSelectScreen",
      () => import("./DeveloperCustomWebViewSelectScreen"),
    ),
  },
  {
    name: StackScreen.DeveloperCustomWebViewScreen,
    component: lazyScreen(
      "DeveloperCustomWebViewScreen",
      () => import("./DeveloperCustomWebViewScreen"),
    ),
  },
  {
    name: StackScreen.DeveloperInspectDeviceSettings,
    component: lazyScreen(
      "DeveloperInspectDeviceSettingsScreen",
      () => import("./device/DeveloperInspectDeviceSettingsScreen"),
    ),
  },
  {
    name: StackScreen.DeveloperFeatureToggles,
    component: lazyScreen(
      "DeveloperFeatureTogglesScreen",
      () => import("./environments/DeveloperFeatureTogglesScreen"),
    ),
  },
  {
    name: StackScreen.OciDemo,
    component: lazyScreen("OciDemoScreen", () => import("./OciDemoScreen")),
  },
  {
    name: StackScreen.DeveloperDeviceInfoForNotifications,
    component: lazyScreen(
      "DeveloperDeviceInfoForNotifications",
      () => import("./device/DeveloperDeviceInfoForNotifications"),
    ),
  },
];

/**
 * Keeps the order of the routes. All entries refer to one options object, so a change to it shows
 * on each screen.
 */
export const DeveloperStackScreens: readonly RouteEntry[] = routes.map((route) => ({
  ...route,
  options,
}));
