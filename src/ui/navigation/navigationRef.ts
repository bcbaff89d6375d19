import {
  createNavigationContainerRef,
  type NavigationContainerRef,
  type ParamListBase,
} from "@react-navigation/native";

type Container = NavigationContainerRef<ParamListBase>;

/** Navigation for code outside screens. Empty until the container has reported that it is ready. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Opens a route from outside a screen; a request that comes before navigation is ready is dropped. */
export const navigate = (...target: Parameters<Container["navigate"]>) => {
  if (navigationRef.isReady()) navigationRef.navigate(...target);
};
