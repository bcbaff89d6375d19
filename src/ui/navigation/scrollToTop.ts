import type { BottomTabNavigationProp } from "@react-navigation/bottom-tabs";
import type { ParamListBase } from "@react-navigation/native";
import type { useAppNavigation } from "./useAppNavigation";

type Navigation = ReturnType<typeof useAppNavigation>;

interface Scrollable {
  scrollTo?: (target: { y: number; animated: boolean }) => void;
  scrollToOffset?: (target: { offset: number; animated: boolean }) => void;
  getScrollResponder?: () => Scrollable | null | undefined;
}

/** Under a large title content rests above 0: at the offset of its first scroll event. */
const restingOffsets = new WeakMap<Navigation, number>();

export const rememberRestingOffset = (navigation: Navigation, offset: number) => {
  if (!restingOffsets.has(navigation)) restingOffsets.set(navigation, offset);
};

const scrollTo = (scrollable: Scrollable, offset: number) => {
  if (scrollable.scrollToOffset) scrollable.scrollToOffset({ offset, animated: true });
  else if (scrollable.scrollTo) scrollable.scrollTo({ y: offset, animated: true });
  else scrollable.getScrollResponder?.()?.scrollTo?.({ y: offset, animated: true });
};

/** A reference whose scroll view or list goes to the top when the tab it is open in is pressed. */
export const createScrollToTopRef = (navigation: Navigation) => {
  let unsubscribe: (() => void) | undefined;

  return (element: unknown): void => {
    unsubscribe?.();
    unsubscribe = undefined;
    if (!element) return;
    unsubscribe = navigation
      .getParent<BottomTabNavigationProp<ParamListBase>>()
      ?.addListener("tabPress", () => {
        if (navigation.isFocused()) {
          scrollTo(element as Scrollable, restingOffsets.get(navigation) ?? 0);
        }
      });
  };
};
