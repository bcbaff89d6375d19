export { createNativeStackNavigatorWithStickyBottom } from "./createNativeStackNavigatorWithStickyBottom";
export { useStackNavigationBottomContext } from "./StackNavigationBottomContext";
export type { StickyBottomNavigationOptions } from "./StickyBottomNavigationOptions";
export { useStickyBottom } from "./useStickyBottom";
export {
  useStickyBottomNavigation,
  useStickyBottomNavigation as useStickyBottomAppNavigation,
} from "./useStickyBottomNavigation";
