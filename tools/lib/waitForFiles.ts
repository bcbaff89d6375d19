import type { Page } from "playwright-core";

/** For the pieces that these files share with others, which are fetched beside them. */
const TIME_FOR_PIECES = 500;

/** Waits until the app has fetched files of its own, by parts of their names. */
export const waitForFiles = async (page: Page, files: readonly string[]) => {
  await page.waitForFunction(
    (names) =>
      names.every((file) =>
        performance.getEntriesByType("resource").some(({ name }) => name.includes(file)),
      ),
    files,
  );
  await page.waitForTimeout(TIME_FOR_PIECES);
};
