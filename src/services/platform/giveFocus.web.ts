/** A text field that gets the focus there opens the keyboard. */
export const isTouchScreen = () => matchMedia("(pointer: coarse)").matches;

/**
 * Gives the browser's focus without scrolling, also to texts, which don't take it by themselves. After
 * typing, browsers would draw a ring around the control even for those who only touch.
 */
export const giveFocus = (element: HTMLElement) => {
  if (element.tabIndex < 0 && !element.hasAttribute("tabindex")) {
    element.tabIndex = -1;
    element.style.outline = "none";
  }
  element.focus({ preventScroll: true, ...(isTouchScreen() && { focusVisible: false }) });
};
