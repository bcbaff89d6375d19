import type * as phone from "./focusScreenReader";

/** In the browser the screen reader follows the keyboard's focus, which plain texts don't take by themselves. */
export const focusScreenReader: typeof phone.focusScreenReader = (element) => {
  const node = element as unknown as HTMLElement;
  if (!node.hasAttribute("tabindex")) node.tabIndex = -1;
  node.focus();
};
