import { useScrollToTop } from "@react-navigation/native";
import { type RefObject, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { isIOS } from "@/services/platform/platform";
import { useIsReducedMotionEnabled } from "@/ui/components/accessibility";

interface ScrollableList {
  scrollTo?: (target: { y: number; animated: boolean }) => void;
  scrollToOffset?: (target: { offset: number; animated: boolean }) => void;
}

const scroll = (list: ScrollableList | null, offset: number, animated: boolean) => {
  list?.scrollTo?.({ y: offset, animated });
  list?.scrollToOffset?.({ offset, animated });
};

/**
 * Takes a tab's list back to its top when the open tab is pressed again. On iOS the content rests
 * below the header, at the offset of the first scroll event.
 */
export const useCustomScrollToTopOnTabPress = (list: RefObject<ScrollableList | null>) => {
  const isReducedMotionEnabled = useIsReducedMotionEnabled();
  const restingOffset = useRef<number>(undefined);
  const scrollToTop = () => {
    if (restingOffset.current === undefined) return;
    scroll(list.current, restingOffset.current, !isReducedMotionEnabled);
    // A jump under a large title stops short the first time.
    if (isReducedMotionEnabled) scroll(list.current, restingOffset.current, false);
  };
  const targetIOS = useNewestRef({ scrollToTop });
  useScrollToTop((isIOS ? targetIOS : list) as Parameters<typeof useScrollToTop>[0]);

  return {
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      restingOffset.current ??= nativeEvent.contentOffset.y;
    },
  };
};
