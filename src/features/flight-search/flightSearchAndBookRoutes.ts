import { purchaseRoutes } from "@/features/purchase/screens";
import { withReferenceTexts } from "@/i18n/withReferenceTexts";
import { StackScreen } from "@/navigation/routeNames";
import { isIOS } from "@/services/platform/platform";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";

/** The first screen needs one way out only: going back closes the search, too. */
const withoutSecondButton = isIOS ? { headerLeft: undefined } : { headerRight: undefined };

/** The screens of a search, from the choice of the airports on. */
export const FlightSearchScreens = {
  Origin: lazyScreen(
    "FlightSearchOrigin",
    withReferenceTexts(() => import("./airport-search/FlightSearchOrigin")),
  ),
  Destination: lazyScreen(
    "FlightSearchDestination",
    withReferenceTexts(() => import("./airport-search/FlightSearchDestination")),
  ),
  Date: lazyScreen(
    "FlightSearchDate",
    withReferenceTexts(() => import("./dates/FlightSearchDate")),
  ),
  ResultOutbound: lazyScreen(
    "FlightSearchResultOutbound",
    withReferenceTexts(() => import("./results/FlightSearchResultOutbound")),
  ),
  TariffSelectionOutbound: lazyScreen(
    "FlightSearchTariffSelectionOutbound",
    withReferenceTexts(() => import("./fares/FlightSearchTariffSelectionOutbound")),
  ),
  ResultInbound: lazyScreen(
    "FlightSearchResultInbound",
    withReferenceTexts(() => import("./results/FlightSearchResultInbound")),
  ),
  TariffSelectionInbound: lazyScreen(
    "FlightSearchTariffSelectionInbound",
    withReferenceTexts(() => import("./fares/FlightSearchTariffSelectionInbound")),
  ),
};

/** In the order in which they are visited. */
export const flightSearchAndBookRoutes: readonly RouteEntry[] = [
  {
    name: StackScreen.FlightSearchOrigin,
    component: FlightSearchScreens.Origin,
    options: withoutSecondButton,
  },
  { name: StackScreen.FlightSearchDestination, component: FlightSearchScreens.Destination },
  { name: StackScreen.FlightSearchDate, component: FlightSearchScreens.Date },
  { name: StackScreen.FlightSearchResultOutbound, component: FlightSearchScreens.ResultOutbound },
  {
    name: StackScreen.FlightSearchTariffSelectionOutbound,
    component: FlightSearchScreens.TariffSelectionOutbound,
  },
  { name: StackScreen.FlightSearchResultInbound, component: FlightSearchScreens.ResultInbound },
  {
    name: StackScreen.FlightSearchTariffSelectionInbound,
    component: FlightSearchScreens.TariffSelectionInbound,
  },
  ...purchaseRoutes,
];
