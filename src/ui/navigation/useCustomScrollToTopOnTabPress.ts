import { type RefObject, useEffect } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { rememberRestingOffset, type Scrollable, scrollToTopOnTabPress } from "./scrollToTop";
import { useAppNavigation } from "./useAppNavigation";

/**
 * For a tab's root list that needs a reference of its own: it stands in the place of the one from
 * `getScrollableTabScreenOptions`, and takes the list to the top in the same way.
 */
export const useCustomScrollToTopOnTabPress = (list: RefObject<Scrollable | null>) => {
  const navigation = useAppNavigation();
  useEffect(() => scrollToTopOnTabPress(navigation, () => list.current), [navigation, list]);

  return {
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      rememberRestingOffset(navigation, nativeEvent.contentOffset.y),
  };
};
