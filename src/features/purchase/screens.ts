import { withReferenceTexts } from "@/i18n/withReferenceTexts";
import { StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";

/** The steps that follow the choice of the fares, in the stack of the flight search. */
export const purchaseRoutes: readonly RouteEntry[] = [
  {
    name: StackScreen.FlightSearchSummary,
    component: lazyScreen(
      "FlightSearchSummary",
      withReferenceTexts(() => import("./summary/FlightSearchSummary")),
    ),
  },
  {
    name: StackScreen.FlightSearchLegacyBookWebview,
    component: lazyScreen(
      "LegacyBookWebviewScreen",
      () => import("./web-booking/LegacyBookWebviewScreen"),
    ),
  },
];
