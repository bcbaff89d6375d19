/*
 * Registers the reminder step under its route name, loads its screen lazily and adds the delivery
 * id to the route's declared parameters.
 */
import { StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";

declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    [StackScreen.OCIAdditionalDocument]: { deliveryId: string };
  }
}

export const additionalDocumentStep: RouteEntry = {
  name: StackScreen.OCIAdditionalDocument,
  component: lazyScreen("AdditionalDocument", () => import("./AdditionalDocument")),
};
