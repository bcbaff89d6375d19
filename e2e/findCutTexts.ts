import type { Page } from "playwright-core";

/** Every text of the screen that reaches beyond its sides. */
export const findCutTexts = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>("[dir=auto]")]
      .filter((text) => {
        const { left, right, width } = text.getBoundingClientRect();
        return width > 0 && (left < 0 || right > innerWidth || text.scrollWidth > width + 1);
      })
      .map((text) => text.textContent),
  );
