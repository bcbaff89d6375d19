/*
 * Finds amounts with two decimals whose text is laid out over several lines.
 */
import type { Page } from "playwright-core";

/** Every amount of money that needs more than one line. */
export const findBrokenAmounts = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>("[dir=auto]")]
      .filter((text) => /^\D*\d[\d.,]*[.,]\d\d\D*$/.test(text.textContent))
      .filter((text) => {
        const range = document.createRange();
        range.selectNodeContents(text);
        // Rounding lets boxes of one line count once despite fractions of a pixel.
        return new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size > 1;
      })
      .map((text) => text.textContent),
  );
