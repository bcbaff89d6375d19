import { useNavigation } from "@react-navigation/native";
import type { RouteName, RouteParams, WithOpenRoute } from "../RouteParams";
import type { StickyBottomNavigationProp } from "./createNativeStackNavigatorWithStickyBottom";

/** The navigation of a screen in a sticky-bottom stack, which can set what the area at the bottom shows. */
export const useStickyBottomNavigation = () =>
  useNavigation<WithOpenRoute<StickyBottomNavigationProp<RouteParams, RouteName>>>();
