/*
 * Tests the calendar of departure dates: whether days stand under the right weekday, and what the
 * passenger sees while dates fail, load or can't be reached. Both tests get there through
 * openDates, which searches for a route and hands back the page together with its context. Free
 * days serve as the measure throughout, since none may be offered until the service has answered.
 */
import type { Page } from "playwright-core";
import { findCutTexts } from "./helpers/findCutTexts";
import { control, openApp } from "./helpers/harness";
import { holdAnswers } from "./helpers/holdAnswers";
import { openBookTab } from "./helpers/repeatSearch";

const SERVICE = "/services/departureDates";

const openDates = async (
  options: Parameters<typeof openApp>[0],
  [origin, destination]: [string, string],
) => {
  const passenger = await openApp(options);
  const { page } = passenger;
  await openBookTab(page);
  await page.getByRole("button", { name: /^(Book a flight|Flug buchen)$/ }).tap();
  await page.getByTestId("departure_search_input").fill(origin);
  await page.getByText(origin, { exact: true }).tap();
  await page.getByTestId("destination_search_input").fill(destination);
  await page.getByText(destination, { exact: true }).last().tap();
  await page.getByTestId("title").waitFor();
  return passenger;
};

/**
 * Days that can't be chosen carry aria-disabled, so a count of zero can also mean a calendar that
 * is drawn but offers nothing.
 */
const getFreeDays = (page: Page) =>
  page.locator("button[data-testid^=calendar_date_]:not([aria-disabled=true])");

/** The names over the columns in which days can be chosen, and those that the days give themselves. */
const readFreeWeekdays = (page: Page) =>
  page.evaluate(() => {
    const getCentre = (element: Element) => {
      const box = element.getBoundingClientRect();
      return box.left + box.width / 2;
    };
    const names = [...document.querySelectorAll("[data-testid=calendar_week_days] [dir=auto]")];
    const days = [
      ...document.querySelectorAll("button[data-testid^=calendar_date_]:not([aria-disabled=true])"),
    ];
    const found = days.map((day) => {
      // A name belongs to a day when their centres lie less than 5 pixels apart. Without a match
      // the text begins with "undefined", which fails the comparison.
      const name = names.find((other) => Math.abs(getCentre(other) - getCentre(day)) < 5);
      // The label is cut at its first comma, so a Friday under the column "Fr" yields "Fr Friday".
      return `${name?.textContent} ${day.getAttribute("aria-label")?.split(",").at(0)}`;
    });
    // Many days give the same pair, so the set keeps one of each, and sorting makes the result
    // independent of which day comes first.
    return { first: names.at(0)?.textContent, found: [...new Set(found)].sort() };
  });

// The zones lie on both sides of UTC, where a date mixed up between local time and UTC would slip
// in opposite directions. The languages cover weeks that begin on Monday and on Sunday.
test.each([
  ["Pacific/Auckland", "en-GB", "Mo"],
  ["Europe/Berlin", "en-CA", "Su"],
  ["America/Los_Angeles", "en-CA", "Su"],
  ["America/Los_Angeles", "en-GB", "Mo"],
] as const)("%s, %s: each day stands under its name", async (timeZone, language, first) => {
  // A season of Mondays and Fridays that begins in four months.
  const { page } = await openDates({ timeZone, language }, ["STR", "OLB"]);
  const day = getFreeDays(page).first();
  await day.waitFor();
  expect(await readFreeWeekdays(page)).toEqual({ first, found: ["Fr Friday", "Mo Monday"] });

  const date = (await day.getAttribute("data-testid"))?.slice("calendar_date_".length) ?? "";
  await day.tap();
  await page.getByTestId(`calendar_date_${date}_selected`).waitFor();
  const shown = await page.getByRole("textbox", { name: "Outbound" }).inputValue();
  // Just the first two and last four characters are compared, so what stands between them may
  // differ in the field.
  expect(shown.slice(0, 2)).toBe(date.slice(0, 2));
  expect(shown.slice(-4)).toBe(date.slice(-4));
});

test.each([
  ["de-DE", "Erneut versuchen", /Laden der Abflugdaten/, "Keine Verbindung"],
  ["en-GB", "Try again", /loading outbound dates/, "No connection"],
] as const)("%s: days that fail, take long or are out of reach", async (...texts) => {
  const [language, retry, failure, offline] = texts;
  await control("PUT", "faults", [{ path: SERVICE, status: 503 }]);
  const size = { width: 360, height: 640 };
  const { page, context } = await openDates({ language, size }, ["FRA", "CUN"]);
  await page.getByText(failure).waitFor();
  expect(await getFreeDays(page).count()).toBe(0);
  expect(await findCutTexts(page)).toEqual([]);

  // Holding the answer back keeps the loading state on the screen until it has been checked.
  const release = await holdAnswers(SERVICE);
  await page.getByRole("button", { name: retry }).tap();
  await page
    .getByTestId(/_skeleton_bone$/)
    .first()
    .waitFor();
  expect(await getFreeDays(page).count()).toBe(0);
  await release();
  await getFreeDays(page).first().waitFor();
  expect(await page.getByText(failure).count()).toBe(0);

  // The days of the way back are asked for without a connection.
  await context.setOffline(true);
  await getFreeDays(page).first().tap();
  await page.getByText(offline).waitFor();
  expect(await getFreeDays(page).count()).toBe(0);
  await context.setOffline(false);
  // Nothing is tapped here: once the connection is back, the days have to load by themselves.
  await getFreeDays(page).first().waitFor();
  expect(await page.getByText(offline).count()).toBe(0);
});
