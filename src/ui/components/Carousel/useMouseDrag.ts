import type { RefObject } from "react";

interface Scroller {
  getScrollableNode: () => unknown;
}

/** Fingers drag a list by themselves; only the browser's mouse doesn't. */
export const useMouseDrag = (_list: RefObject<Scroller | null>, _interval: number): void => {};
