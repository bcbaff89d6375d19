import type { Page } from "playwright-core";

/** Longer than any text slides or grows into its place. */
const TIME_TO_SETTLE = 2_000;

const findNow = (page: Page, place: string) =>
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

/** Every text that reaches beyond the sides of the screen; `place` selects a part of the screen. */
export const findCutTexts = async (page: Page, place = "body") => {
  const end = Date.now() + TIME_TO_SETTLE;
  let texts = await findNow(page, place);
  while (texts.length > 0 && Date.now() < end) {
    await page.waitForTimeout(100);
    texts = await findNow(page, place);
  }
  return texts;
};
