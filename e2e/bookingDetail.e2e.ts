/*
 * Opens one booking per test and follows what a passenger does there: turning between overview and
 * passengers, copying a bag's number, saving a calendar file, or checking in on a website shown in
 * an iframe. Expected flight times come from the sandbox's own trips, through getFlights, and are
 * compared with the page or the downloaded file. Other tests move the time forward with
 * returnToApp and look at what the booking then offers.
 */
import { readFile } from "node:fs/promises";
import { buildTrips } from "../sandbox/trips";
import { findCutTexts } from "./helpers/findCutTexts";
import type { Language } from "./helpers/harness";
import { openDetails } from "./helpers/openDetails";
import { returnToApp } from "./helpers/returnToApp";

const DAY = 24 * 3_600_000;

/**
 * Joins the flights of all journeys in one list, outward before return; an unknown name gives an
 * empty list.
 */
const getFlights = (name: string) =>
  buildTrips()
    .find((trip) => trip.name === name)
    ?.journeys.flat() ?? [];

test.each<[Language, { width: number; height: number }, string, string, string]>([
  ["de-DE", { width: 360, height: 640 }, "Passagiere", "Übersicht", "Kopiert"],
  ["en-GB", { width: 412, height: 915 }, "Passengers", "Overview", "Copied"],
])("%s: both faces of a booking fit, and a bag's number can be copied", async (...given) => {
  const [language, size, passengers, overview, copied] = given;
  const { page, context } = await openDetails("checked-in", { language, size });
  await context.grantPermissions(["clipboard-read", "clipboard-write"]);
  expect(await findCutTexts(page)).toEqual([]);
  await page.getByRole("tab", { name: passengers }).tap();
  // Matches only while the tab can be used, so neither the search for cut texts nor the tap back
  // starts before that.
  const backToOverview = page.getByRole("tab", { name: overview, disabled: false });
  await backToOverview.waitFor();
  await page.getByText(/^(Herr|Mr) Oskar Lindqvist$/).waitFor();
  expect(await findCutTexts(page)).toEqual([]);

  await backToOverview.tap();
  const number = await page
    .getByText(/^\d{10}$/)
    .first()
    .innerText();
  await page.getByRole("button", { name: number }).first().tap();
  await page.getByRole("alert").getByText(copied).waitFor();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(number);
});

test("a flight that still waits after its scheduled time keeps its boarding pass", async () => {
  const { page } = await openDetails("still-waiting");
  await page.getByRole("button", { name: "Boarding pass(es)" }).tap();
  await page.getByTestId("boarding_pass_0").waitFor();
});

test("once the flight has left nobody is offered its check-in, also without a network", async () => {
  const { page, context } = await openDetails("family");
  await page.getByRole("tab", { name: "Passengers" }).tap();
  const checkIn = page.getByRole("button", { name: "Check-in", exact: true });
  // Counting starts at 0, so this waits for four buttons. Later it is enough that the first one is
  // gone, since without a first match there is no other.
  await checkIn.nth(3).waitFor();
  await context.setOffline(true);
  await returnToApp(page, Date.now() + DAY);
  await checkIn.first().waitFor({ state: "detached" });
});

test.each([
  ["beside", 915],
  ["under", 560],
])("a journey of two flights gives one calendar file, asked for %s the sheet", async (...given) => {
  const [, height] = given;
  const { page } = await openDetails("partner", {
    language: "de-DE",
    size: { width: 412, height },
  });
  // The sheet is there at once.
  await page.emulateMedia({ reducedMotion: "reduce" });
  const link = page.getByRole("link", { name: "Zum Kalender hinzufügen" });
  await link.scrollIntoViewIfNeeded();
  const { x, y } = (await link.boundingBox()) ?? { x: 0, y: 0 };
  // A double tap must neither close the sheet that its first tap has opened nor choose from it.
  for (let tap = 0; tap < 2; tap += 1) {
    // A tap by coordinates lands on whatever lies there at that moment, without Playwright's
    // checks of a target. The second one, 60 ms later, can therefore hit the sheet if it covers
    // the link, or the area beside it.
    await page.touchscreen.tap(x + 20, y + 10);
    await page.waitForTimeout(60);
  }
  // Listening starts before the tap and isn't awaited yet, or a quick download could be missed.
  const download = page.waitForEvent("download");
  await page
    .getByRole("dialog")
    .getByRole("button", { name: /^PUJ - VIE - / })
    .tap();

  const file = await readFile(await (await download).path(), "utf8");
  // The first two flights are the outward journey, so slice(2) leaves the return. A departure at
  // 2027-01-09T13:05:00+01:00 becomes 2027-01-09T12:05:00.000Z and, without hyphens, colons and
  // milliseconds, 20270109T120500Z, the form in which the file gives UTC times.
  const starts = getFlights("partner")
    .slice(2)
    .map(({ departure }) => new Date(departure).toISOString().replace(/[-:]|\.000/g, ""));
  expect([...file.matchAll(/DTSTART:(\w+)/g)].map(([, start]) => start)).toEqual(starts);
});

test.each(["Pacific/Auckland", "Europe/Berlin", "America/Los_Angeles"])(
  "with the phone in %s, flights leave and land by the airports' clocks",
  async (timeZone) => {
    const { page } = await openDetails("far-away", { timeZone });
    // The timestamps carry the airport's local time, so characters 11 to 15 are the expected
    // clock: 2027-01-09T13:05:00+01:00 gives 13:05. Going through Date would bring in the time
    // zone of the machine that runs the test.
    const times = getFlights("far-away").flatMap(({ departure, arrival }) => [departure, arrival]);
    const details = page.getByTestId("booking_overview_details");
    expect(await details.getByText(/^\d\d:\d\d$/).allInnerTexts()).toEqual(
      times.map((time) => time.slice(11, 16)),
    );
  },
);

test("a booking that goes to the history while it is open leaves the passenger at the list", async () => {
  const { page } = await openDetails("just-back");
  await returnToApp(page, Date.now() + 7 * DAY);
  await page.getByText("No upcoming flights").waitFor();
});

const startCheckIn = async (trip: string) => {
  const { page } = await openDetails(trip);
  await page.getByRole("button", { name: "Check-in", exact: true }).first().tap();
  return { page, content: page.frameLocator("iframe") };
};

test.each([
  ["web-check-in", "Check in 2 passengers", "Boarding Passes"],
  ["no-pass", "Check in 1 passenger", "you have not yet been issued a boarding pass"],
])(
  "checked in on the website (%s), the passenger is back at the booking for good",
  async (...given) => {
    const [trip, submit, result] = given;
    const { page, content } = await startCheckIn(trip);
    await content.getByLabel("None of us").check();
    await content.getByRole("button", { name: submit }).tap();
    await page.getByText(result).waitFor();
    // One step back has to reach the booking and the next one the list. A check-in left in the
    // history would turn up in between.
    await page.goBack();

    const details = page.getByTestId("booking_overview_details");
    await details.getByRole("button", { name: "Check-in Overview" }).waitFor();
    await page.goBack();
    await page.getByTestId("booking_card_widget_0").waitFor();
    expect(await page.locator("iframe").count()).toBe(0);
  },
);

test("whoever leaves the check-in is back at the booking", async () => {
  const { page, content } = await startCheckIn("web-check-in");
  // Waits for content inside the frame, so that the passenger leaves a check-in that has really
  // loaded.
  await content.getByLabel("None of us").waitFor();
  await page.goBack();
  await page.getByRole("button", { name: "Check-in", exact: true }).first().waitFor();
  expect(await page.locator("iframe").count()).toBe(0);
});
