/*
 * Follows a passenger through the flight search from the book tab: origin, destination, days, trip
 * type and passengers, and airports that are near, slow or unavailable. Journeys over `views` run
 * once in German on a small phone and once in English on a larger one. Earlier screens can stay in
 * the page beneath the present one, so locators often take the last match. Here press taps at
 * once, so pauses are set by hand where one tap follows another closely. count() doesn't wait
 * either, so an awaited sign of the new state comes before it.
 */
import type { Page } from "playwright-core";
import { dragByFinger } from "./helpers/dragByFinger";
import { findCutTexts } from "./helpers/findCutTexts";
import { control, type Language, openApp } from "./helpers/harness";
import { holdAnswers } from "./helpers/holdAnswers";
import { createSearchedState, openBookTab } from "./helpers/repeatSearch";
import { waitOutDoubleTap } from "./helpers/waitOutDoubleTap";

const phone = { width: 412, height: 915 };
const smallPhone = { width: 360, height: 640 };
const views: [Language, typeof phone][] = [
  ["de-DE", smallPhone],
  ["en-GB", phone],
];

const texts = {
  "de-DE": {
    start: "Flug buchen",
    oneWay: "Nur Hinflug",
    done: "Fertig",
    origins: "Flughäfen in Deutschland",
    nearby: "Flughäfen in der Nähe",
    close: "Schließen",
    counters: [/: weniger$/, /: mehr$/],
    groups: "Gruppenbuchung",
    retry: "Erneut versuchen",
    inbound: "Rückflug",
    cancel: "Abbrechen",
  },
  "en-GB": {
    start: "Book a flight",
    oneWay: "One way",
    done: "Done",
    origins: "Airports in Germany",
    nearby: "Nearby airports",
    close: "Close",
    counters: [/: fewer$/, /: more$/],
    groups: "Group Booking",
    retry: "Try again",
    inbound: "Inbound",
    cancel: "Cancel",
  },
} satisfies Record<Language, object>;

const openAtBookTab = async (options: Parameters<typeof openApp>[0]) => {
  const passenger = await openApp(options);
  await openBookTab(passenger.page);
  return passenger;
};
const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).tap();
/** The screen below keeps its list. */
const chooseAirport = (page: Page, code: string) =>
  page.getByText(code, { exact: true }).last().tap();
const getFreeDays = (page: Page) =>
  page.locator('[data-testid^="calendar_date_"][role=button]:not([aria-disabled=true])');

/** Runs in the page, where the second text comes while the rows for the first are being measured. */
const typeAsRowsAreMeasured = () => {
  const field = document.querySelector<HTMLInputElement>("[data-testid=departure_search_input]");
  // Selecting first makes the new text replace the old, so the field holds munich and not mmunich;
  // execCommand raises the input event that typing would, which setting the value from a script
  // doesn't.
  const type = (text: string) => {
    field?.focus();
    field?.select();
    document.execCommand("insertText", false, text);
  };
  type("m");
  // An observer reports once soon after it starts to observe, after layout and before painting,
  // which is when sizes are reported to the page's other observers too. Disconnecting first keeps
  // a resize caused by the typing from typing again.
  const observer = new ResizeObserver(() => {
    observer.disconnect();
    type("munich");
  });
  observer.observe(document.body);
};
const AIRPORTS = "/services/airports";

test.each(views)(
  "%s: a round trip, then a one-way trip, up to the chosen days",
  async (...view) => {
    const [language, size] = view;
    const text = texts[language];
    const { page } = await openAtBookTab({ language, size });
    expect(await findCutTexts(page, "[data-testid=search_widget_form]")).toEqual([]);
    await press(page, text.start);
    await page.getByText(text.origins).waitFor();
    await page.getByTestId("departure_search_input").fill("hamb");
    await chooseAirport(page, "HAM");
    await page.getByTestId("destination_search_input").fill("palma");
    // Two quick clicks on the same row: a second screen opened by the second one would show up
    // when going back below.
    await page.getByText("PMI", { exact: true }).dblclick();
    await getFreeDays(page).nth(1).tap();
    await page.getByRole("textbox", { name: text.inbound }).waitFor();
    await waitOutDoubleTap(page);
    await getFreeDays(page).last().tap();
    await page.getByTestId("sticky_bottom_content").last().getByText(/ - /).waitFor();
    expect(await findCutTexts(page)).toEqual([]);

    // The double tap has opened one screen.
    await page.goBack();
    await page.getByTestId("destination_search_input").waitFor();
    await page.goBack();
    await page.goBack();
    await page.getByTestId("search_widget_trip_type").tap();
    await page.getByRole("radio", { name: text.oneWay }).tap();
    await press(page, text.done);
    await waitOutDoubleTap(page);
    await press(page, text.start);
    await chooseAirport(page, "FRA");
    await chooseAirport(page, "CUN");
    await getFreeDays(page).first().tap();
    await page.getByTestId("sticky_bottom_content").last().getByText(text.oneWay).waitFor();
    expect(await page.getByRole("textbox", { name: text.inbound }).count()).toBe(0);
  },
);

test("typing while the page is busy with the last results shows the next ones", async () => {
  const { page } = await openAtBookTab({});
  const errors: Error[] = [];
  // Registered before the typing, as errors thrown earlier than the listener would be lost.
  page.on("pageerror", (error) => errors.push(error));
  await press(page, texts["en-GB"].start);
  await page.getByText(texts["en-GB"].origins).waitFor();
  await page.evaluate(typeAsRowsAreMeasured);
  // MUC may be in the first results as well, so it is the leaving of HAM that tells that the
  // second text has been applied.
  await page.getByText("HAM", { exact: true }).waitFor({ state: "detached" });
  await chooseAirport(page, "MUC");
  await page.getByTestId("destination_search_input").waitFor();
  expect(errors).toEqual([]);
});

test("a finger that begins on the recent searches scrolls the page", async () => {
  const { page } = await openAtBookTab({ size: smallPhone, state: createSearchedState() });
  const search = page.getByTestId("recent_searches_widget").getByRole("button");
  const { y } = (await search.boundingBox()) ?? { y: 0 };
  // The finger starts 10 pixels inside the button and moves 120 up. A page that follows puts the
  // button's top above its old y, whereas a button that keeps the gesture leaves it in place.
  await dragByFinger(page, { x: 100, y: y + 10 }, { x: 100, y: y - 110 });
  await page.waitForFunction(
    (top) => {
      const button = document.querySelector("[data-testid=recent_searches_widget] button");
      return button && button.getBoundingClientRect().top < top;
    },
    y,
    { timeout: 5000 },
  );
});

test.each(views)("%s: nine passengers at most, more as a group", async (...view) => {
  const [language, size] = view;
  const text = texts[language];
  const { page, context } = await openAtBookTab({ language, size });
  await page.getByTestId("search_widget_passengers").tap();
  const sheet = page.getByRole("dialog");
  // Both patterns match one button for each kind of passenger, so first(), nth(2) and last()
  // choose the kind.
  const [less, more] = text.counters.map((name) => sheet.getByRole("button", { name }));
  expect(await less?.first().isDisabled()).toBe(true);
  await more?.last().tap();
  await sheet
    .getByText(/Infant|Kleinkind/)
    .last()
    .waitFor();
  // With one infant added to the one passenger there from the start, no second infant is possible.
  expect(await more?.last().isDisabled()).toBe(true);
  // 1 at the start, 1 infant and 7 of the third kind make 9, the number the book tab must show at
  // the end.
  for (let added = 0; added < 7; added++) await more?.nth(2).tap();
  await press(page, text.groups);
  for (const button of (await more?.all()) ?? []) expect(await button.isDisabled()).toBe(true);
  expect(await findCutTexts(page, "[role=dialog]")).toEqual([]);

  // The promise exists before the tap so that the new page can't open unnoticed.
  const opened = context.waitForEvent("page");
  await waitOutDoubleTap(page);
  await page.getByRole("alertdialog").getByRole("button").last().tap();
  const market =
    language === "de-DE" ? "/de/group-booking?currency=EUR" : "/eu/group-booking?currency=GBP";
  expect((await opened).url()).toContain(market);

  await press(page, text.done);
  await sheet.waitFor({ state: "detached" });
  await page.getByTestId("search_widget_passengers").getByText(/^9 /).waitFor();
});

test.each(views)("%s: towards a top destination, left half-way", async (...view) => {
  const [language, size] = view;
  const text = texts[language];
  const { page } = await openAtBookTab({ language, size });
  const question = page.getByRole("alertdialog");
  const answer = async (name: string) => {
    await waitOutDoubleTap(page);
    await question.getByRole("button", { name, exact: true }).tap();
    await question.waitFor({ state: "detached" });
  };
  // The teaser already sets the destination, so the days follow directly after the origin.
  const openDays = async () => {
    await page.getByTestId("top_destinations_widget_teaser_0").tap();
    await chooseAirport(page, "FRA");
    await getFreeDays(page).first().waitFor();
  };
  await openDays();
  await page.getByTestId("flight_search_header_close").last().tap();
  // Going on keeps the search open, so the first step back leads from the days to the origins.
  // Leaving from there by going back asks no question.
  await answer(language === "de-DE" ? "Fortsetzen" : "Continue");
  await page.goBack();
  await page.getByTestId("departure_search_input").waitFor();
  await page.goBack();
  await page.getByTestId("departure_search_input").waitFor({ state: "detached" });
  expect(await question.count()).toBe(0);

  await openDays();
  await page.getByTestId("flight_search_header_close").last().tap();
  await answer(text.close);
  await getFreeDays(page).first().waitFor({ state: "detached" });

  // Nothing of the last search narrows the next one.
  await page.getByTestId("tab_bar_button_more").tap();
  await page.getByTestId("more_screen_flight_search").tap();
  await page.getByTestId("departure_search_input").fill("pmi");
  await chooseAirport(page, "PMI");
  // Being asked for a destination proves that the one from the teaser is forgotten.
  await page.getByTestId("destination_search_input").waitFor();
});

test.each(views)("%s: the nearest airports, once the position may be known", async (...view) => {
  const [language, size] = view;
  const text = texts[language];
  const { page, context } = await openAtBookTab({ language, size });
  await press(page, text.start);
  await page.getByText(text.origins).waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  // Without the permission the switch leads to a question, and cancelling it must turn the switch
  // off again.
  await page.getByRole("switch").tap();
  await page.getByRole("alertdialog").waitFor();
  await waitOutDoubleTap(page);
  await page.getByRole("alertdialog").getByRole("button", { name: text.cancel }).tap();
  await page.getByRole("switch", { checked: false }).waitFor();

  // Permission and position are set before the switch is tapped, since the tap is what asks for
  // them.
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 51, longitude: 9 });
  await page.getByRole("switch").tap();
  await page.getByText(text.nearby).waitFor();
  await page.getByText("CGN", { exact: true }).waitFor();
  expect(await page.getByRole("switch").count()).toBe(0);
});

test.each(views)("%s: airports that fail, take long or are out of reach", async (...view) => {
  const [language, size] = view;
  const text = texts[language];
  const { page, context } = await openAtBookTab({ language, size });
  await control("PUT", "faults", [{ path: AIRPORTS, status: 503 }]);
  await press(page, text.start);
  await page.getByTestId("error_modal_full").waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  // The fault still holds, so this attempt fails too and must be announced in a status.
  await press(page, text.retry);
  await page.getByRole("status").waitFor();
  await control("PUT", "faults", []);
  await waitOutDoubleTap(page);
  await press(page, text.retry);
  await page.getByText("FRA", { exact: true }).last().waitFor();
  // Must be in place before the tap, since the placeholders are there while the destinations for
  // FRA are awaited.
  const release = await holdAnswers(AIRPORTS);
  await chooseAirport(page, "FRA");

  await page.getByTestId("airports_widget_list_item_skeleton_0").last().waitFor();
  await release();
  await page.getByText("CUN", { exact: true }).waitFor();
  await page.goBack();
  await context.setOffline(true);
  await chooseAirport(page, "MUC");
  await page.getByTestId("error_modal_full").waitFor();
  // The destinations loaded for FRA, with CUN among them, must not stand in for those of MUC.
  expect(await page.getByText("CUN", { exact: true }).count()).toBe(0);
  await context.setOffline(false);
  await page.getByText("CUN", { exact: true }).waitFor();
});
