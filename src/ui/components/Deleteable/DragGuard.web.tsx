import { type ComponentRef, type PropsWithChildren, useEffect, useRef } from "react";
import { View } from "react-native";
import { installStyles } from "@/services/platform/installStyles.web";
import type { DragGuardProps } from "./DragGuard";

/** From here on the row follows the pointer. */
const DRAG_DISTANCE = 10;

/**
 * The gesture library means to leave vertical drags to the browser, but forgets it while it sets its
 * gestures up. Then no finger on a row could scroll the list.
 */
const rowStyles = `
  [style*="touch-action: none"]:has([data-draggable-row]) { touch-action: pan-y !important; }
`;

/** Keeps a drag, and the click that closes an open row, from pressing what lies in the row. */
export const DragGuard = ({ isOpen, children }: PropsWithChildren<DragGuardProps>) => {
  const box = useRef<ComponentRef<typeof View>>(null);

  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    installStyles(rowStyles);
    element.dataset.draggableRow = "";
    const listeners = new AbortController();
    const capture = { capture: true, signal: listeners.signal };
    let start: number | undefined;
    let isForRow = false;

    const begin = ({ clientX }: PointerEvent) => {
      start = clientX;
      isForRow = isOpen.current;
    };
    const move = ({ clientX }: PointerEvent) => {
      if (start === undefined || isForRow || Math.abs(clientX - start) < DRAG_DISTANCE) return;
      isForRow = true;
      // Ends the press, as a drag of the browser's own would.
      element.firstElementChild?.dispatchEvent(new MouseEvent("dragstart", { bubbles: true }));
    };
    const end = () => {
      start = undefined;
    };
    const click = (event: MouseEvent) => {
      const isFromKeyboard = event.detail === 0;
      if (!isForRow || isFromKeyboard) return;
      event.preventDefault();
      event.stopPropagation();
    };

    element.addEventListener("pointerdown", begin, capture);
    element.addEventListener("click", click, capture);
    window.addEventListener("pointermove", move, capture);
    window.addEventListener("pointerup", end, capture);
    window.addEventListener("pointercancel", end, capture);
    return () => listeners.abort();
  }, [isOpen]);

  return <View ref={box}>{children}</View>;
};
