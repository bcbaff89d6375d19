/*
 * Checks in a real browser that bookings outlast reloads, reach other tabs, and cope with storage
 * or a booking service that fails. A trip comes in through its booking link, and addTrip waits
 * until its code is in the stored texts, so that a later reload or second tab has something to
 * read. Cards are told apart by the airport they show, so trips within one test need different
 * airports. Service faults and recorded requests go through control, whereas storage failures are
 * provoked inside the browser.
 */
import type { Page } from "playwright-core";
import { getBookingLink } from "./helpers/getBookingLink";
import { getTrip } from "./helpers/getTrip";
import { control, openApp } from "./helpers/harness";
import { countRequests, waitForRequests } from "./helpers/requests";
import { waitUntilStored } from "./helpers/waitUntilStored";

const BOOKING_SERVICE = "/api/booking";
const BOOKINGS = "root/bookings/data";

/**
 * The pattern ends right after the digits, so test ids that merely begin like a card's are not
 * counted. Cards outside the travel screen are left out too.
 */
const getCards = (page: Page) =>
  page.getByTestId("tab_screen_travel").getByTestId(/^booking_card_widget_\d+$/);
const getCard = (page: Page, airport: string) => getCards(page).filter({ hasText: airport });
const openTravelTab = (page: Page) => page.getByTestId("tab_bar_button_travel").tap();

/** The question about messages may lie above the card. */
const followLink = async (page: Page, name: string, airport: string) => {
  // A relative link is resolved against the address the page is on, so the app must have been
  // opened before.
  await page.goto(new URL(getBookingLink(await getTrip(name)), page.url()).href);
  await getCard(page, airport).waitFor({ state: "attached" });
};

const addTrip = async (page: Page, name: string, airport: string) => {
  await followLink(page, name, airport);
  const { bookingCode } = await getTrip(name);
  // The card can be on the page before the booking is written, and a reload in between could lose
  // it. A missing entry counts as not stored yet.
  await waitUntilStored(page, (texts) => texts[BOOKINGS]?.includes(bookingCode) ?? false);
};

const remove = async (page: Page, airport: string) => {
  // These buttons are looked up on the whole page, not within the card. The exact name keeps a
  // longer label that contains "Yes" from matching.
  const press = (name: string) => page.getByRole("button", { name, exact: true }).tap();
  await getCard(page, airport).getByRole("button", { name: "Booking options" }).tap();
  await press("Remove booking");
  await press("Yes");
  await getCard(page, airport).waitFor({ state: "detached" });
};

test("a booking added before the answer about consent survives a reload", async () => {
  const { page } = await openApp({ isFirstStart: true });
  await addTrip(page, "one-way", "Las Vegas");
  // The root address carries nothing of the booking link, so this start has to take the trip from
  // storage instead of adding it again.
  await page.goto(new URL("/", page.url()).href);
  await page.getByRole("dialog").getByRole("button", { name: "Accept" }).click();
  await openTravelTab(page);
  await getCard(page, "Las Vegas").waitFor();

  await remove(page, "Las Vegas");
  await page.reload();
  await openTravelTab(page);
  await page.getByText("No upcoming flights").waitFor();
});

test("two tabs keep each other's changes and show them", async () => {
  const { page: first, context } = await openApp();
  await addTrip(first, "one-way", "Las Vegas");
  const second = await context.newPage();
  // Everything from the first question mark on is cut off, so "/x?a=1" becomes "/x" and the second
  // tab doesn't repeat the parameters of a link.
  await second.goto(first.url().replace(/\?.*/, ""));
  await addTrip(second, "partner", "Vienna");
  // The first tab is neither reloaded nor sent elsewhere, so this card has to come from the change
  // made in the second.
  await getCard(first, "Vienna").waitFor();

  await remove(first, "Las Vegas");
  await getCard(second, "Las Vegas").waitFor({ state: "detached" });

  // Each refreshes its bookings, and writes them.
  for (const page of [second, first]) {
    await page.goto(new URL("/", page.url()).href);
    await openTravelTab(page);
    await getCard(page, "Vienna").waitFor();
    // One card means that neither tab has written Las Vegas back from an older list.
    expect(await getCards(page).count()).toBe(1);
  }
});

/** Runs in the page before the app: the first read after another tab's message fails. */
const failNextRead = () => {
  const otherTabs = new BroadcastChannel("stored-state");
  otherTabs.onmessage = () => {
    otherTabs.close();
    const { get } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.get = () => {
      // The real method is put back before the throw, so a single read fails and later ones work
      // again.
      IDBObjectStore.prototype.get = get;
      // The test runs outside the page and learns from this attribute that the read has failed.
      document.documentElement.dataset.read = "failed";
      throw new DOMException("The storage was closed");
    };
  };
};

test("a tab goes on storing when it couldn't read what another one has changed", async () => {
  const { page, context } = await openApp({ trips: ["one-way"] });
  // An init script takes effect from the next navigation on, hence the reload. It belongs to this
  // page alone, so the other tab reads normally.
  await page.addInitScript(failNextRead);
  await page.reload();
  await openTravelTab(page);
  await getCard(page, "Las Vegas").waitFor();
  const other = await context.newPage();
  await other.goto(page.url());
  await addTrip(other, "partner", "Vienna");
  // Without this wait the removal could come before the failed read, and the test would no longer
  // cover what follows it.
  await page.locator("[data-read=failed]").waitFor();

  await remove(page, "Las Vegas");
  await getCard(page, "Vienna").waitFor();
  await getCard(other, "Las Vegas").waitFor({ state: "detached" });
});

test("a trip that the full browser can't store doesn't pass for stored", async () => {
  // The browser goes on writing for a while when there was room before the first write: nothing is stored yet,
  // not even an answer about messages.
  const { page, context } = await openApp({ path: "/sandbox/trips", asksForMessages: true });
  const browser = await context.newCDPSession(page);
  const { origin } = new URL(page.url());
  // One byte leaves no room for a booking. The command goes through a CDP session, which
  // Playwright offers for Chromium alone.
  await browser.send("Storage.overrideQuotaForOrigin", { origin, quotaSize: 1 });
  await followLink(page, "one-way", "Las Vegas");
  const dialog = page.getByRole("alertdialog", { name: "Not saved" });
  await dialog.getByRole("button", { name: "OK" }).tap();

  // Without a quotaSize the origin gets its default quota back.
  await browser.send("Storage.overrideQuotaForOrigin", { origin });
  await addTrip(page, "partner", "Vienna");
  expect(await dialog.count()).toBe(0);
  await page.goto(new URL("/", page.url()).href);
  await page.getByRole("button", { name: "Enable notifications" }).waitFor();
  await page.goBack();
  await openTravelTab(page);
  await getCard(page, "Vienna").waitFor();
});

describe("an answer", () => {
  const answerWith = (booking: unknown) =>
    control("PUT", "faults", [
      { path: BOOKING_SERVICE, body: { code: "200", message: "", data: [booking] } },
    ]);

  test.each(["that is incomplete", "about another booking"])("%s changes no card", async (kind) => {
    const { page } = await openApp();
    await addTrip(page, "one-way", "Las Vegas");
    const other = await getTrip("partner");
    const address = new URL(`${BOOKING_SERVICE}/v0/bookings`, page.url());
    address.search = new URLSearchParams({
      bookingReference: other.bookingCode,
      lastName: other.lastName,
      departureDate: other.departureDate,
    }).toString();
    // The test process fetches this itself, before the fault is set; afterwards it would get the
    // prepared answer instead of the real booking.
    const foreign = (await (await fetch(address)).json()).data[0];
    await answerWith(kind === "that is incomplete" ? { ...foreign, items: [] } : foreign);

    for (const _start of ["now", "later"]) {
      await control("DELETE", "requests");
      await page.goto(new URL("/", page.url()).href);
      await waitForRequests(BOOKING_SERVICE);
      await openTravelTab(page);
      await getCard(page, "Las Vegas").waitFor();
      expect(await getCards(page).count()).toBe(1);
    }
    // The requests are cleared at each start, so this counts those of the second one: a useless
    // answer must not lead to repeated asking.
    expect(await countRequests(BOOKING_SERVICE)).toBe(1);
  });
});
