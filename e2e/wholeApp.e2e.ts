/*
 * Plays a passenger's whole journey in one test, once in German on a small screen and once in
 * English on a larger one: buying flights, adding a second booking, checking in, reading a push
 * message, and finally reloading while requests are dropped. The helper functions leave the page
 * where the next step starts, so their order matters. Labels come from the app's own text
 * resources, which lets the same steps serve both languages.
 */
import type { Page } from "playwright-core";
import { interfaceTexts as german } from "../src/i18n/resources/de/interfaceTexts";
import { interfaceTexts as english } from "../src/i18n/resources/en/interfaceTexts";
import { fillForm, ofForm } from "./helpers/bookingForm";
import { checkInTexts, confirmSteps, press } from "./helpers/checkInSteps";
import { getTrip } from "./helpers/getTrip";
import { control, type Language, openApp } from "./helpers/harness";
import { payOnBookingPages } from "./helpers/payOnBookingPages";
import { scanCode } from "./helpers/scanCode";
import { tapDeliberately, waitOutDoubleTap } from "./helpers/waitOutDoubleTap";
import { waitUntilStored } from "./helpers/waitUntilStored";

/**
 * An element with the same test ID may be in the document but hidden, so the visible ones are
 * filtered out before the first is taken.
 */
const tap = (page: Page, testID: string) =>
  tapDeliberately(page.getByTestId(testID).filter({ visible: true }).first());
const openTab = (page: Page, name: string) => tap(page, `tab_bar_button_${name}`);

const searchFlights = async (page: Page, startSearch: string) => {
  await openTab(page, "book");
  await press(page, startSearch);
  for (const [field, code] of [
    ["departure_search_input", "FRA"],
    ["destination_search_input", "PMI"],
  ] as const) {
    await page.getByTestId(field).fill(code);
    await page.getByText(code, { exact: true }).last().tap();
  }
  // The locator is evaluated anew at each use and counts from zero: nth(4) is the fifth selectable
  // day, and nth(12) the thirteenth in the calendar as it stands after the first choice.
  const days = page.locator("button[data-testid^=calendar_date_]:not([aria-disabled=true])");
  // Later than the trip whose check-in is open.
  await days.nth(4).tap();
  // The first day must show as selected, and the time for a double tap must have passed, before
  // the return day is tapped. Otherwise the second tap could be taken for a part of the first.
  await page.getByTestId(/^calendar_date_.*_selected$/).waitFor();
  await waitOutDoubleTap(page);
  await days.nth(12).tap();
  await tap(page, "flight_search_date_search_flights");
};

const buyFlights = async (page: Page, goOn: string) => {
  // Both legs are chosen with the same two taps; the variable just names the round.
  for (const _leg of ["outbound", "inbound"]) {
    await tap(page, "flight_card_widget_0_cta");
    await tap(page, "tariff_widget_type_economy_lm_cta");
  }
  await press(page, goOn);
  await payOnBookingPages(page.frameLocator("iframe"), "accepted");
  await page.getByTestId("booking_card_widget_0").getByText("PMI").first().waitFor();
};

/**
 * Needs exactly one booking in the list beforehand, because it takes the card at position 1 as the
 * sign that the new one has arrived.
 */
const addBooking = async (page: Page, name: string) => {
  await tap(page, "trips_view_add_booking_button");
  await fillForm(page, await getTrip(name));
  await tap(page, ofForm("button_findflight"));
  await page.getByTestId("booking_card_widget_1").waitFor();
};

test.each<[Language, { width: number; height: number }]>([
  ["de-DE", { width: 360, height: 640 }],
  ["en-GB", { width: 412, height: 915 }],
])("%s: from the first start to the gate, where there is no network", async (...given) => {
  const [language, size] = given;
  const { consent, general, routes } = language === "de-DE" ? german : english;
  const texts = checkInTexts[language];
  const { page } = await openApp({ isFirstStart: true, language, size });
  await press(page, consent.accept);
  await searchFlights(page, routes["flight-search-and-book>legacy-book-webview"]);
  await buyFlights(page, general.continue);

  const home = page.getByTestId("home");
  await openTab(page, "home");
  await home
    .getByText(/^Palma/)
    .first()
    .waitFor();
  await openTab(page, "travel");
  await addBooking(page, "infant");
  await openTab(page, "home");
  await home.getByRole("button", { name: general.msg_checkin, exact: true }).first().tap();
  await page.getByRole("heading", { name: "Solveig Nyman" }).last().waitFor();
  await press(page, texts.continue);
  await confirmSteps(page, language);
  await press(page, texts.passes);
  await scanCode(page, "NYMAN/MATTEO", "HAMFAO");
  await press(page, texts.close);
  await press(page, texts.done);

  await control("POST", "push", { title: "Gate B42", body: "Your gate has changed." });
  await openTab(page, "inbox");
  const openMessage = () =>
    page
      .getByTestId("tab_screen_inbox")
      .getByRole("button", { name: /^\d.*Gate B42/ })
      .tap();
  await openMessage();
  await page.getByRole("heading", { name: "Gate B42" }).waitFor();

  // The reload below has to live on what is stored, so both bookings, a boarding pass and the
  // message must have been written first. A list that has no key yet counts as empty, so the wait
  // goes on instead of failing.
  await waitUntilStored(page, (stored) => {
    const count = (list: string) => JSON.parse(stored[`root/${list}`] ?? "[]").length;
    return (
      count("bookings/data") === 2 &&
      count("boardingpasses/boardingPasses") > 0 &&
      (stored["root/inbox/entries"] ?? "").includes("Gate B42")
    );
  });
  await control("PUT", "faults", [{ path: "/", drop: true }]);
  await page.reload();
  await home.getByText("FAO").first().waitFor();
  await openTab(page, "travel");
  // entries() pairs FAO with position 0 and PMI with position 1. The flight to PMI was bought
  // first, so the cards aren't in the order in which they were added.
  for (const [place, destination] of ["FAO", "PMI"].entries()) {
    const card = page.getByTestId(`booking_card_widget_${place}`);
    await card.getByText(destination).first().waitFor();
  }
  await openTab(page, "more");
  await tap(page, "more_screen_boarding_passes");
  // The same code as after check-in must be readable again, now from the stored pass.
  await scanCode(page, "NYMAN/MATTEO", "HAMFAO");
});
