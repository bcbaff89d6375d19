/*
 * Covers carts handed over to the booking pages whose outcome the app may not have seen, because
 * it ended, was closed or heard late. Opening the pages stores the cart, and a later start can
 * find it there and ask the service about it. The tests then compare the requests a start makes,
 * the notice it shows and the number of carts still stored. Each restart keeps the browser
 * context, and with it the storage, but clears the recorded requests.
 */
import type { BrowserContext, Page } from "playwright-core";
import { control } from "./helpers/harness";
import { holdAnswers } from "./helpers/holdAnswers";
import { chooseFlight, openSummary } from "./helpers/openSummary";
import { payOnBookingPages } from "./helpers/payOnBookingPages";
import { getRequests, waitForRequests } from "./helpers/requests";
import { tapDeliberately, waitOutDoubleTap } from "./helpers/waitOutDoubleTap";
import { waitUntilStored } from "./helpers/waitUntilStored";

const CARTS = "/services/carts";
const TARIFFS = "/content/api/carriage/available-tariffs";
const CARTS_HANDED_OVER = "root/flightSearch/handedOverCarts";

/**
 * A missing entry is read as an empty list, so waiting for 0 also succeeds when nothing was ever
 * stored.
 */
const waitForStoredCarts = (page: Page, count: number) =>
  waitUntilStored(page, (texts) => JSON.parse(texts[CARTS_HANDED_OVER] ?? "[]").length === count);

const getPages = (page: Page) => page.frameLocator("iframe");

const goOnToPages = async (page: Page) => {
  await tapDeliberately(page.getByRole("button", { name: "Continue", exact: true }));
  await getPages(page).locator("form").waitFor();
};

/** One adult has chosen a flight and stands before the booking pages. */
const openBookingPages = async (options: Parameters<typeof openSummary>[0] = {}) => {
  const passenger = await openSummary(options, {});
  await goOnToPages(passenger.page);
  // A restart before the cart is stored would find nothing to ask about.
  await waitForStoredCarts(passenger.page, 1);
  return passenger;
};

/** The phone has ended the app, and the passenger opens it again. */
const restart = async (context: BrowserContext, app: Page) => {
  const address = new URL("/", app.url()).href;
  await app.close();
  // The old page is closed first, so its requests don't mix with those of the new start.
  await control("DELETE", "requests");
  const page = await context.newPage();
  await page.goto(address);
  return page;
};

const getNotice = (page: Page, title: string) => page.getByRole("dialog", { name: title });

const close = async (notice: ReturnType<typeof getNotice>) => {
  await notice.getByRole("button", { name: "OK" }).tap();
  await notice.waitFor({ state: "detached" });
};

/** What a start asks about carts, when it says nothing of them. */
const listSilentRequests = async (page: Page) => {
  await waitForRequests(TARIFFS);
  // That nothing appears can't be waited for, so a notice gets another second and a half after the
  // start has asked for tariffs.
  await page.waitForTimeout(1500);
  expect(await page.getByRole("dialog").count()).toBe(0);
  // An answered question reads "GET 200"; one whose connection was dropped has no status and reads
  // "GET null".
  return (await getRequests(CARTS)).map(({ method, status }) => `${method} ${status}`);
};

test("an app that ended while the bank decides tells of the booking at its next start, once", async () => {
  const { page, context } = await openBookingPages();
  await payOnBookingPages(getPages(page), "slow");
  await waitForRequests("/website/eu/search-and-book/cart", 2);

  const second = await restart(context, page);
  const notice = getNotice(second, "A booking is under way");
  await notice.getByText(/by email/).waitFor();
  await close(notice);
  // The cart is forgotten once the notice has been closed, which is why the third start asks
  // nothing.
  await waitForStoredCarts(second, 0);

  const third = await restart(context, second);
  expect(await listSilentRequests(third)).toEqual([]);
});

test("an unpaid cart is left alone, and one that an app link reports needs no question", async () => {
  const { page, context } = await openBookingPages();
  // The main frame has no parent and is skipped, which leaves the address of the embedded booking
  // page.
  const [address = ""] = page.frames().flatMap((frame) => (frame.parentFrame() ? frame.url() : []));
  const second = await restart(context, page);
  // The start asks once and stays silent, because an unpaid cart is no booking to tell of.
  expect(await listSilentRequests(second)).toEqual(["GET 200"]);
  await second.close();

  const browser = await context.newPage();
  await browser.goto(address);
  await payOnBookingPages(browser, "accepted");
  // Clearing the requests just before the click limits the later list to the start that the link
  // causes.
  await control("DELETE", "requests");
  await browser.locator("[data-booking]").click();
  await browser.getByTestId("booking_card_widget_0").getByText("PMI").first().waitFor();
  expect(await listSilentRequests(browser)).toEqual([]);
});

test("a purchase open in another tab is that tab's; without an answer a later start asks again", async () => {
  const { page, context } = await openBookingPages();
  await control("PUT", "faults", [{ path: CARTS, status: 404 }]);
  const other = await context.newPage();
  await control("DELETE", "requests");
  await other.goto(new URL("/", page.url()).href);
  // The first tab still has the purchase open, so the second must not ask about its cart at all.
  expect(await listSilentRequests(other)).toEqual([]);

  // Closing the purchase can't delete the cart, and says nothing.
  await control("PUT", "faults", [{ path: CARTS, drop: true }]);
  await page.getByTestId("flight_search_header_close").filter({ visible: true }).tap();
  await waitOutDoubleTap(page);
  await page.getByRole("alertdialog").getByRole("button", { name: "Close", exact: true }).tap();
  await page.getByTestId("search_widget_form").waitFor();
  await waitForRequests(CARTS);
  const third = await restart(context, other);
  // The dropped answer settles nothing, so the cart has to stay stored for the next start to ask
  // again.
  expect(await listSilentRequests(third)).toEqual(["GET null"]);
  await control("PUT", "faults", [{ path: CARTS, status: 404 }]);
  // Now the service does answer, with 404, and the app puts the question to the passenger instead
  // of staying silent.
  await close(getNotice(await restart(context, third), "Already paid?"));
});

test("a booking that is reported late leaves alone what was begun since", async () => {
  const { page } = await openBookingPages({ isPatient: true });
  // With the booking service held back, the payment is finished while the app can't load the
  // booking yet, leaving time to begin another purchase.
  const release = await holdAnswers("/api/booking");
  await payOnBookingPages(getPages(page), "accepted");
  await getPages(page).locator("h1", { hasText: "Booked!" }).waitFor();
  await page.getByTestId("flight_search_header_close").filter({ visible: true }).tap();
  await page.getByTestId("search_widget_form").waitFor();
  await waitOutDoubleTap(page);

  await chooseFlight(page);
  await goOnToPages(page);
  const name = getPages(page).locator("[name=firstName]");
  // The typed name serves as a marker: if the late report reloaded or replaced the booking pages,
  // the field would lose it.
  await name.fill("Mia");
  await release();
  await page.getByText("Booking added").waitFor();
  // The notice may come before any effect on the open purchase, so a further second gives such an
  // effect time to show.
  await page.waitForTimeout(1000);
  expect(await name.inputValue()).toBe("Mia");
  await page.reload();
  await page.getByTestId("tab_bar_button_travel").tap();
  // The reload shows that the late booking was stored too, and not just announced.
  await page.getByTestId("booking_card_widget_0").getByText("PMI").first().waitFor();
});
