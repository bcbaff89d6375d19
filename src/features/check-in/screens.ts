import { StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";

export const legacyOnlineCheckinRoute: RouteEntry = {
  name: StackScreen.LegacyOnlineCheckin,
  component: lazyScreen(
    "LegacyOnlineCheckinScreen",
    () => import("./web-check-in/LegacyOnlineCheckinScreen"),
  ),
};
