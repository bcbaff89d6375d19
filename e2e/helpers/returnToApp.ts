import type { Page } from "playwright-core";

/** The passenger was in another app and is back. */
export const returnToApp = async (page: Page) => {
  for (const state of ["hidden", "visible"]) {
    await page.evaluate((visibility) => {
      Object.defineProperty(document, "visibilityState", { configurable: true, value: visibility });
      document.dispatchEvent(new Event("visibilitychange"));
    }, state);
  }
};
