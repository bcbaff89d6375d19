import { NavigationContainer } from "@react-navigation/native";
import type { ComponentProps } from "react";
import { browserHistory } from "./browserHistory";
import { navigationRef } from "./navigationRef";

type Properties = Omit<ComponentProps<typeof NavigationContainer>, "ref" | "linking">;

/**
 * The navigation container. A screen of a nested navigator that is already mounted can be reached by
 * its route name alone, from anywhere.
 */
export const NavContainer = (properties: Properties) => (
  <NavigationContainer
    navigationInChildEnabled
    {...properties}
    linking={browserHistory}
    ref={navigationRef}
  />
);
