import { createNavigationContainerRef, type ParamListBase } from "@react-navigation/native";

/** Navigation for code outside screens. Empty until the container has reported that it is ready. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Opens a route from outside a screen; a request that comes before navigation is ready is dropped. */
export const navigate = (routeName: string, params?: object) => {
  if (navigationRef.isReady()) navigationRef.navigate(routeName, params);
};
