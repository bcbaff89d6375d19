import { giveFocus } from "./giveFocus.web";
import type * as phone from "./screenReader";

/** Browsers don't tell pages whether a screen reader is on. */
export const isScreenReaderEnabled: typeof phone.isScreenReaderEnabled = async () => false;

/** In the browser the screen reader follows the keyboard's focus. */
export const focusScreenReader: typeof phone.focusScreenReader = (element) =>
  giveFocus(element as unknown as HTMLElement);
