/*
 * Moves focus between the tabs of a row with the left and right arrow keys, without choosing one.
 */
import type { KeyboardEvent } from "react";

const steps: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };

export const moveFocusByArrowKeys: object = {
  onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLElement>) => {
    const step = steps[key];
    if (!step) return;
    const tabs = [...currentTarget.querySelectorAll<HTMLElement>('[role="tab"]')];
    const focused = tabs.indexOf(document.activeElement as HTMLElement);
    // Wraps at both ends: of three tabs, 2 + 1 gives 0, and 0 - 1 stays -1, which at() reads as
    // the last.
    tabs.at((focused + step) % tabs.length)?.focus();
  },
};
