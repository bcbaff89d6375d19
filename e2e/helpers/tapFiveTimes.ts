import type { Locator } from "playwright-core";

/** One by one, the taps might come too slowly on a busy machine. */
export const tapFiveTimes = (target: Locator) =>
  target.evaluate((element: HTMLElement) => {
    for (let taps = 0; taps < 5; taps += 1) element.click();
  });
