/** The day to which the keyboard has led. Drawn once more after scrolling, it leaves the focus alone. */
export interface FocusTarget {
  date: string;
  /** Takes what is drawn around the day's button. */
  focusInside: (element: unknown) => void;
}

export const createFocusTarget = (date: string): FocusTarget => {
  let isAwaited = true;
  return {
    date,
    focusInside: (element) => {
      if (!element || !isAwaited) return;
      isAwaited = false;
      (element as HTMLElement).querySelector("button")?.focus();
    },
  };
};
