import { useCallback, useRef, useState } from "react";
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ViewStyle,
} from "react-native";
import { useAppWindow } from "@/services/platform/appWindow";
import { isIOSTablet } from "@/services/platform/platform";
import { getPage } from "@/ui/components/Carousel";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import {
  BOARDING_PASS_CARD_MARGIN_TOP_IN_VERTICAL,
  BOARDING_PASS_CARD_PADDING_RIGHT_IN_HORIZONTAL,
  BOARDING_PASS_PADDING,
  SEGMENT_BUTTON_HEIGHT,
} from "./deckLayout";
import type { Deck, Scroller } from "./useBoardingPassSegments";

interface DeckWithCards extends Deck {
  /** From the bottom of the stack to its top. */
  boardingPassIds: string[];
  hasMultipleSegments: boolean;
}

/** The end of a card's header that the next card in the stack may cover. */
const COVERED_HEADER_END = 4;
const PADDING = 2 * BOARDING_PASS_PADDING;
const DOTS_HEIGHT = 24;
const DOTS_ABOVE_BOTTOM = 40;
const SCROLL_DURATION = 500;

/** How far down a card its code reaches, with some room for larger texts. */
const CODE_END = 300;

/** How much of each covered card shows, where a long name or larger text has made its header higher. */
type ShownParts = Record<string, number>;

const getShownPart = (parts: ShownParts, id: string) =>
  parts[id] ?? BOARDING_PASS_CARD_MARGIN_TOP_IN_VERTICAL;

function getStackedTops(ids: string[], parts: ShownParts): number[] {
  let top = 0;
  return ids.map((id) => {
    const own = top;
    top += getShownPart(parts, id);
    return own;
  });
}

/** Below the card, or else over its lower part; on a phone on its side beside the code. */
function placeDots(cardTop: number, cardHeight: number, bodyHeight: number): ViewStyle {
  const below = cardTop + cardHeight + PADDING;
  if (below <= bodyHeight - DOTS_HEIGHT) return { top: below };
  const isBesideCode = bodyHeight - DOTS_ABOVE_BOTTOM - DOTS_HEIGHT < cardTop + CODE_END;
  return {
    bottom: DOTS_ABOVE_BOTTOM,
    ...(isBesideCode && { alignItems: "flex-end", paddingRight: PADDING }),
  };
}

const getBottomInset = ({ safeAreaInsets }: StyleContext) => safeAreaInsets.bottom;

/** Sizes and movements of the deck. */
export function useBoardingPassUIHandlers({
  boardingPassIds,
  boardingPassRefs,
  isExpanded,
  listRef,
  setIsExpanded,
  hasMultipleSegments,
}: DeckWithCards) {
  const { height, width } = useAppWindow();
  const bottomInset = useThemeAwareObject(getBottomInset);
  const [body, setBody] = useState({ height: 0, width: 0 });
  const [cardHeight, setCardHeight] = useState(0);
  const [shownParts, setShownParts] = useState<ShownParts>({});
  // Kept as a card, so that a pass that arrives doesn't push it off the screen.
  const [activeCard, setActiveCard] = useState<number>();
  const stackRef = useRef<Scroller>(null);
  const pagination = useRef<ReturnType<typeof setTimeout>>(undefined);
  const spreading = useRef<ReturnType<typeof setTimeout>>(undefined);

  const boardingPassCount = boardingPassIds.length;
  const lastIndex = boardingPassCount - 1;
  const stackedTops = getStackedTops(boardingPassIds, shownParts);
  const activeIndex = Math.max(0, lastIndex - (activeCard ?? lastIndex));
  const cardWidth = (isIOSTablet ? body.width : width) - PADDING;
  const interval = cardWidth + BOARDING_PASS_CARD_PADDING_RIGHT_IN_HORIZONTAL;

  const contentContainerStyle: ViewStyle = isExpanded
    ? { width: lastIndex * interval + cardWidth + PADDING }
    : {
        height: cardHeight + PADDING + (stackedTops[lastIndex] ?? 0) + bottomInset,
      };

  const cardTop = BOARDING_PASS_PADDING + (hasMultipleSegments ? SEGMENT_BUTTON_HEIGHT : 0);
  const paginationContainerStyle = placeDots(cardTop, cardHeight, body.height - bottomInset);

  /** The pressed card stays under the finger, the others move away to its sides. */
  function handleBoardingPassPress(index: number): void {
    if (isExpanded) return;
    setActiveCard(index);
    setIsExpanded(true);
    stackRef.current?.scrollTo({ y: 0, animated: true });
    spreading.current = setTimeout(() => {
      spreading.current = undefined;
      const x = (lastIndex - index) * interval;
      listRef.current?.scrollTo({ x, animated: false });
      for (const card of boardingPassRefs.current) card?.expand(x);
    });
  }

  // The highest card counts: marks and long texts make one higher than the next.
  const handleLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) =>
      setCardHeight((highest) => Math.max(highest, nativeEvent.layout.height)),
    [],
  );

  const handleHeaderLayout = useCallback((id: string, { nativeEvent }: LayoutChangeEvent) => {
    const shown = Math.max(
      nativeEvent.layout.height - COVERED_HEADER_END,
      BOARDING_PASS_CARD_MARGIN_TOP_IN_VERTICAL,
    );
    setShownParts((parts) =>
      getShownPart(parts, id) === shown ? parts : { ...parts, [id]: shown },
    );
  }, []);

  const handleContainerLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setBody(nativeEvent.layout),
    [],
  );

  function handleHorizontalScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    if (!isExpanded || pagination.current !== undefined) return;
    const page = getPage(nativeEvent.contentOffset.x, interval, boardingPassCount);
    if (page !== activeIndex) setActiveCard(lastIndex - page);
  }

  function handlePaginationPress(page: number): void {
    clearTimeout(pagination.current);
    pagination.current = setTimeout(() => {
      pagination.current = undefined;
    }, SCROLL_DURATION);
    setActiveCard(lastIndex - page);
    listRef.current?.scrollTo({ x: page * interval, animated: true });
  }

  /** Other cards or another window put the same card elsewhere. */
  function handleContentSizeChange(): void {
    if (!isExpanded || spreading.current !== undefined) return;
    listRef.current?.scrollTo({ x: activeIndex * interval, animated: false });
  }

  return {
    height,
    cardWidth,
    stackedTops,
    interval,
    stackRef,
    contentContainerStyle,
    paginationContainerStyle,
    activeIndex,
    handleBoardingPassPress,
    handleLayout,
    handleHeaderLayout,
    handlePaginationPress,
    handleHorizontalScroll,
    handleContainerLayout,
    handleContentSizeChange,
  };
}
