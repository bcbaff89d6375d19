import { useEffect } from "react";
import { makeDraggable } from "./makeDraggable";
import type * as phone from "./useMouseDrag";

export const useMouseDrag: typeof phone.useMouseDrag = (list, interval) => {
  useEffect(() => {
    const scroller = list.current?.getScrollableNode() as HTMLElement | undefined;
    return scroller && makeDraggable(scroller, interval);
  }, [list, interval]);
};
