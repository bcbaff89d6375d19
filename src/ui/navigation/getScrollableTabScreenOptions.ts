import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { isIOS, selectByPlatform } from "@/services/platform/platform";
import { Tokens } from "@/ui/design-system/tokens";
import { getScrollToTopRef, rememberRestingOffset } from "./scrollToTop";
import type { useAppNavigation } from "./useAppNavigation";

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const isScrolledToEnd = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height;

/**
 * What the root screen of a tab spreads onto its scroll view or list. Its `ref` takes the content
 * back to the top when the open tab is pressed again; a screen that needs a reference of its own puts
 * it in that place and uses `useCustomScrollToTopOnTabPress`.
 */
export const getScrollableTabScreenOptions = (
  navigation: ReturnType<typeof useAppNavigation>,
  onScroll?: (event: ScrollEvent) => void,
) => ({
  ref: getScrollToTopRef(navigation),
  contentInsetAdjustmentBehavior: selectByPlatform({
    ios: "automatic" as const,
    android: "never" as const,
  }),
  scrollEventThrottle: 400,
  scrollToOverflowEnabled: true,
  onScroll: (event: ScrollEvent) => {
    onScroll?.(event);
    rememberRestingOffset(navigation, event.nativeEvent.contentOffset.y);
    if (!isIOS) return;
    const borderTopColor = isScrolledToEnd(event.nativeEvent)
      ? "transparent"
      : Tokens.border.tertiary;
    navigation.getParent()?.setOptions({ tabBarStyle: { borderTopColor } });
  },
});
