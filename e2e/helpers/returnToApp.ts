import type { Page } from "playwright-core";

/** The passenger was in another app and is back, at a later time if one is given. */
export const returnToApp = async (page: Page, time?: number) => {
  for (const state of ["hidden", "visible"]) {
    if (state === "visible" && time !== undefined) await page.clock.setSystemTime(time);
    await page.evaluate((visibility) => {
      Object.defineProperty(document, "visibilityState", { configurable: true, value: visibility });
      document.dispatchEvent(new Event("visibilitychange"));
    }, state);
  }
};
