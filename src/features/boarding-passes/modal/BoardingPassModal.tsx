import { useDeferredValue, useLayoutEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import type { ModalScreen } from "@/navigation/routeNames";
import { useMouseDrag } from "@/ui/components/Carousel";
import { Text } from "@/ui/components/Text";
import { tID } from "@/ui/design-system/testIdentifiers";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import type { BoardingPassStorePassenger } from "../BoardingPassStorePassenger";
import { AnimatedBoardingPass, type BoardingPassCardHandle } from "./AnimatedBoardingPass";
import { BoardingPassPagination } from "./BoardingPassPagination";
import { BoardingPassSegmentBottomSheet } from "./BoardingPassSegmentBottomSheet";
import { BoardingPassSegmentsButton } from "./BoardingPassSegmentsButton";
import { BOARDING_PASS_CARD_PADDING_RIGHT_IN_HORIZONTAL } from "./deckLayout";
import { browserSnapping, SnapMarks } from "./SnapMarks";
import { type Scroller, useBoardingPassSegments } from "./useBoardingPassSegments";
import { useBoardingPassUIHandlers } from "./useBoardingPassUIHandlers";

/** A card stays the same one when its code changes. Passes that nothing else tells apart are counted. */
const listCardKeys = (passes: readonly BoardingPassStorePassenger[]) => {
  const keys = passes.map(({ id, pass }) => `${id} ${pass.departureDate}`);
  return keys.map(
    (key, index) => `${key} ${keys.slice(0, index).filter((other) => other === key).length}`,
  );
};

interface BoardingPassModalProps {
  route: Pick<AppRoute<typeof ModalScreen.BoardingPasses>, "params">;
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  empty: { justifyContent: "center" },
  list: { flexGrow: 1 },
  dots: {
    position: "absolute",
    left: 0,
    right: 0,
    alignItems: "center",
    pointerEvents: "box-none",
  },
});

/** The passes of a booking, or all of them, flight by flight. */
export const BoardingPassModal = ({ route }: BoardingPassModalProps) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const boardingPassRefs = useRef<(BoardingPassCardHandle | null)[]>([]);
  const listRef = useRef<Scroller>(null);
  const [isExpanded, setIsExpanded] = useState(false);
  const deck = { boardingPassRefs, listRef, isExpanded, setIsExpanded };
  const segments = useBoardingPassSegments({ ...deck, ...route.params });
  const { boardingPasses = [], hasMultipleSegments, selectedSegmentKey } = segments;
  const total = boardingPasses.length;
  const cardKeys = listCardKeys(boardingPasses);
  const handlers = useBoardingPassUIHandlers({
    ...deck,
    boardingPassIds: boardingPasses.map(({ id }) => id),
    hasMultipleSegments,
  });
  // The card on top can be scanned before the covered ones are complete.
  const isOpening = useDeferredValue(false, true);
  useMouseDrag(listRef, handlers.interval);

  useLayoutEffect(() => {
    // The line under the flight's button parts the header from the cards.
    navigation.setOptions({ headerShadowVisible: !hasMultipleSegments });
  }, [navigation, hasMultipleSegments]);

  // The next flight's code is on the screen, however far down the last card was read.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another flight starts at the top
  useLayoutEffect(() => {
    handlers.stackRef.current?.scrollTo({ y: 0, animated: false });
  }, [selectedSegmentKey]);

  if (total === 0) {
    return (
      <View testID={tID("boarding_pass_modal")} style={[styles.body, styles.empty]}>
        <Text center>{t("general:boarding_pass_msg1")}</Text>
      </View>
    );
  }

  return (
    <View
      testID={tID("boarding_pass_modal")}
      onLayout={handlers.handleContainerLayout}
      style={styles.body}
    >
      <BoardingPassSegmentsButton
        boardingPassesBySegment={segments.boardingPassesBySegment}
        firstBoardingPass={boardingPasses[0]?.pass}
        onPress={segments.openSegmentBottomSheet}
      />
      <ScrollView
        ref={handlers.stackRef}
        scrollEnabled={!isExpanded}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={isExpanded && styles.body}
      >
        <ScrollView
          ref={listRef}
          horizontal
          snapToInterval={handlers.interval}
          snapToAlignment="start"
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={handlers.handleHorizontalScroll}
          onContentSizeChange={handlers.handleContentSizeChange}
          style={[styles.list, browserSnapping]}
          contentContainerStyle={handlers.contentContainerStyle}
        >
          {isExpanded && <SnapMarks count={total} interval={handlers.interval} />}
          {boardingPasses.map((boardingPass, index) => (
            <AnimatedBoardingPass
              key={cardKeys[index]}
              ref={(card) => {
                boardingPassRefs.current[index] = card;
              }}
              index={index}
              total={total}
              isExpanded={isExpanded}
              onPress={handlers.handleBoardingPassPress}
              boardingPassData={boardingPass}
              isHeaderOnly={isOpening && index < total - 1}
              cardWidth={handlers.cardWidth}
              cardPaddingRight={BOARDING_PASS_CARD_PADDING_RIGHT_IN_HORIZONTAL}
              stackedTop={handlers.stackedTops[index] ?? 0}
              screenHeight={handlers.height}
              onCardLayout={handlers.handleLayout}
              onHeaderLayout={handlers.handleHeaderLayout}
            />
          ))}
        </ScrollView>
      </ScrollView>
      {isExpanded && (
        <View style={[styles.dots, handlers.paginationContainerStyle]}>
          <BoardingPassPagination
            length={total}
            activeIndex={handlers.activeIndex}
            onPress={handlers.handlePaginationPress}
          />
        </View>
      )}
      <BoardingPassSegmentBottomSheet
        segmentRef={segments.segmentRef}
        boardingPassesBySegment={segments.boardingPassesBySegment}
        selectedSegment={selectedSegmentKey}
        onSegmentPressed={segments.onSegmentPressed}
        onClose={segments.closeSegmentBottomSheet}
      />
    </View>
  );
};
