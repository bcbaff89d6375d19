/*
 * Listens for the focus of the browser window and returns the function that ends the listening.
 */
import type * as phone from "./windowFocus";

export const subscribeToWindowFocus: typeof phone.subscribeToWindowFocus = (onFocus) => {
  window.addEventListener("focus", onFocus);
  return () => window.removeEventListener("focus", onFocus);
};
