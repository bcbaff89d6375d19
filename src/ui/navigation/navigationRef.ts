import { CommonActions, createNavigationContainerRef } from "@react-navigation/native";
import type { OpenRoute, RouteParams } from "./RouteParams";

/** Navigation for code outside screens. Empty until the container has reported that it is ready. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** Opens a route from outside a screen; a request that comes before navigation is ready is dropped. */
export const navigate: OpenRoute = (name, ...[params]) => {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
};
