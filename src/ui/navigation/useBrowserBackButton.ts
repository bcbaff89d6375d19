import type { NavigationState, PartialState } from "@react-navigation/native";
import { useEffect } from "react";
import { connectScreens } from "@/services/platform/backButton";
import { navigationRef } from "./navigationRef";

type State = NavigationState | PartialState<NavigationState>;

const isTabEntry = (entry: unknown): entry is { key: string } =>
  typeof entry === "object" && entry !== null && "key" in entry;

/** The routes that going back passes: a stack's open screens, or the tabs that it returns to. */
const getRoutesOnTheWay = ({ routes, index = routes.length - 1, history }: State) => {
  if (!history) return routes.slice(0, index + 1);
  const keys = history.filter(isTabEntry).map(({ key }) => key);
  return routes.filter(({ key }) => key && keys.includes(key));
};

/** How often one can go back before there is nothing left to go back to. */
const countBackSteps = (state: State | undefined): number => {
  if (!state) return 0;
  const routes = getRoutesOnTheWay(state);
  return routes.reduce((steps, route) => steps + countBackSteps(route.state), routes.length - 1);
};

/** The browser's back button then goes the way of the phone's. */
export const useBrowserBackButton = () => {
  useEffect(() => {
    const update = connectScreens({
      countSteps: () => countBackSteps(navigationRef.getRootState()),
      goBack: () => {
        if (navigationRef.canGoBack()) navigationRef.goBack();
      },
    });
    return navigationRef.addListener("state", update);
  }, []);
};
