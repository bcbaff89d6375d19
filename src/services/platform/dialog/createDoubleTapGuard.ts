/** The longest time that systems leave between the two presses. */
const DOUBLE_TAP_IN_MILLISECONDS = 500;

/**
 * To be called when a dialog opens. Tells whether a press in the dialog was still meant for the control
 * that opened it.
 */
export const createDoubleTapGuard = () => {
  const openedAt = performance.now();
  const control = document.activeElement?.getBoundingClientRect();

  return ({ clientX, clientY }: Pick<MouseEvent, "clientX" | "clientY">) =>
    control !== undefined &&
    performance.now() - openedAt < DOUBLE_TAP_IN_MILLISECONDS &&
    clientX >= control.left &&
    clientX <= control.right &&
    clientY >= control.top &&
    clientY <= control.bottom;
};
