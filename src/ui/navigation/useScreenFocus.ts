import type { NavigationState, PartialState } from "@react-navigation/native";
import { useEffect } from "react";
import { followScreens } from "@/services/platform/screenFocus";
import { navigationRef } from "./navigationRef";

type State = NavigationState | PartialState<NavigationState>;

/** The keys of the open routes, from the outermost navigator to the innermost. */
const getPlace = (state: State | undefined): string => {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? `${route.key}/${getPlace(route.state)}` : "";
};

/** Whoever uses the keyboard or a screen reader goes on where the screens do. */
export const useScreenFocus = () => {
  useEffect(() => {
    const update = followScreens(() =>
      navigationRef.isReady() ? getPlace(navigationRef.getRootState()) : "",
    );
    return navigationRef.addListener("state", update);
  }, []);
};
