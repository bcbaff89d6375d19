/*
 * Drives the boarding pass screen through Playwright and judges it by what can be scanned:
 * scanCode is given a passenger's name and a route, so the wrong passenger and the wrong flight
 * both fail. The passes are reached from the More tab, from a flight's button or from an open
 * booking; cards, dots and the flight sheet then change the pass. Where services are dead, the
 * faults are set before the app opens; where the context goes offline, the pass files have to be
 * stored first.
 */
import type { Page } from "playwright-core";
import { waitForPassFiles } from "../tools/lib/waitForPassFiles";
import { createStoredState } from "./helpers/createStoredState";
import { control, type Language, openApp } from "./helpers/harness";
import { holdAnswers } from "./helpers/holdAnswers";
import { openDetails } from "./helpers/openDetails";
import { returnToApp } from "./helpers/returnToApp";
import { scanCode } from "./helpers/scanCode";
import { waitUntil } from "./helpers/waitUntil";

const HOUR = 3_600_000;
/** The first flight of the connection has landed then, the second hasn't left. */
const HOURS_TO_TRANSFER = 7;

const PASS_SERVICE = "/online-check-in/boardingPass";

const dots = (page: Page) => page.getByRole("toolbar").getByRole("button");
/** The dots follow a moment after the pass. */
const waitForActiveDot = (page: Page, index: number) =>
  waitUntil(() =>
    dots(page).evaluateAll(
      (all, at) => all.findIndex((dot) => dot.ariaCurrent === "true") === at,
      index,
    ),
  );

const openFromMore = async (page: Page) => {
  await page.getByTestId("tab_bar_button_more").tap();
  await page.getByTestId("more_screen_boarding_passes").tap();
};

test.each<[Language, { width: number; height: number }, string, string]>([
  ["de-DE", { width: 360, height: 640 }, "Weitere Informationen", "Fertig"],
  ["en-GB", { width: 412, height: 915 }, "More Information", "Done"],
])("%s: with every service dead, each code of both flights can be scanned", async (...given) => {
  const [language, size, information, done] = given;
  await control("PUT", "faults", [{ path: "/", drop: true }]);
  const { page } = await openApp({ language, size, trips: ["connection"] });
  await openFromMore(page);
  await scanCode(page, "LINDHOLM/THEA", "HAMFRA");

  // Cards are numbered in the opposite direction to the dots: with three passes card 0 leads to
  // dot 2, card 1 to dot 1 and card 2 to dot 0. Without a position Playwright would tap the middle
  // of the card.
  await page.getByTestId("boarding_pass_0").tap({ position: { x: 10, y: 10 } });
  await scanCode(page, "FREUDENBERGER", "HAMFRA");
  await waitForActiveDot(page, 2);
  await dots(page).nth(1).tap();
  await scanCode(page, "LINDHOLM/MAGNUS", "HAMFRA");

  // The same passenger has a pass for both flights, so after a switch only the route in the code
  // tells them apart. The sheet is left by its button, whose name depends on the language.
  const switchTo = async (flight: string) => {
    await page.getByTestId("boarding_pass_segments_button").tap();
    await page.getByTestId(`segment_select_${flight}`).tap();
    await page.getByRole("button", { name: done }).tap();
  };
  await switchTo("QV2030");
  await scanCode(page, "LINDHOLM/THEA", "FRAANC");
  await page.getByText(information).last().scrollIntoViewIfNeeded();
  await switchTo("QV1108");
  await scanCode(page, "LINDHOLM/THEA", "HAMFRA");
  await page.getByTestId("boarding_pass_2").tap({ position: { x: 10, y: 10 } });
  await waitForActiveDot(page, 0);

  await page.getByText(information).last().tap();
  await page.getByText(/^(Ankunftsterminal|Arrival terminal): --$/).waitFor();
});

test.each([
  [915, 412],
  [740, 360],
])("on a phone of %i x %i the dots leave the code free", async (width, height) => {
  const { page } = await openApp({ size: { width, height }, trips: ["connection"] });
  await openFromMore(page);
  await page.getByTestId("boarding_pass_1").tap({ position: { x: 10, y: 10 } });
  await page.getByRole("img", { name: "Boarding pass" }).nth(1).scrollIntoViewIfNeeded();
  // Before the dots are there nothing of theirs could cover the code, and the scan would prove
  // nothing.
  await dots(page).nth(1).waitFor();
  await scanCode(page, "LINDHOLM/MAGNUS", "HAMFRA");
});

test("a flight's own button leads to its pass, and at the transfer the next flight's comes first", async () => {
  await control("PUT", "faults", [{ path: "/", drop: true }]);
  const { page } = await openApp({ trips: ["connection"] });
  await dots(page).nth(1).tap();
  // A flight that is turned away is inert, so this locator matches once the second flight faces
  // the passenger.
  const secondFlight = page.locator("[role=group]:not([inert])", { hasText: "QV2030" });
  await secondFlight.getByRole("button", { name: "Boarding pass(es)" }).tap();
  await scanCode(page, "LINDHOLM/THEA", "FRAANC");
  await page.getByTestId("close").tap();
  // Sets what the page takes for the present time without firing its timers. Opened again after
  // that, the passes have to begin with FRAANC instead of HAMFRA.
  await page.clock.setSystemTime(Date.now() + HOURS_TO_TRANSFER * HOUR);
  await openFromMore(page);
  await scanCode(page, "LINDHOLM/THEA", "FRAANC");
});

test("a booking left open leads to the next flight's pass at the transfer, also without a network", async () => {
  const { page, context } = await openDetails("connection");
  await page.getByRole("heading", { name: "Hamburg", exact: true }).waitFor();
  await waitForPassFiles(page);
  await context.setOffline(true);
  await returnToApp(page, Date.now() + HOURS_TO_TRANSFER * HOUR);
  await page.getByRole("heading", { name: "Frankfurt", exact: true }).waitFor();
  await page.getByRole("button", { name: "Boarding pass(es)" }).tap();
  await scanCode(page, "LINDHOLM/THEA", "FRAANC");
});

test("once passes are stored they open without a network, and the cards follow the window", async () => {
  const { page, context } = await openApp({ trips: ["connection"] });
  await waitForPassFiles(page);
  await context.setOffline(true);
  await openFromMore(page);
  await scanCode(page, "LINDHOLM/THEA", "HAMFRA");
  // An image element exists even if its file couldn't be loaded; its natural width is then 0.
  const picture = page.getByRole("img").locator("img").first();
  expect(await picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(
    0,
  );

  await page.getByTestId("boarding_pass_2").tap({ position: { x: 10, y: 10 } });
  await dots(page).nth(1).tap();
  await scanCode(page, "LINDHOLM/MAGNUS", "HAMFRA");
  // The second pass is on screen while the window changes its width. A scroll position kept in
  // pixels would no longer fit the cards, so the code and the dot are both checked again.
  await page.setViewportSize({ width: 700, height: 915 });
  await scanCode(page, "LINDHOLM/MAGNUS", "HAMFRA");
  await waitForActiveDot(page, 1);
});

test("a pass that arrives takes its place and leaves the code that is being scanned", async () => {
  const { boardingPasses } = createStoredState(
    ["connection"],
    "en-GB",
    "http://localhost",
  ).boardingpasses;
  const earlier = boardingPasses.filter(({ firstName }) => firstName !== "Thea");
  // Held before the app opens, or the answer could bring the first passenger's pass right at the
  // start.
  const release = await holdAnswers(PASS_SERVICE);
  const { page } = await openApp({
    isPatient: true,
    trips: ["connection"],
    state: { boardingpasses: { boardingPasses: earlier } },
  });
  await openFromMore(page);
  // With two passes card 1 belongs to dot 0, so it is the tap on dot 1 that brings up the last
  // passenger.
  await page.getByTestId("boarding_pass_1").tap({ position: { x: 10, y: 10 } });
  await dots(page).nth(1).tap();
  await scanCode(page, "FREUDENBERGER", "HAMFRA");

  await release();
  await dots(page).nth(2).waitFor();
  // The new pass goes in front of the others: the one on screen moves from dot 1 to dot 2 while
  // its code stays, and dot 0 now leads to the newcomer.
  await waitForActiveDot(page, 2);
  await scanCode(page, "FREUDENBERGER", "HAMFRA");
  await dots(page).nth(0).tap();
  await scanCode(page, "LINDHOLM/THEA", "HAMFRA");
});

test.each(["Pacific/Auckland", "Europe/Berlin", "America/Los_Angeles"])(
  "with the phone in %s, the booking leads to the passes of both its flights",
  async (timeZone) => {
    // In Auckland and Los Angeles the phone's date can differ from the airport's, which would part
    // a flight from its pass if local dates were compared.
    const { page } = await openDetails("connection", { timeZone });
    await page.getByRole("button", { name: "Boarding pass(es)" }).tap();
    await scanCode(page, "LINDHOLM/THEA", "HAMFRA");
    await page.getByTestId("boarding_pass_segments_button").tap();
    await page.getByTestId("segment_select_QV2030").waitFor();
  },
);

test("a passenger's own button leads to the passes", async () => {
  const { page } = await openDetails("checked-in");
  await page.getByRole("tab", { name: "Passengers" }).tap();
  await page.getByRole("button", { name: "Boarding pass", exact: true }).first().tap();
  await scanCode(page, "LINDQVIST", "HAMHER");
});
