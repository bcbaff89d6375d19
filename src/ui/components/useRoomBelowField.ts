import { type RefObject, useCallback } from "react";
import {
  Keyboard,
  type ScrollViewInstance,
  type ScrollViewProps,
  TextInput,
  type ViewStyle,
} from "react-native";
import { isBrowser, isIOS } from "@/services/platform/platform";

/** For what is wrong with the field. */
export const ROOM_BELOW_FIELD = 64;

const browserProps = { style: { scrollPaddingBottom: ROOM_BELOW_FIELD } as ViewStyle };

/** The keyboard lies over a form on iOS; on Android the form ends above it. */
const getCoveredHeight = () => (isIOS ? (Keyboard.metrics()?.height ?? 0) : 0);

/**
 * Gives the props with which a scroll view keeps room below the field that has the focus. Phones by themselves
 * bring no more than the field above the keyboard.
 */
export const useRoomBelowField = (
  scrollView: RefObject<ScrollViewInstance | null>,
): ScrollViewProps => {
  const makeRoom = useCallback(() => {
    const view = scrollView.current;
    const content = view?.getInnerViewRef();
    const field = TextInput.State.currentlyFocusedInput();
    if (!view || !content || !field) return;
    field.measureLayout(content, (_left, top, _width, height) => {
      const visibleHeight = view.clientHeight - getCoveredHeight();
      // A field that is higher than what is visible keeps its beginning.
      const offset = Math.min(top, top + height + ROOM_BELOW_FIELD - visibleHeight);
      if (offset > view.scrollTop) view.scrollTo({ y: offset });
    });
  }, [scrollView]);

  return isBrowser
    ? browserProps
    : { onFocus: makeRoom, onKeyboardDidShow: makeRoom, onLayout: makeRoom };
};
