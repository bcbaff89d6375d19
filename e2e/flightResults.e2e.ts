/*
 * Checks what follows a flight search in the browser: the cards, the strip of days with prices,
 * the details, the currency, and what is shown when flights are missing or can't be loaded. The
 * first journey goes through the whole search, while the others start from a stored one and repeat
 * it. Faults and the offline mode are set before the tap that needs the network. A place must be
 * awaited before its texts are measured, as findCutTexts returns an empty list at once when
 * nothing matches.
 */
import type { Page } from "playwright-core";
import { listFlightsOnSale } from "../sandbox/fares/flightsOnSale";
import { findCutTexts } from "./helpers/findCutTexts";
import { control, type Language, openApp } from "./helpers/harness";
import {
  createSearchedState,
  openBookTab,
  outboundDate,
  repeatSearch,
} from "./helpers/repeatSearch";
import { tapDeliberately, waitOutDoubleTap } from "./helpers/waitOutDoubleTap";

const phone = { width: 412, height: 915 };
const smallPhone = { width: 360, height: 640 };
const views: [Language, typeof phone][] = [
  ["de-DE", smallPhone],
  ["en-GB", phone],
];

const texts = {
  "de-DE": {
    start: "Flug buchen",
    search: "Flüge suchen",
    done: "Fertig",
    adjust: "Suche anpassen",
  },
  "en-GB": {
    start: "Book a flight",
    search: "Search for flights",
    done: "Done",
    adjust: "Adjust search",
  },
} satisfies Record<Language, object>;

const press = (page: Page, name: string) =>
  tapDeliberately(page.getByRole("button", { name, exact: true }));
const getCard = (page: Page, index: number) => page.getByTestId(`flight_card_widget_${index}`);
const getFreeDays = (page: Page) =>
  page.locator('[data-testid^="calendar_date_"][role=button]:not([aria-disabled=true])');
const findCutCardTexts = async (page: Page) => [
  ...(await findCutTexts(page, "[data-testid=flight_search_overview_widget]")),
  ...(await findCutTexts(page, "[data-testid=flight_card_widget_0]")),
];

test.each(views)("%s: from the chosen days to the flights of another one", async (...view) => {
  const [language, size] = view;
  const text = texts[language];
  const { page, context } = await openApp({ language, size });
  await openBookTab(page);
  // Starts to listen before the tap that may cause the response, and is awaited only once both
  // days are chosen, so an early answer isn't missed.
  const nextStep = page.waitForResponse(/FlightSearchResultOutbound/);
  await press(page, text.start);
  await page.getByText("MUC", { exact: true }).last().tap();
  await page.getByTestId("destination_search_input").fill("vancouver");
  await page.getByText("YVR", { exact: true }).last().tap();
  await getFreeDays(page).nth(2).tap();
  await waitOutDoubleTap(page);
  await getFreeDays(page).last().tap();
  // Without a network the next step is there, and says what is missing.
  await (await nextStep).finished();
  await context.setOffline(true);
  await press(page, text.search);
  await page.getByTestId("error_modal_full").waitFor();
  // No tap follows: the flights must load by themselves once the network is back.
  await context.setOffline(false);
  await getCard(page, 0).waitFor();
  expect(await findCutCardTexts(page)).toEqual([]);

  // The strip stands on the chosen day, with the next one in reach.
  const chosenDay = page.locator("[data-testid^=price_slider_widget_item_][aria-current=date]");
  // The test ID names the day, so it tells later whether another day is chosen; the locator itself
  // is looked up anew at each use.
  const firstDay = await chosenDay.getAttribute("data-testid");
  const expectDayInView = async () => {
    // Without a box x becomes -1, which fails the first check instead of passing as a day at the
    // left edge.
    const { x = -1, width = 0 } = (await chosenDay.boundingBox()) ?? {};
    expect(x).toBeGreaterThanOrEqual(0);
    expect(x + width).toBeLessThanOrEqual(size.width);
  };
  await expectDayInView();
  await page
    .locator("[data-testid=price_slider_widget] [role=button]:not([aria-disabled=true])")
    .last()
    .tap();
  await getCard(page, 0).waitFor();
  expect(await chosenDay.getAttribute("data-testid")).not.toBe(firstDay);
  await expectDayInView();

  await getCard(page, 0).getByRole("link").tap();
  const details = page.getByRole("dialog", { name: "MUC – YVR" });
  await details.getByTestId("flight_card_details_widget_item_1_transfer_text").waitFor();
  // Attached is enough for this item, which needn't be visible.
  await details.getByTestId("flight_card_details_widget_item_2").waitFor({ state: "attached" });
  expect(await findCutTexts(page, "[role=dialog]")).toEqual([]);
  await waitOutDoubleTap(page);
  await press(page, text.done);
  await details.waitFor({ state: "detached" });
});

test.each(views)("%s: a repeated search, with prices in another currency", async (...view) => {
  const [language, size] = view;
  const { page } = await openApp({ language, size, state: createSearchedState() });
  await repeatSearch(page);
  await getCard(page, 0).waitFor();
  await page.getByTestId("flight_result_page_currency_select").tap();
  await page.getByTestId("currency_select_USD").tap();
  await waitOutDoubleTap(page);
  await press(page, texts[language].done);
  await page.getByTestId("flight_card_widget_0_price").getByText("$").waitFor();
  await page.locator("[data-testid^=price_slider_widget]").getByText("$").first().waitFor();
});

test.each(views)("%s: no flights, and flights that can't be loaded", async (...view) => {
  const [language, size] = view;
  const { page, context } = await openApp({ language, size, state: createSearchedState() });
  const path = "/services/flightVacancies";
  // This fault makes the request fail, the later one answers it with an empty list, and those lead
  // to two different screens: an error with a retry, and a result without flights.
  await control("PUT", "faults", [{ path, status: 503 }]);
  await repeatSearch(page);
  await page.getByTestId("error_modal_full").waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  await control("PUT", "faults", [{ path, body: [] }]);
  await page.getByTestId("error_modal_full_cta").tap();

  await page.getByTestId("empty_flight_search_result_cta").waitFor();
  expect(await findCutTexts(page, "[data-testid=alert_info_subline]")).toEqual([]);
  await control("PUT", "faults", []);
  await waitOutDoubleTap(page);
  await press(page, texts[language].adjust);
  await waitOutDoubleTap(page);
  await press(page, texts[language].search);
  await getCard(page, 0).waitFor();

  await context.setOffline(true);
  await page
    .locator("[data-testid=price_slider_widget] [role=button]:not([aria-disabled=true])")
    .last()
    .tap();
  await page.getByTestId("error_modal_full").waitFor();
  // count() doesn't wait, so it comes after the error is shown; by then the cards of the
  // previously chosen day must be gone.
  expect(await page.locator("[data-testid^=flight_card_widget_]").count()).toBe(0);
  await context.setOffline(false);
  await getCard(page, 0).waitFor();
});

// The phone's zone lies far ahead of, at or far behind that of Frankfurt, and the expected times
// are the same for all three, since they are cut from the listing's strings without a Date.
test.each(["Pacific/Auckland", "Europe/Berlin", "America/Los_Angeles"])(
  "%s: flights leave and land by the clocks of their airports",
  async (timeZone) => {
    const { page } = await openApp({ timeZone, state: createSearchedState("FRA-WDH") });
    await repeatSearch(page);
    const flight = listFlightsOnSale("FRA", "WDH", outboundDate).at(-1);
    // Characters 11 to 15 of an ISO time are hours and minutes, as 21:35 in yyyy-MM-ddT21:35:00.
    const departure = flight?.departure.slice(11, 16);
    // The cheapest comes first, whenever it leaves.
    const card = page.getByTestId(/^flight_card_widget_\d$/).filter({ hasText: departure });
    // The card's pattern ends after its number, which leaves out the parts within it; here the
    // name of the part follows. If more than one element matched, innerText would fail.
    const read = (part: string) =>
      card.getByTestId(new RegExp(`^flight_card_widget_\\d_route_${part}$`)).innerText();
    expect(await read("departure_time")).toBe(departure);
    expect(await read("arrival_time")).toBe(flight?.arrival.slice(11, 16));
    expect(await read("arrival_lag")).toBe("+ 1 day");
    expect(await read("departure_date")).toContain(outboundDate.slice(8));
    await page.getByTestId(`price_slider_widget_item_${outboundDate}_selected`).waitFor();
  },
);
