import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import type { PassengerParams } from "../../delivery/PassengerParams";

declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    [StackScreen.OCIEmergencyContact]: { deliveryId: string };
    [ModalScreen.AddEmergencyContactNavigation]: PassengerParams;
    [StackScreen.AddEmergencyContact]: PassengerParams;
    [StackScreen.EditEmergencyContact]: PassengerParams;
  }
}

export const emergencyContactStep: RouteEntry = {
  name: StackScreen.OCIEmergencyContact,
  component: lazyScreen("EmergencyContact", () => import("./EmergencyContact")),
};

export const addEmergencyContactModal: RouteEntry = {
  name: ModalScreen.AddEmergencyContactNavigation,
  component: lazyScreen(
    "AddEmergencyContactNavigation",
    () => import("./AddEmergencyContactNavigation"),
  ),
};
