import {
  findFocusedRoute,
  type LinkingOptions,
  type ParamListBase,
} from "@react-navigation/native";

/**
 * Gives every screen its entry in the browser's history, so that the browser's back button acts like
 * the phone's. The address only tells the entries apart: opening it again starts on the first tab.
 */
export const browserHistory: LinkingOptions<ParamListBase> | undefined = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: (state) => {
    const { name } = findFocusedRoute(state) ?? {};
    return name ? `/?screen=${encodeURIComponent(name)}` : "/";
  },
};
