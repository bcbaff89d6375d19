import { type Ref, useCallback, useEffect, useImperativeHandle, useRef } from "react";
import { type LayoutChangeEvent, ScrollView, StyleSheet } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { Touchable } from "@/ui/components/Touchable";
import { tID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import type { BoardingPassStorePassenger } from "../BoardingPassStorePassenger";
import { BoardingPass } from "../card/BoardingPass";
import { BOARDING_PASS_PADDING } from "./deckLayout";

export interface BoardingPassCardHandle {
  /** Moves the card to its page, from where the list has been scrolled to. */
  expand: (scrollOffset: number) => void;
  /** Moves the card back into the stack. */
  collapse: () => void;
}

interface AnimatedBoardingPassProps {
  ref?: Ref<BoardingPassCardHandle>;
  index: number;
  total: number;
  isExpanded: boolean;
  onPress: (index: number) => void;
  boardingPassData: BoardingPassStorePassenger;
  isHeaderOnly: boolean;
  cardWidth: number;
  cardPaddingRight: number;
  stackedTop: number;
  screenHeight: number;
  onCardLayout: (event: LayoutChangeEvent) => void;
  onHeaderLayout: (id: string, event: LayoutChangeEvent) => void;
}

const SHADOW = 24;

const timing = { duration: 500, easing: Easing.inOut(Easing.ease) };

const createStyles = ({ safeAreaInsets }: StyleContext) =>
  StyleSheet.create({
    card: { position: "absolute", top: BOARDING_PASS_PADDING, left: BOARDING_PASS_PADDING },
    // Reaches over the card, whose shadow it would cut off.
    scroller: { marginTop: -SHADOW, marginHorizontal: -SHADOW },
    content: { paddingTop: SHADOW, paddingHorizontal: SHADOW, paddingBottom: SHADOW },
    // The last lines can be scrolled clear of the dots and of the screen's lower end.
    expandedContent: { paddingBottom: 180 + safeAreaInsets.bottom },
  });

/** One card of the deck: stacked on those before it, or side by side with the last one first. */
export const AnimatedBoardingPass = ({
  ref,
  index,
  total,
  isExpanded,
  onPress,
  boardingPassData,
  isHeaderOnly,
  cardWidth,
  cardPaddingRight,
  stackedTop,
  screenHeight,
  onCardLayout,
  onHeaderLayout,
}: AnimatedBoardingPassProps) => {
  const styles = useThemeAwareObject(createStyles);
  const isSpread = useRef(isExpanded);
  const getPlace = () =>
    isSpread.current
      ? { top: 0, left: (total - 1 - index) * (cardWidth + cardPaddingRight), level: 0 }
      : { top: stackedTop, left: 0, level: index + 1 };
  const topOffset = useSharedValue(stackedTop);
  const leftOffset = useSharedValue(0);
  const zIndex = useSharedValue(index + 1);

  const move = (spread: boolean) => {
    isSpread.current = spread;
    const { top, left, level } = getPlace();
    zIndex.value = level;
    topOffset.value = withTiming(top, timing);
    leftOffset.value = withTiming(left, timing);
  };
  const expand = (scrollOffset: number) => {
    leftOffset.value = scrollOffset;
    move(true);
  };
  useImperativeHandle(ref, () => ({ expand, collapse: () => move(false) }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the places follow from these values
  useEffect(() => {
    const { top, left, level } = getPlace();
    zIndex.value = level;
    topOffset.value = top;
    leftOffset.value = left;
  }, [index, total, cardWidth, stackedTop]);

  const { id } = boardingPassData;
  const handleHeaderLayout = useCallback(
    (event: LayoutChangeEvent) => onHeaderLayout(id, event),
    [id, onHeaderLayout],
  );

  const place = useAnimatedStyle(() => ({
    zIndex: zIndex.value,
    transform: [{ translateX: leftOffset.value }, { translateY: topOffset.value }],
  }));

  return (
    <Animated.View
      style={[styles.card, { width: cardWidth }, isExpanded && { height: screenHeight }, place]}
    >
      <ScrollView
        nestedScrollEnabled
        directionalLockEnabled
        scrollEnabled={isExpanded}
        style={styles.scroller}
        contentContainerStyle={[styles.content, isExpanded && styles.expandedContent]}
      >
        <Touchable
          accessible={false}
          testID={tID(`boarding_pass_${index}`)}
          onPress={() => onPress(index)}
          onLayout={onCardLayout}
        >
          <BoardingPass
            boardingPassStorePassenger={boardingPassData}
            boardingPassCardWidth={cardWidth}
            isHeaderOnly={isHeaderOnly}
            onHeaderLayout={handleHeaderLayout}
          />
        </Touchable>
      </ScrollView>
    </Animated.View>
  );
};
