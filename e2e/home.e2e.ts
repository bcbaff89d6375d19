/*
 * Plays passengers' journeys on the Home tab in a real browser, with the sandbox answering in
 * place of the airline's services. A journey usually opens the app with stored trips, then taps,
 * pulls or moves the clock, and reads the outcome from the card in view. Faults and config must be
 * set before the request they are meant for, often before the app opens; the harness resets the
 * sandbox after each journey. Where a journey counts requests or jumps in time, it first waits for
 * the refresh of the start to end, as the app refuses another until then.
 */
import type { Page } from "playwright-core";
import { buildTrips } from "../sandbox/trips";
import { waitForFiles } from "../tools/lib/waitForFiles";
import { fillForm, ofForm } from "./helpers/bookingForm";
import { dragByFinger } from "./helpers/dragByFinger";
import { findCutTexts } from "./helpers/findCutTexts";
import { getTrip } from "./helpers/getTrip";
import { control, type Language, openApp } from "./helpers/harness";
import { holdAnswers } from "./helpers/holdAnswers";
import { countRequests, waitForRequests } from "./helpers/requests";
import { returnToApp } from "./helpers/returnToApp";
import { waitUntilRefreshed } from "./helpers/waitUntilStored";

/**
 * Matched as the beginning of a request's path, so calls of addresses below it count too.
 */
const BOOKING_SERVICE = "/api/booking";
const SUMMARIES = "/api/checkin";
const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** Leaves half a day to one and a half until "far-away" departs, whatever hour it is now. */
const DAYS_UNTIL_SHORTLY_BEFORE = 6.7;

const getHome = (page: Page) => page.getByTestId("home");
/**
 * A string must be the button's whole name, case included. Playwright ignores `exact` for a
 * regular expression, which may therefore match just a part, such as a booking code.
 */
const getButton = (page: Page, name: string | RegExp) =>
  getHome(page).getByRole("button", { name, exact: true });

/** The flight in view; its neighbours are there for the eye only. */
const getCard = (page: Page) => getHome(page).locator("[role=group]:not([inert])").first();

const readTimes = async (page: Page) => {
  // `allInnerTexts` doesn't wait: without this line a card that is still to come would give an
  // empty list.
  await getCard(page).waitFor();
  return getCard(page)
    .getByText(/^\d\d:\d\d$/)
    .allInnerTexts();
};

/**
 * Each language goes with a screen size of its own, so the German texts have to fit the narrower
 * and lower screen.
 */
const screens: [Language, { width: number; height: number }][] = [
  ["de-DE", { width: 360, height: 640 }],
  ["en-GB", { width: 412, height: 915 }],
];

test.each(screens)(
  "%s: from finding a booking to its countdown, details and end",
  async (...given) => {
    const [language, size] = given;
    const [find, days, removal, yes] =
      language === "de-DE"
        ? ["Meine Buchung finden", "Tag(e)", "Buchung entfernen", "Ja"]
        : ["Find my booking", "Days", "Remove booking", "Yes"];
    const { page } = await openApp({ language, size });
    const trip = await getTrip("far-away");
    await getButton(page, find).tap();
    await fillForm(page, trip);
    await page.getByTestId(ofForm("button_findflight")).tap();
    await page.getByTestId("booking_card_widget_0").waitFor();

    await page.getByTestId("tab_bar_button_home").tap();
    await getHome(page).getByText(days, { exact: true }).waitFor();
    expect(await findCutTexts(page)).toEqual([]);
    // The button's name holds more than the code, hence the expression.
    await getButton(page, new RegExp(trip.bookingCode)).tap();
    await page.getByTestId("booking_overview_details").waitFor();
    // Details opened from Home lead back to the list of bookings, not to Home, so the next step
    // needs the tab again.
    await page.goBack();
    await page.getByTestId("booking_card_widget_0").waitFor();

    await page.getByTestId("tab_bar_button_home").tap();
    await getButton(page, removal).tap();
    await page.getByRole("alertdialog").getByRole("button", { name: yes }).tap();
    // With its only booking gone, Home offers the search for one again.
    await getButton(page, find).waitFor();
  },
);

const DELAYED = /^(VERSPÄTET UM|DELAYED BY) /;

// Each row holds a trip, how many times of day its card shows, and texts that must all be on it.
// Two times are a departure and an arrival; with four, each stands there as planned and as now
// expected. The patterns cover both languages, as every trip is opened in both.
test.each<[string, number, RegExp[]]>([
  ["in-the-air", 2, [/^CANCÚN$/]],
  ["past-midnight", 4, [DELAYED]],
  ["sister-airline", 2, [/^(Kontaktdaten eintragen|Enter contact details)$/]],
  ["still-waiting", 4, [DELAYED, /^(Bordkarte\(n\)|Boarding pass\(es\))$/]],
  ["early", 4, [/^Check-in$/]],
  ["flight-cancelled", 2, [/^(Annulliert|Cancelled)$/]],
  ["no-gate", 2, [/^Gate: (Achten Sie auf die Anzeigetafeln|Refer to the flight information)/]],
  ["half-past-midnight", 2, [/^00:30$/]],
])("%s: the card of the current flight says how it stands, and fits", async (...given) => {
  const [trip, times, texts] = given;
  for (const [language, size] of screens) {
    const { page } = await openApp({ language, size, trips: [trip] });
    expect(await readTimes(page)).toHaveLength(times);
    for (const text of texts) await getCard(page).getByText(text).first().waitFor();
    // `count` looks just once, so this has to follow the waits above: on a card that is still
    // empty it would prove nothing.
    const isLandedShown = await getCard(page)
      .getByText(/^(Flug ist gelandet|Flight is landed)$/)
      .count();
    expect(isLandedShown).toBe(0);
    // Content wider than the window would let the page scroll sideways.
    expect(await page.evaluate(() => document.documentElement.scrollWidth <= innerWidth)).toBe(
      true,
    );
  }
});

// The late departure makes a mix-up of clocks visible: converted to the time of a phone further
// east, 23:10 could fall on the next day.
test.each(["Pacific/Auckland", "Europe/Berlin", "America/Los_Angeles"])(
  "with the phone in %s, flights leave and land by the airports' clocks",
  async (timeZone) => {
    const { page } = await openApp({ timeZone, trips: ["past-midnight"] });
    // Planned and expected departure, then planned and expected arrival: 23:10 and 1 h 35 min make
    // 00:45, 02:55 becomes 04:30.
    expect(await readTimes(page)).toEqual(["23:10", "00:45", "02:55", "04:30"]);
    await getCard(page).getByText("DELAYED BY 1H 35MIN").first().waitFor();
    const { departureDate } = await getTrip("past-midnight");
    // As a number the day loses its leading zero, and the pattern takes it with or without one:
    // "2031-05-07" matches "07 May 2031" and "7 May 2031". The month may be any word.
    const day = Number(departureDate.slice(8));
    await getCard(page)
      .getByText(new RegExp(`^0?${day} \\w+ ${departureDate.slice(0, 4)}$`))
      .waitFor();
  },
);

test("the gate that Home has loaded stands on the boarding pass", async () => {
  const { page } = await openApp({ trips: ["checked-in"] });
  await getCard(page).getByText("Gate: C04").waitFor();
  await getButton(page, "Boarding pass(es)").first().tap();
  await page.getByTestId("boarding_pass_0").getByText("C04").first().waitFor();
});

test("a gate that the check-in system told a while ago gives way to the booking's", async () => {
  // The first leg of the trip's first journey. The made-up answer below takes its carrier, number,
  // date and origin from it, so that it speaks of the flight on the card and differs in the gate.
  const flight = buildTrips().find(({ name }) => name === "checked-in")?.journeys[0]?.[0];
  const flightLegInformation = {
    marketingCarrier: flight?.carrier,
    flightNumber: flight?.flightNumber,
    departureDate: flight?.departure.slice(0, 10),
    departureAirport: flight?.origin,
    gate: "A01",
  };
  // The first request gets gate A01, later ones an error. So C04 can't come from this service,
  // only from the booking.
  await control("PUT", "faults", [
    { path: SUMMARIES, body: { code: "200", data: { flightLegInformation } }, times: 1 },
    { path: SUMMARIES, status: 500 },
  ]);
  const { page } = await openApp({ trips: ["checked-in"] });
  await getCard(page).getByText("Gate: A01").waitFor();
  await waitUntilRefreshed(page);

  // The clock moves only now, with the page long loaded, as `openApp` demands. The wait below
  // gives up after 30 seconds, so the second request has to come from the return and not from the
  // card's own minute.
  await returnToApp(page, Date.now() + 11 * 60_000);
  // The card also asks by itself, but only after a minute.
  await waitForRequests(SUMMARIES, 2);
  await getCard(page).getByText("Gate: C04").waitFor();
  await getButton(page, "Boarding pass(es)").first().tap();
  await page.getByTestId("boarding_pass_0").getByText("C04").first().waitFor();
});

test("whoever opens the app at the destination is welcomed before the way back shows", async () => {
  const { page } = await openApp({ trips: ["checked-in"] });
  await getCard(page).getByText("Gate: C04").waitFor();
  await waitUntilRefreshed(page);
  // Held only after the first refresh has ended, which would otherwise hang as well. The refresh
  // that the return begins then stays open, and the welcome can be seen before its answer.
  const release = await holdAnswers(BOOKING_SERVICE);

  await returnToApp(page, Date.now() + 13 * HOUR);
  await getHome(page).getByText("Welcome to Heraklion").waitFor();
  await release();
  await getHome(page).getByText("Days", { exact: true }).waitFor();
});

test("whoever lands while another tab is open finds the next flight on Home", async () => {
  // The first leg of the way back, whose own times set the clock below, whatever day the sandbox's
  // trips are built for.
  const wayBack = buildTrips().find(({ name }) => name === "partner")?.journeys[1]?.[0];
  const { page } = await openApp({ trips: ["partner"] });
  const comeBack = async (time = "", hoursLater = 0) => {
    // Emptied before the return: the requests of the start would otherwise satisfy the wait below
    // at once.
    await control("DELETE", "requests");
    await returnToApp(page, Date.parse(time) + hoursLater * HOUR);
    await waitForRequests(BOOKING_SERVICE);
  };
  await getHome(page).getByText("Days", { exact: true }).waitFor();
  await waitUntilRefreshed(page);
  await comeBack(wayBack?.departure, -1);
  await getCard(page).getByText("PUJ", { exact: true }).waitFor();

  // Home is out of view while the clock passes the landing and the bookings are refreshed; it has
  // to be right when its tab is tapped.
  await page.getByTestId("tab_bar_button_more").tap();
  await comeBack(wayBack?.arrival, 1);
  await page.getByTestId("tab_bar_button_home").tap();
  await getCard(page).getByText("VIE", { exact: true }).waitFor();
});

test("a flight's card leads to the check-in, and its options to the booking", async () => {
  const { page } = await openApp({ trips: ["family"] });
  await getButton(page, "Check-in").first().tap();
  // The tab bar is gone once the check-in is open. Going back before that could leave the wrong
  // screen.
  await page.getByRole("tab", { name: "Home" }).waitFor({ state: "hidden" });
  await page.goBack();

  await getButton(page, "Booking options").first().tap();
  await page.getByRole("button", { name: "Flight details" }).tap();
  await page.getByTestId("booking_overview_details").waitFor();
});

test.each([
  ["sister-airline", "Enter contact details", "Contact data"],
  ["far-away", "Add passenger information", "Enter passenger details"],
])("%s: %s leads to its form, and back to Home", async (trip, label, title) => {
  const { page } = await openApp({ trips: [trip] });
  await getButton(page, label).tap();
  await page.getByRole("heading", { name: title }).first().waitFor();
  await page.goBack();
  await getButton(page, label).waitFor();
});

test("whoever comes back finds the present face of the journey, also without any service", async () => {
  // Set before the app opens, so that even its start gets no answer and Home has only the stored
  // trip to go by.
  await control("PUT", "faults", [{ path: "/", drop: true }]);
  const { page } = await openApp({ trips: ["far-away"] });
  await getHome(page).getByText("Days", { exact: true }).waitFor();
  await returnToApp(page, Date.now() + DAYS_UNTIL_SHORTLY_BEFORE * DAY);
  // Two times of day have taken the place of the countdown in days.
  expect(await readTimes(page)).toHaveLength(2);
});

test("the check-in is offered while the names of airports and countries are still on their way", async () => {
  const path = "/api/common/v0/textResources";
  // The way to release the answers is left unused, as they are to stay away until the end.
  // `isPatient` below keeps the app from giving the service up after 15 seconds, which might bring
  // the button for another reason.
  await holdAnswers(path);
  const { page } = await openApp({ isPatient: true, trips: ["family"] });
  await waitForRequests(path);
  await getButton(page, "Check-in").first().waitFor();
  // None has been answered yet: the next ones would have followed.
  expect(await countRequests(path)).toBeLessThan(5);
});

test("whoever loses the network on Home sees the way on and back", async () => {
  const { page, context } = await openApp({ trips: ["family"] });
  const checkIn = getButton(page, "Check-in").first();
  await checkIn.waitFor();
  // The browser keeps no files for the app here, so the code of both screens and the arrow's
  // picture must have arrived before the network goes.
  await waitForFiles(page, ["OnlineCheckInNavigation", "DetailsScreen", "back-icon."]);
  await context.setOffline(true);

  await checkIn.tap();
  await page.getByText("It seems that you're offline.").waitFor();
  await page.goBack();
  await getButton(page, "Booking options").first().tap();
  await page.getByRole("button", { name: "Flight details" }).tap();
  await page.getByTestId("booking_overview_details").waitFor();
  const arrow = page.getByRole("button", { name: /back/i }).locator("img").first();
  // An image that failed to load still has its element, but a natural width of 0.
  expect(await arrow.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);
});

/**
 * Pulls down by 250 pixels unless told otherwise; an `end` of 320 makes it 70, too short to
 * refresh.
 */
const pullByFinger = (page: Page, end = 500) =>
  dragByFinger(page, { x: 200, y: 250 }, { x: 200, y: end });

const pullByMouse = async (page: Page) => {
  await page.mouse.move(200, 250);
  await page.mouse.down();
  // In steps, so that the page sees the mouse move on the way and not just arrive.
  await page.mouse.move(200, 500, { steps: 10 });
  await page.mouse.up();
};

test.each([
  ["a finger", pullByFinger],
  ["the mouse", pullByMouse],
])("pulled down by %s, Home refreshes the bookings once and opens nothing", async (_by, pull) => {
  const { page } = await openApp({ trips: ["far-away"] });
  await getHome(page).getByText("Days", { exact: true }).waitFor();
  await waitUntilRefreshed(page);
  await control("DELETE", "requests");

  await pull(page);
  // First the request, then the end of the progress bar: one that has not appeared yet counts as
  // detached too. Only after both does the count tell whether there was a second refresh.
  await waitForRequests(BOOKING_SERVICE);
  await page.getByRole("progressbar").waitFor({ state: "detached" });
  expect(await countRequests(BOOKING_SERVICE)).toBe(1);
  // Still on Home, although the pull may have begun and ended on something that can be pressed.
  await getHome(page).getByText("Days", { exact: true }).waitFor();
});

test("after a pull that was given up, the next press of a key counts", async () => {
  const { page } = await openApp({ trips: ["far-away"] });
  const details = getButton(page, /Departure date/);
  await details.waitFor();
  await pullByFinger(page, 320);
  await details.press("Enter");
  await page.getByTestId("booking_overview_details").waitFor();
});

test.each(screens)(
  "%s: a flight cancelled days ahead says so on every screen",
  async (...given) => {
    const [language, size] = given;
    const { page } = await openApp({ language, size, trips: ["cancelled-ahead"] });
    const [cancelled, days, information] =
      language === "de-DE"
        ? ["Annulliert", "Tag(e)", "Passagierinformationen eintragen"]
        : ["Cancelled", "Days", "Add passenger information"];
    // Waits for the card before the counts below, which don't wait and would also find nothing on
    // an empty screen.
    await getHome(page).getByText(cancelled, { exact: true }).waitFor();
    for (const text of [days, information]) {
      expect(await getHome(page).getByText(text, { exact: true }).count()).toBe(0);
    }
    await page.getByTestId("tab_bar_button_travel").tap();
    const card = page.getByTestId("booking_card_widget_0");
    await card.getByText(cancelled, { exact: true }).waitFor();
    expect(await findCutTexts(page)).toEqual([]);
    await card.getByRole("button").first().tap();
    const details = page.getByTestId("booking_overview_details");
    await details.getByText(cancelled, { exact: true }).waitFor();
    // Exactly one: the details must not repeat the word for the same flight.
    expect(await details.getByText(cancelled, { exact: true }).count()).toBe(1);
    expect(await findCutTexts(page)).toEqual([]);
  },
);

test("what the operator wants everybody to know opens over Home", async () => {
  await control("PATCH", "config", { information_message: "general:msg_no_dot_flight_info" });
  const { page } = await openApp({ language: "de-DE" });
  await page.getByRole("heading", { name: "Benachrichtigung" }).waitFor();
  await page.goBack();
  await getButton(page, "Meine Buchung finden").waitFor();
});

test("a message that names a served text waits for it, in the passenger's language, and for Home", async () => {
  const key = "translationBundle:notices:strike";
  const bundle = { path: "/content/api/localization", hold: true };
  await control("PATCH", "config", { information_message: key });
  // The key's last two parts, "notices" and "strike", lead to the text in this body. The rule also
  // holds the answer back until the list of faults is emptied.
  await control("PUT", "faults", [
    { ...bundle, body: { ANY: { part: { notices: { strike: "Streik am Montag" } } } } },
  ]);
  const { page } = await openApp({ language: "de-DE", isPatient: true });
  // Once the app has asked and got no answer, the missing title shows that the message waits for
  // its text.
  await waitForRequests(bundle.path);
  const title = page.getByRole("heading", { name: "Benachrichtigung" });
  expect(await title.count()).toBe(0);

  await page.getByTestId("tab_bar_button_travel").tap();
  // Listens before the answers are let go, as a response that came earlier would be missed. It
  // arrives while another tab is open, so the message has to wait for Home as well.
  const answer = page.waitForResponse((response) => response.url().includes(bundle.path));
  await control("PUT", "faults", []);
  await answer;
  await page.getByTestId("tab_bar_button_home").tap();
  await title.waitFor();
  await page.getByText("Streik am Montag").waitFor();
});
