import type { StackScreen } from "@/navigation/routeNames";

declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    [StackScreen.ApisEntry]: { bookingRef: string };
    [StackScreen.ApisContactDetail]: { bookingRef: string };
  }
}
