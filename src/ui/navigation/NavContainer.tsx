import { NavigationContainer } from "@react-navigation/native";
import type { ComponentProps } from "react";
import { navigationRef } from "./navigationRef";
import { useBrowserBackButton } from "./useBrowserBackButton";
import { useScreenFocus } from "./useScreenFocus";

/** Screens have no addresses, so the browser mustn't offer to open them in a new tab. */
const withoutAddresses = { enabled: false, prefixes: [] };

type Properties = Omit<ComponentProps<typeof NavigationContainer>, "ref" | "linking">;

/**
 * The navigation container. A screen of a nested navigator that is already mounted can be reached by
 * its route name alone, from anywhere.
 */
export const NavContainer = (properties: Properties) => {
  useBrowserBackButton();
  useScreenFocus();

  return (
    <NavigationContainer
      navigationInChildEnabled
      {...properties}
      linking={withoutAddresses}
      ref={navigationRef}
    />
  );
};
