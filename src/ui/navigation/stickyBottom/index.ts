export {
  createNativeStackNavigatorWithStickyBottom,
  type StickyBottomNavigationProp,
} from "./createNativeStackNavigatorWithStickyBottom";
export { StackNavigationBottom } from "./StackNavigationBottom";
export {
  type BottomInsets,
  StackNavigationBottomContextProvider,
  useStackNavigationBottomContext,
} from "./StackNavigationBottomContext";
export type { StickyBottomNavigationOptions } from "./StickyBottomNavigationOptions";
export { useStickyBottom } from "./useStickyBottom";
export {
  useStickyBottomNavigation,
  useStickyBottomNavigation as useStickyBottomAppNavigation,
} from "./useStickyBottomNavigation";
