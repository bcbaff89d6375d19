/*
 * Describes the travel-document step and the modal for adding a passport to the navigation, and
 * declares which params their screens take. Both components are imported lazily, so their code
 * loads when a screen is first opened.
 */
import { withReferenceTexts } from "@/i18n/withReferenceTexts";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import type { NestedRoute } from "@/ui/navigation/RouteParams";
import type { PassengerParams } from "../../delivery/PassengerParams";

/**
 * Merges with the interface of that module instead of replacing it, so each feature can add its
 * own routes. A route left out here would be unknown to the typed params.
 */
declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    [StackScreen.OCITravelDocument]: { deliveryId: string };
    /** Opens with the choice how to add a document, unless a screen is named. */
    [ModalScreen.OnlineCheckInAddTravelDocument]: PassengerParams &
      (NestedRoute<typeof StackScreen.AddTravelDocumentManual> | { screen?: undefined });
    [StackScreen.AddTravelDocumentEntry]: PassengerParams;
    [StackScreen.AddTravelDocumentManual]: PassengerParams;
  }
}

/**
 * The string is the name under which ./TravelDocument exports its component; the module has no
 * default export, so both must be renamed together.
 */
export const travelDocumentStep: RouteEntry = {
  name: StackScreen.OCITravelDocument,
  component: lazyScreen(
    "TravelDocument",
    withReferenceTexts(() => import("./TravelDocument")),
  ),
};

export const addTravelDocumentModal: RouteEntry = {
  name: ModalScreen.OnlineCheckInAddTravelDocument,
  component: lazyScreen(
    "OnlineCheckInAddTravelDocumentNavigation",
    () => import("./OnlineCheckInAddTravelDocumentNavigation"),
  ),
};
