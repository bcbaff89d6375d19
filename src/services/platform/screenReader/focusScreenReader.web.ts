import { giveFocus } from "../screenFocus";
import type * as phone from "./focusScreenReader";

/** In the browser the screen reader follows the keyboard's focus. */
export const focusScreenReader: typeof phone.focusScreenReader = (element) =>
  giveFocus(element as unknown as HTMLElement);
