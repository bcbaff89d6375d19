import type { Page } from "playwright-core";

/** Every text that reaches beyond the sides of the screen; `place` selects a part of the screen. */
export const findCutTexts = (page: Page, place = "body") =>
  page.evaluate(
    (selector) =>
      [...document.querySelectorAll<HTMLElement>(`${selector} [dir=auto]`)]
        .filter((text) => {
          const { left, right, width } = text.getBoundingClientRect();
          return width > 0 && (left < 0 || right > innerWidth || text.scrollWidth > width + 1);
        })
        .map((text) => text.textContent),
    place,
  );
