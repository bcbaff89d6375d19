/*
 * Groups a booking's passes by flight and decides which group the deck shows. The start is the
 * requested flight if it has passes, else the one needed next. A press in the flight sheet goes
 * through `onSegmentPressed`, which first brings spread cards together and then swaps the group.
 */
import { type ComponentRef, type RefObject, useMemo, useRef, useState } from "react";
import type { ScrollView } from "react-native";
import { useStore } from "react-redux";
import { useAppSelector } from "@/state/hooks";
import type { RootState } from "@/state/RootState";
import type { BottomSheetHandle } from "@/ui/components/BottomSheet";
import { findNextPass } from "../selection/findNextPass";
import { getPassKey } from "../selection/flightKeys";
import { groupBoardingPassesBySegment } from "../selection/groupBoardingPassesBySegment";
import { selectBoardingPassesByBookingReference } from "../selection/selectBoardingPasses";
import type { BoardingPassCardHandle } from "./AnimatedBoardingPass";

export type Scroller = ComponentRef<typeof ScrollView>;

export interface Deck {
  boardingPassRefs: RefObject<(BoardingPassCardHandle | null)[]>;
  /** The row in which the cards lie side by side. */
  listRef: RefObject<Scroller | null>;
  isExpanded: boolean;
  setIsExpanded: (isExpanded: boolean) => void;
}

/** Half of the time that the cards take to come together. */
const SWITCH_DELAY = 250;

/** The flights of a booking's passes, and the one whose passes are shown. */
export function useBoardingPassSegments({
  bookingRef,
  flightKey,
  boardingPassRefs,
  listRef,
  isExpanded,
  setIsExpanded,
}: Deck & { bookingRef?: string; flightKey?: string }) {
  const { getState } = useStore<RootState>();
  const passes = useAppSelector((state) =>
    selectBoardingPassesByBookingReference(state, bookingRef),
  );
  const boardingPassesBySegment = useMemo(() => groupBoardingPassesBySegment(passes), [passes]);
  // Reads the store without subscribing: the next flight is worked out again when the passes
  // change, not when only a booking or the clock does.
  const nextKey = useMemo(() => {
    const next = findNextPass(getState(), passes);
    return next && getPassKey(next.pass);
  }, [getState, passes]);
  const [chosenKey, setChosenKey] = useState(() =>
    flightKey !== undefined && boardingPassesBySegment.has(flightKey) ? flightKey : nextKey,
  );
  const segmentRef = useRef<BottomSheetHandle>(null);

  // The chosen flight may have landed while another one is still ahead.
  const hasChosenSegment = chosenKey === undefined || boardingPassesBySegment.has(chosenKey);
  // If the chosen flight's passes are gone from the map, the next flight takes over without a
  // change of state.
  const selectedSegmentKey = hasChosenSegment ? chosenKey : nextKey;
  const boardingPasses =
    selectedSegmentKey === undefined ? undefined : boardingPassesBySegment.get(selectedSegmentKey);

  // The key of a switch that is still waiting for the cards; undefined when none is. A ref lets
  // timers that are already running read the latest press.
  const pressedKey = useRef<string>(undefined);

  function onSegmentPressed(segmentKey: string): void {
    // Compares with the waiting flight first, so that pressing it again starts no second switch,
    // while going back to the flight still shown is possible.
    if (segmentKey === (pressedKey.current ?? selectedSegmentKey)) return;
    pressedKey.current = segmentKey;
    const select = () => {
      // Presses on B and then C within 250 ms start two timers: the first selects C and empties
      // the ref, the second ends here.
      if (pressedKey.current === undefined) return;
      setIsExpanded(false);
      setChosenKey(pressedKey.current);
      pressedKey.current = undefined;
    };
    // Stacked cards have no way to go, so the switch needs no delay.
    if (!isExpanded) {
      select();
      return;
    }

    listRef.current?.scrollTo({ x: 0, animated: true });
    for (const card of boardingPassRefs.current) card?.collapse();
    setTimeout(select, SWITCH_DELAY);
  }

  return {
    segmentRef,
    openSegmentBottomSheet: () => segmentRef.current?.present(),
    closeSegmentBottomSheet: () => segmentRef.current?.dismiss(),
    onSegmentPressed,
    boardingPasses,
    boardingPassCount: boardingPasses?.length,
    hasMultipleSegments: boardingPassesBySegment.size > 1,
    boardingPassesBySegment,
    selectedSegmentKey,
  };
}
