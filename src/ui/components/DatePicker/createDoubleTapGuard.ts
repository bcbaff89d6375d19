import type { MouseEvent } from "react";

/** The longest time that systems leave between the two presses. */
const DOUBLE_TAP_IN_MILLISECONDS = 500;

/**
 * To be called when a dialog opens. Tells whether a press in the dialog was still meant for the field
 * that opened it.
 */
export const createDoubleTapGuard = () => {
  const openedAt = performance.now();
  const field = document.activeElement?.getBoundingClientRect();

  return ({ clientX, clientY }: MouseEvent) =>
    field !== undefined &&
    performance.now() - openedAt < DOUBLE_TAP_IN_MILLISECONDS &&
    clientX >= field.left &&
    clientX <= field.right &&
    clientY >= field.top &&
    clientY <= field.bottom;
};
