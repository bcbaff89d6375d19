import { StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";

declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    /** By the booking number or the reservation code. */
    [StackScreen.LegacyOnlineCheckin]: { bookingRef: string };
  }
}

export const legacyOnlineCheckinRoute: RouteEntry = {
  name: StackScreen.LegacyOnlineCheckin,
  component: lazyScreen(
    "LegacyOnlineCheckinScreen",
    () => import("./web-check-in/LegacyOnlineCheckinScreen"),
  ),
};
