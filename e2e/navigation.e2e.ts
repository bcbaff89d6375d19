import { type Language, openApp } from "./harness";

test.each<[Language, string[]]>([
  ["de-DE", ["Home", "Reisen", "Buchen", "Postfach", "Mehr"]],
  ["en-GB", ["Home", "Travel", "Book", "Inbox", "More"]],
])("%s: the browser's back button returns from any tab to the first", async (language, tabs) => {
  const { page } = await openApp({ language });
  await page.getByRole("tablist").waitFor();
  expect(await page.getByRole("tab").allInnerTexts()).toEqual(tabs);

  for (const name of tabs.slice(1)) {
    await page.getByRole("tab", { name }).tap();
    await page.getByRole("tab", { name, selected: true }).waitFor();
  }
  await page.evaluate(() => history.back());
  await page.getByRole("tab", { name: tabs[0], selected: true }).waitFor();
});
