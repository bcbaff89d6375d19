import type { Page } from "playwright-core";

const FILES = ["MoreScreen", "BoardingPassModal", "referenceTexts", "appIcon", "tsaPreCheck"];
/** For the pieces that these files share with others, which are fetched beside them. */
const TIME_FOR_PIECES = 500;

/** Waits until an app with stored boarding passes has everything that shows them. */
export const waitForPassFiles = async (page: Page) => {
  await page.waitForFunction(
    (files) =>
      files.every((file) =>
        performance.getEntriesByType("resource").some(({ name }) => name.includes(file)),
      ),
    FILES,
  );
  await page.waitForTimeout(TIME_FOR_PIECES);
};
