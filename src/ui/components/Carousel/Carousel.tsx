/*
 * Shows a paged `FlatList` with a row of dots below it. The shown index comes from scroll events
 * alone: `followScrolling` turns an offset into a page, stores it for the items and dots, and
 * reports it. A new `activeIndex` or a pressed dot only asks the list to scroll, and the shown
 * index follows when the events arrive. A wish from `activeIndex` that led to no scrolling is kept
 * and tried again at the next layout.
 */
import { type ReactElement, useEffect, useRef, useState } from "react";
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { useAppWindow } from "@/services/platform/appWindow";
import { isBrowser } from "@/services/platform/platform";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { useIsReducedMotionEnabled } from "../accessibility";
import { Spacer } from "../Spacer";
import { CarouselItem } from "./CarouselItem";
import { createCarouselStyles, createEdgeToEdgeStyles } from "./createCarouselStyles";
import { getPage } from "./getPage";
import { Pagination } from "./Pagination";
import { useMouseDrag } from "./useMouseDrag";

export interface CarouselProps<Entry>
  extends Omit<FlatListProps<Entry>, "data" | "renderItem" | "onScroll"> {
  data: readonly Entry[];
  renderItem: (entry: { item: Entry; index: number }) => ReactElement | null;
  activeIndex?: number;
  onSnapToItem?: (index: number) => void;
  showPagination?: boolean;
  /** Items as wide as the window, without their neighbours beside them. */
  isEdgeToEdge?: boolean;
  itemContainerStyle?: StyleProp<ViewStyle>;
}

/** A paged list that shows one item at a time, between its neighbours' edges. */
export const Carousel = <Entry,>({
  data,
  renderItem,
  activeIndex = 0,
  onSnapToItem,
  horizontal = true,
  showPagination = true,
  isEdgeToEdge = false,
  itemContainerStyle,
  ...props
}: CarouselProps<Entry>) => {
  const list = useRef<FlatList<Entry>>(null);
  const { width } = useAppWindow();
  const { styles, gap, peek } = useThemeAwareObject(
    isEdgeToEdge ? createEdgeToEdgeStyles : createCarouselStyles,
  );
  const isReducedMotionEnabled = useIsReducedMotionEnabled();
  const lastIndex = data.length - 1;
  // Keeps the index within the data: 9 becomes 3 with four items, and an empty list gives 0
  // although `lastIndex` is -1.
  const wantedIndex = Math.max(0, Math.min(activeIndex, lastIndex));
  const [shownIndex, setShownIndex] = useState(wantedIndex);
  // Holds the same index as the state, but can be read at once. Several scroll events may come
  // before the next render, and a comparison with the state would then report one page twice.
  const newestShownIndex = useRef(shownIndex);
  const itemWidth = width - 2 * peek;
  // The distance from one item's start to the next: a window of 390 with a peek of 24 and a gap of
  // 20 gives items of 342 and an interval of 362. Layout, snapping, mouse dragging and page
  // finding all use this one number and would drift apart with different ones.
  const interval = itemWidth + gap;

  /** A list on a hidden tab can't scroll; it does when it has a size again. */
  const missedIndex = useRef<number>(undefined);

  const scrollTo = (index: number) =>
    list.current?.scrollToIndex({ index, animated: !isReducedMotionEnabled });
  useMouseDrag(list, interval);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new wish moves the list
  useEffect(() => {
    // Nothing to do on the first render, nor when a parent hands back the index it has just got
    // from `onSnapToItem`. Scrolling then would interfere with the user's own movement.
    if (wantedIndex === newestShownIndex.current) return;
    // Noted before scrolling, so that the first scroll event can clear it again.
    missedIndex.current = wantedIndex;
    scrollTo(wantedIndex);
  }, [wantedIndex]);

  // Runs at every layout. The index stays noted until a scroll event comes, so an attempt without
  // effect is repeated at the next layout.
  const catchUp = () => {
    const index = missedIndex.current;
    if (index !== undefined) list.current?.scrollToIndex({ index, animated: false });
  };

  const followScrolling = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Cleared before the page is compared, because even a movement within the same page proves
    // that the list can scroll.
    missedIndex.current = undefined;
    const index = getPage(nativeEvent.contentOffset.x, interval, data.length);
    if (index === newestShownIndex.current) return;
    newestShownIndex.current = index;
    setShownIndex(index);
    // Called as soon as the list is past the middle between two items, not when it comes to rest.
    onSnapToItem?.(index);
  };

  // `extraData` makes the list draw its items again when only the active one has changed, as
  // `data` is the same then. `getItemLayout` lets it open at or jump to items that haven't been
  // measured. `props` come last and replace the settings above them; `onScroll` is left out of
  // their type because the shown index depends on it.
  return (
    <>
      <FlatList
        ref={list}
        data={data}
        renderItem={({ item, index }) => {
          if (!renderItem) throw new Error("renderItem is undefined");
          return (
            <CarouselItem
              index={index}
              total={data.length}
              isActive={index === shownIndex}
              width={itemWidth}
              style={itemContainerStyle}
            >
              {renderItem({ item, index })}
            </CarouselItem>
          );
        }}
        keyExtractor={(_item, index) => String(index)}
        extraData={shownIndex}
        horizontal={horizontal}
        initialScrollIndex={wantedIndex}
        getItemLayout={(_data, index) => ({ index, length: interval, offset: interval * index })}
        ItemSeparatorComponent={<View style={styles.gap} />}
        onLayout={catchUp}
        onScroll={followScrolling}
        scrollEventThrottle={16}
        // The browser snaps to the items themselves.
        pagingEnabled={!isBrowser}
        snapToInterval={interval}
        decelerationRate="fast"
        bounces={!isReducedMotionEnabled}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        accessibilityRole={isBrowser ? undefined : "adjustable"}
        style={styles.list}
        contentContainerStyle={styles.content}
        {...props}
      />
      {showPagination && (
        <>
          <Spacer size="gapXxl" />
          <Pagination length={data.length} activeIndex={shownIndex} onPress={scrollTo} />
        </>
      )}
    </>
  );
};
Carousel.displayName = "Carousel";
