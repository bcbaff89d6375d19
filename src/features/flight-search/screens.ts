import { withPurchaseTexts, withReferenceTexts } from "@/i18n/withReferenceTexts";
import { ModalScreen, type StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import type { NestedRoute } from "@/ui/navigation/RouteParams";

declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    /** Opens on the choice of the origin, unless another screen is named. */
    [ModalScreen.FlightSearchAndBook]:
      | NestedRoute<
          typeof StackScreen.FlightSearchOrigin | typeof StackScreen.FlightSearchResultOutbound
        >
      | undefined;
    /** A search whose destination is already chosen goes straight on to the days. */
    [StackScreen.FlightSearchOrigin]: { skipDestination?: boolean } | undefined;
  }
}

/** The root screen of the Book tab. */
export const BookingTab = lazyScreen(
  "BookingTab",
  withReferenceTexts(() => import("./book-tab/BookingTab")),
);

export const flightSearchAndBookModal: RouteEntry = {
  name: ModalScreen.FlightSearchAndBook,
  component: lazyScreen(
    "FlightSearchAndBookNavigation",
    withPurchaseTexts(() => import("./FlightSearchAndBookNavigation")),
  ),
};
