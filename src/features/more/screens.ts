import { StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import { helpWebScreens } from "./pages/webPageRoutes";

export {
  LegalWebScreens,
  newPlaneDetailsRoute,
  TravelInformationWebScreens,
} from "./pages/webPageRoutes";

/** The root screen of the More tab. */
export const MoreScreen = lazyScreen("MoreScreen", () => import("./menu/MoreScreen"));

export const moreRoutes: readonly RouteEntry[] = [
  {
    name: StackScreen.Baggage,
    component: lazyScreen("BaggageScreen", () => import("./pages/BaggageScreen")),
  },
  {
    name: StackScreen.CountrySelect,
    component: lazyScreen("CountrySelectScreen", () => import("./pages/CountrySelectScreen")),
  },
  {
    name: StackScreen.Legal,
    component: lazyScreen("LegalScreen", () => import("./pages/LegalScreen")),
  },
  {
    name: StackScreen.TravelInformation,
    component: lazyScreen(
      "TravelInformationScreen",
      () => import("./pages/TravelInformationScreen"),
    ),
  },
  ...helpWebScreens,
];
