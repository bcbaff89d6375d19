import type { Page } from "playwright-core";
import { control, type Language, openApp } from "./helpers/harness";
import { holdAnswers } from "./helpers/holdAnswers";
import { waitUntilStored } from "./helpers/waitUntilStored";

const openMore = async (language: Language, size?: { width: number; height: number }) => {
  const passenger = await openApp({ language, size });
  await passenger.page.getByTestId("tab_bar_button_more").click();
  return passenger;
};

const openRow = (page: Page, name: string) => page.getByTestId(`more_screen_${name}`).click();

const getPage = (page: Page) => page.frameLocator("iframe");

test("language and currency are changed and hold after a restart", async () => {
  const { page } = await openMore("en-GB");
  await openRow(page, "language");
  await page.getByRole("radio", { name: "German (Austria)" }).click();
  await page.getByRole("radio", { name: "Deutsch (Österreich)", checked: true }).waitFor();
  await page.getByRole("button", { name: "Zurück" }).click();

  await openRow(page, "currency");
  const currencies = page.getByRole("dialog");
  await currencies.getByRole("radio", { name: /CHF/ }).first().click();
  await currencies.getByRole("button", { name: "Fertig" }).click();
  await currencies.waitFor({ state: "detached" });
  await waitUntilStored(page, ({ root }) => root?.includes('"id":"CHF"') ?? false);

  await page.reload();
  await page.getByRole("tab", { name: "Mehr" }).click();
  await openRow(page, "currency");
  await currencies.getByRole("radio", { name: /CHF/, checked: true }).first().waitFor();
});

test.each<[Language, string, string, string]>([
  ["de-DE", "Hilfe und Kontakt", "Gepäck", "Gepäck und Tiere"],
  ["en-GB", "Help and contact", "Baggage", "Baggage and animals"],
])("%s: one goes on in a web page and comes back", async (language, first, link, second) => {
  const { page } = await openMore(language);
  await openRow(page, "faq");
  await getPage(page).getByRole("heading", { name: first }).waitFor();
  await getPage(page).getByRole("link", { name: link, exact: true }).click();
  await getPage(page).getByRole("heading", { name: second }).waitFor();

  await page
    .getByRole("button", { name: language === "de-DE" ? "Zurück" : "Back" })
    .last()
    .click();
  await getPage(page).getByRole("heading", { name: first }).waitFor();
  await page.goBack();
  await page.getByTestId("tab_screen_more").waitFor();
});

test.each<[Language, string, string]>([
  ["de-DE", "Abbrechen", "OK"],
  ["en-GB", "No", "Yes"],
])("%s: only a yes leads out of the app", async (language, no, yes) => {
  const { page, context } = await openMore(language, { width: 360, height: 640 });
  const question = page.getByRole("alertdialog");
  await page.getByRole("link", { name: /instagram/ }).click();
  await question.getByRole("button", { name: no }).click();
  await question.waitFor({ state: "detached" });
  expect(context.pages()).toHaveLength(1);

  await openRow(page, "skarvo_holidays");
  const opened = context.waitForEvent("page");
  await question.getByRole("button", { name: yes }).click();
  const outside = await opened;
  await outside.getByText("Sun & Suitcase").waitFor();
  expect(new URL(outside.url()).hostname).toBe("127.0.0.1");
});

test("a website without an address, or out of reach, can be tried again", async () => {
  await control("PATCH", "config", { website_host: null });
  const { page } = await openMore("en-GB");
  await openRow(page, "contact");
  await page.getByText("Something went wrong", { exact: true }).waitFor();
  await page.getByRole("button", { name: "Try again" }).waitFor();

  await control("POST", "reset");
  await control("PUT", "faults", [{ path: "/website", drop: true }]);
  await page.reload();
  await page.getByTestId("tab_bar_button_more").click();
  await openRow(page, "contact");
  await page.getByText("No connection", { exact: true }).waitFor();
  await control("PUT", "faults", []);
  await page.getByRole("button", { name: "Try again" }).click();
  await getPage(page).getByRole("heading", { name: "Help and contact" }).waitFor();
});

test("a page opened before the configuration has come appears with it", async () => {
  const release = await holdAnswers("/remote-config");
  const { page } = await openMore("en-GB");
  await openRow(page, "contact");
  await page.getByText("Something went wrong", { exact: true }).waitFor();
  await release();
  await getPage(page).getByRole("heading", { name: "Help and contact" }).waitFor();
});
