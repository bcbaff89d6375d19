import { useEffect } from "react";
import { makeDraggable } from "./makeDraggable";
import type * as phone from "./useMouseDrag";

export const useMouseDrag: typeof phone.useMouseDrag = (list, interval) => {
  useEffect(() => {
    const scroller: HTMLElement | undefined = list.current?.getScrollableNode();
    return scroller && makeDraggable(scroller, interval);
  }, [list, interval]);
};
