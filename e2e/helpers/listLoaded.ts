import type { Page } from "playwright-core";

/** The addresses of what the page has loaded since its start. */
export const listLoaded = (page: Page): Promise<string[]> =>
  page.evaluate(() => performance.getEntriesByType("resource").map(({ name }) => name));
