import type { BottomTabNavigationProp } from "@react-navigation/bottom-tabs";
import type { ParamListBase } from "@react-navigation/native";
import { isIOS } from "@/services/platform/platform";
import { subscribeToReducedMotion } from "@/services/platform/reducedMotion";
import type { useAppNavigation } from "./useAppNavigation";

type Navigation = ReturnType<typeof useAppNavigation>;

/** What scroll views and lists have of these. */
export interface Scrollable {
  scrollTo?: (target: { y: number; animated: boolean }) => void;
  scrollToOffset?: (target: { offset: number; animated: boolean }) => void;
  getScrollResponder?: () => Scrollable | null | undefined;
}

/** Under a large title content rests above 0: at the offset of its first scroll event. */
const restingOffsets = new WeakMap<Navigation, number>();

export const rememberRestingOffset = (navigation: Navigation, offset: number) => {
  if (isIOS && !restingOffsets.has(navigation)) restingOffsets.set(navigation, offset);
};

const scrollTo = (scrollable: Scrollable, offset: number, animated: boolean) => {
  if (scrollable.scrollToOffset) scrollable.scrollToOffset({ offset, animated });
  else if (scrollable.scrollTo) scrollable.scrollTo({ y: offset, animated });
  else scrollable.getScrollResponder?.()?.scrollTo?.({ y: offset, animated });
};

/**
 * Takes a tab's root screen to its top when the tab is pressed while the screen is shown, without
 * animation for those who want less motion. Returns the function that ends it.
 */
export const scrollToTopOnTabPress = (
  navigation: Navigation,
  getScrollable: () => Scrollable | null,
) => {
  let isMotionReduced = false;
  const stopReports = subscribeToReducedMotion((isReduced) => {
    isMotionReduced = isReduced;
  });
  const stopListening = navigation
    .getParent<BottomTabNavigationProp<ParamListBase>>()
    ?.addListener("tabPress", () => {
      const scrollable = getScrollable();
      if (!scrollable || !navigation.isFocused()) return;
      const offset = restingOffsets.get(navigation) ?? 0;
      scrollTo(scrollable, offset, !isMotionReduced);
      // A jump under a large title stops short the first time.
      if (isIOS && isMotionReduced) scrollTo(scrollable, offset, false);
    });

  return () => {
    stopReports();
    stopListening?.();
  };
};

type ScrollableRef = (element: unknown) => void;

const refs = new WeakMap<Navigation, ScrollableRef>();

const createRef = (navigation: Navigation): ScrollableRef => {
  let stop: (() => void) | undefined;

  return (element) => {
    stop?.();
    stop = element ? scrollToTopOnTabPress(navigation, () => element as Scrollable) : undefined;
  };
};

/** The same reference at every drawing, so that the scroll view isn't tied to its tab anew each time. */
export const getScrollToTopRef = (navigation: Navigation): ScrollableRef => {
  const ref = refs.get(navigation) ?? createRef(navigation);
  refs.set(navigation, ref);
  return ref;
};
