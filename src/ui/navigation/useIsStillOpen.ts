import {
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useStateForPath,
} from "@react-navigation/native";
import { useCallback } from "react";

type Navigation = NavigationProp<ParamListBase>;

/** The keys of a screen and of those around it, from the inside out. */
const listKeys = (place: ReturnType<typeof useStateForPath>): (string | undefined)[] =>
  place ? place.routes.flatMap(({ key, state }) => [...listKeys(state), key]) : [];

/**
 * Gives the function that tells, also once the calling screen is gone, whether it is still open, be it
 * below others.
 */
export const useIsStillOpen = () => {
  const navigation = useNavigation<Navigation>();
  const place = useStateForPath();
  return useCallback(() => {
    let stack: Navigation | undefined = navigation;
    // A stack that was closed itself still gives its last state, so those around it are asked, too.
    return listKeys(place).every((key) => {
      const isHeld = stack?.getState().routes.some((route) => route.key === key);
      stack = stack?.getParent();
      return isHeld;
    });
  }, [navigation, place]);
};
