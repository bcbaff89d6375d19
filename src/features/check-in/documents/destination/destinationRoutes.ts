/*
 * Registers the destination step and its modal as screens and declares the parameters of their
 * routes. Both components are loaded through dynamic imports wrapped in `withReferenceTexts`.
 */
import { withReferenceTexts } from "@/i18n/withReferenceTexts";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import type { PassengerParams } from "../../delivery/PassengerParams";

/**
 * Merges into the app-wide parameter list, which is what lets `AppRoute` type a screen's
 * `route.params`. The step needs just the delivery, while the modal and its screens take the
 * parameters of one passenger.
 */
declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    [StackScreen.OCIRegulatoryAddress]: { deliveryId: string };
    [ModalScreen.OnlineCheckInDestination]: PassengerParams;
    [StackScreen.AddDestinationType]: PassengerParams;
    [StackScreen.OnlineCheckInRegulatoryAddressResidence]: PassengerParams;
    [StackScreen.OnlineCheckInRegulatoryAddressCar]: PassengerParams;
    [StackScreen.OnlineCheckInRegulatoryAddressCruise]: PassengerParams;
  }
}

export const regulatoryAddressStep: RouteEntry = {
  name: StackScreen.OCIRegulatoryAddress,
  component: lazyScreen(
    "RegulatoryAddress",
    withReferenceTexts(() => import("./RegulatoryAddress")),
  ),
};

export const destinationModal: RouteEntry = {
  name: ModalScreen.OnlineCheckInDestination,
  component: lazyScreen(
    "OnlineCheckInDestinationNavigation",
    withReferenceTexts(() => import("./OnlineCheckInDestinationNavigation")),
  ),
};
