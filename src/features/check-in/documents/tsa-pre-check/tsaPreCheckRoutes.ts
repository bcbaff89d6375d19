/*
 * Registers the step and its modal as route entries whose components are imported on demand, and
 * adds their parameters to the app-wide route types.
 */
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import type { PassengerParams } from "../../delivery/PassengerParams";

/**
 * Merges into the interface of the other module, so both routes are typed wherever AppRoute is
 * used.
 */
declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    [StackScreen.OCITsaPreCheck]: { deliveryId: string };
    [ModalScreen.AddTsaPreCheck]: PassengerParams;
  }
}

export const tsaPreCheckStep: RouteEntry = {
  name: StackScreen.OCITsaPreCheck,
  component: lazyScreen("TsaPreCheck", () => import("./TsaPreCheck")),
};

export const addTsaPreCheckModal: RouteEntry = {
  name: ModalScreen.AddTsaPreCheck,
  component: lazyScreen("AddTsaPreCheck", () => import("./AddTsaPreCheck")),
  options: { headerShown: true },
};
