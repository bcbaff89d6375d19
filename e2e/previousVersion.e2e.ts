/*
 * Writes the storage entries of the app's previous version into localStorage and checks that the
 * current app takes them over. The first start has no network and must manage with what the
 * entries hold. After that the network is back, and two more starts must show each trip once, with
 * the old entries gone.
 */
import type { Page } from "playwright-core";
import { createStoredState } from "./helpers/createStoredState";
import { control, openApp } from "./helpers/harness";
import { scanCode } from "./helpers/scanCode";

/**
 * The pattern accepts a number and nothing after it, so elements inside a card whose test IDs
 * begin the same way don't count as cards.
 */
const getCard = (page: Page, airport: string) =>
  page
    .getByTestId("tab_screen_travel")
    .getByTestId(/^booking_card_widget_\d+$/)
    .filter({ hasText: airport });

/** What the app's previous version kept of three trips, one of them without its details. */
const createOldEntries = () => {
  const { bookings, boardingpasses } = createStoredState(
    ["connection", "partner", "one-way"],
    "en-GB",
    "http://localhost",
  );
  // The third record, at index 2, loses its details. Its trip is therefore looked for only after
  // the network is back, while the other two must be there at once.
  const records = bookings.data.map(({ bookingDetails, ...record }, index) =>
    index === 2 ? record : { ...record, bookingDetails },
  );
  const passengers = boardingpasses.boardingPasses.map(
    ({ firstName, lastName, bookingReference: reference, pass }) => ({
      firstName,
      lastName,
      reference,
      pass,
    }),
  );
  return {
    "@booking-retrievals": JSON.stringify(records),
    "@boarding-passes": JSON.stringify([{ tripId: "1", passengers }]),
  };
};

test("after an update old bookings and passes are there without a network, and never twice", async () => {
  // localStorage belongs to an origin, so a page of the app has to be open before the entries can
  // be written. The start that reads them is the later one at "/".
  const { page } = await openApp({ path: "/sandbox/trips" });
  await page.evaluate((entries) => Object.assign(localStorage, entries), createOldEntries());
  await control("PUT", "faults", [{ path: "/", drop: true }]);

  await page.goto(new URL("/", page.url()).href);
  await page.getByTestId("tab_bar_button_travel").tap();
  for (const airport of ["Anchorage", "Vienna"]) await getCard(page, airport).waitFor();
  await page.getByTestId("tab_bar_button_more").tap();
  await page.getByTestId("more_screen_boarding_passes").tap();
  await scanCode(page, "LINDHOLM/THEA", "HAMFRA");

  await control("PUT", "faults", []);
  // Each further start could add the old trips again, so the cards are counted both times.
  for (const _start of ["second", "third"]) {
    await page.goto(new URL("/", page.url()).href);
    await page.getByTestId("tab_bar_button_travel").tap();
    for (const airport of ["Anchorage", "Vienna", "Las Vegas"]) {
      await getCard(page, airport).waitFor();
      expect(await getCard(page, airport).count()).toBe(1);
    }
  }
  // getItem gives null only for a key that isn't there, so the entries must be removed, not just
  // emptied.
  expect(await page.evaluate(() => localStorage.getItem("@booking-retrievals"))).toBeNull();
  expect(await page.evaluate(() => localStorage.getItem("@boarding-passes"))).toBeNull();
});
