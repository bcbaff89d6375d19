/*
 * Wraps a scroll view so that it fits above a sticky bottom area and tells the navigator when to
 * draw the line over that area. The insets come from the stack's context; the line goes the other
 * way, from scroll events into local state and from there into the screen's options.
 */
import { useEffect, useState } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";
import { useAppWindow } from "@/services/platform/appWindow";
import { useStackNavigationBottomContext, useStickyBottomNavigation } from "./stickyBottom";

interface StickyBottomAwareScrollViewProps extends ScrollViewProps {
  /** Draws the line above the sticky bottom only while content lies below it. */
  isBottomBorderVisibilityDynamic?: boolean;
}

/**
 * Content that reaches less than this far below the visible part counts as scrolled to its end.
 */
const END_ZONE = 16;

/** For the screens of a sticky-bottom stack: lets all of the content scroll clear of the area at the bottom. */
export const StickyBottomAwareScrollView = ({
  isBottomBorderVisibilityDynamic = true,
  style,
  contentContainerStyle,
  onContentSizeChange,
  onScroll,
  ...props
}: StickyBottomAwareScrollViewProps) => {
  const { bottomMargin, bottomPadding } = useStackNavigationBottomContext().bottomInsets;
  const navigation = useStickyBottomNavigation();
  const window = useAppWindow();
  const [hasBorder, setHasBorder] = useState(false);

  useEffect(() => {
    // Without the dynamic line the screen's options stay untouched, so the navigator's own border
    // style holds.
    if (!isBottomBorderVisibilityDynamic) return;
    navigation.setOptions({ bottomContainerStyle: { borderTopWidth: hasBorder ? 1 : 0 } });
  }, [navigation, hasBorder, isBottomBorderVisibilityDynamic]);

  return (
    <ScrollView
      scrollEventThrottle={16}
      {...props}
      onContentSizeChange={(width, height) => {
        // No scroll position is known here, so the window's height stands in for the visible part
        // until the next scroll event decides.
        setHasBorder(height > window.height);
        onContentSizeChange?.(width, height);
      }}
      onScroll={(event) => {
        const { contentOffset, layoutMeasurement, contentSize } = event.nativeEvent;
        if (isBottomBorderVisibilityDynamic) {
          // With 800 visible of 900, an offset of 84 gives 84 + 800 + 16 = 900 and keeps the line;
          // 85 gives 901 and removes it.
          setHasBorder(contentOffset.y + layoutMeasurement.height + END_ZONE <= contentSize.height);
        }
        onScroll?.(event);
      }}
      style={[{ marginBottom: bottomMargin }, style]}
      contentContainerStyle={[contentContainerStyle, { paddingBottom: bottomPadding }]}
    />
  );
};
