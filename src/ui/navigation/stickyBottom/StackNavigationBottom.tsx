/*
 * Draws the bottom area of a stack and moves its height along with its content. The inner view is
 * measured, the measured height drives the animation, and the resulting insets are reported
 * through the context. When the content goes away, the last one stays drawn until the area has
 * closed.
 */
import { type ReactNode, useEffect, useState } from "react";
import {
  Animated,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { useMemoizedDefinedElement } from "@/common/hooks/useMemoizedDefinedElement";
import { isTruthy } from "@/common/truthiness";
import { PressReadinessProvider } from "@/ui/components/usePressOnce";
import { tID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { useStackNavigationBottomContext } from "./StackNavigationBottomContext";
import type { BottomAnimationType } from "./StickyBottomNavigationOptions";
import { useBottomHeightAnimation } from "./useBottomHeightAnimation";
import { useStillness } from "./useStillness";

const createStyles = ({ colors, spacing, safeAreaInsets }: StyleContext) => {
  // An inset of 34 gives 34; without an inset the gap keeps the content off the edge.
  const bottomOffset = safeAreaInsets.bottom || spacing.gapL;
  return {
    bottomOffset,
    bottomPadding: 2 * spacing.gapXxl,
    ...StyleSheet.create({
      outer: {
        position: "absolute",
        bottom: 0,
        width: "100%",
        overflow: "hidden",
        backgroundColor: colors.background.primary,
        borderTopWidth: 1,
        borderTopColor: colors.border.neutral,
      },
      inner: {
        position: "absolute",
        bottom: bottomOffset,
        width: "100%",
        paddingHorizontal: spacing.gapL,
        paddingVertical: spacing.gapM,
      },
    }),
  };
};

interface StackNavigationBottomProps {
  /** Tells the steps apart whose content is shown in turn. */
  stepKey?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  animationType?: BottomAnimationType;
}

/** The area at the bottom of a sticky-bottom stack, as high as its content. */
export const StackNavigationBottom = ({
  stepKey,
  children,
  style,
  animationType = "slide_from_bottom",
}: StackNavigationBottomProps) => {
  const { bottomOffset, bottomPadding, outer, inner } = useThemeAwareObject(createStyles);
  const { setBottomInsets } = useStackNavigationBottomContext();
  // Undefined until the first layout, which tells "not measured yet" from a height of 0.
  const [contentHeight, setContentHeight] = useState<number>();
  const lastContent = useMemoizedDefinedElement(children);
  const hasContent = isTruthy(children);
  const hasStoodStill = useStillness(hasContent ? stepKey : undefined);

  // Content 80 high above an offset of 34 makes 114; without content the height is 0, even though
  // the old measurement is kept.
  const height = hasContent && contentHeight !== undefined ? contentHeight + bottomOffset : 0;
  const { animatedHeight, isClosed } = useBottomHeightAnimation(height, animationType);

  const isMeasured = contentHeight !== undefined;
  useEffect(() => {
    // Waits for the first measurement, so that no provisional margin is reported. A closed area
    // still reports `bottomOffset` as the margin.
    if (isMeasured) setBottomInsets({ bottomMargin: height || bottomOffset, bottomPadding });
  }, [isMeasured, height, bottomOffset, bottomPadding, setBottomInsets]);

  // The inner view is positioned absolutely, so the animated outer height doesn't squeeze it and
  // feed back into the measurement.
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // What stays drawn while the area closes says nothing about the next content.
    setContentHeight((known) => (hasContent ? nativeEvent.layout.height : (known ?? 0)));
  };

  // The missing border comes last and so wins over `style`. While the area closes, its old content
  // is still visible but takes no touches.
  return (
    <Animated.View
      style={[outer, { height: animatedHeight }, style, !hasContent && { borderTopWidth: 0 }]}
      pointerEvents={hasContent ? "auto" : "none"}
      testID={tID("sticky_bottom")}
    >
      <View style={inner} onLayout={measure} testID={tID("sticky_bottom_content")}>
        <PressReadinessProvider value={hasStoodStill}>
          {hasContent || !isClosed ? lastContent : null}
        </PressReadinessProvider>
      </View>
    </Animated.View>
  );
};
