import type { Page } from "playwright-core";

/** Searches the long list of a form field and takes one of its rows. */
export const chooseFromList = async (
  page: Page,
  label: string | RegExp,
  term: string,
  row: string,
) => {
  await page.getByRole("button", { name: label }).filter({ visible: true }).tap();
  const sheet = page.getByRole("dialog");
  await sheet.getByRole("textbox").fill(term);
  await sheet.getByRole("button", { name: row, exact: true }).tap();
  await sheet.waitFor({ state: "detached" });
};
