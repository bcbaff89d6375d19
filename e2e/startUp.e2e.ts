/*
 * Starts the app under many conditions and checks what appears first, what is requested and what
 * is left alone. Most tests share one pattern: they prepare faults, held answers or stored data,
 * open or reload the page, and then compare the screen with the requests counted by the harness.
 * The order matters, because a fault or script that is set up too late misses the start it is
 * meant for. Where something must not happen, a fixed pause gives it time to happen before the
 * check.
 */
import type { Page } from "playwright-core";
import { getBookingLink } from "./helpers/getBookingLink";
import { getTrip } from "./helpers/getTrip";
import { control, openApp } from "./helpers/harness";
import { holdAnswers } from "./helpers/holdAnswers";
import { countRequests, waitForRequests } from "./helpers/requests";
import { waitUntil } from "./helpers/waitUntil";
import { waitUntilStored, waitUntilTextsStored } from "./helpers/waitUntilStored";

const BOOKINGS = "/api/booking/";
const HASHES = "/api/common/v0/hashes";
const TEXTS = "/api/common/v0/textResources";
/** Nothing tells that a request won't come any more. */
const TIME_FOR_MORE_REQUESTS = 2000;

const getTab = (page: Page, name: string) => page.getByRole("tab", { name });

test("after a first start without a network the app gets going by itself", async () => {
  // The path "/" covers every service, so nothing gets an answer until the list of faults is
  // emptied.
  await control("PUT", "faults", [{ path: "/", drop: true }]);
  const { page } = await openApp({ isFirstStart: true });
  await getTab(page, "Home").waitFor();
  await page.waitForTimeout(2000);
  expect(await page.getByRole("dialog").count()).toBe(0);

  // There is no reload after this. Consent, texts and identity must follow because the app tries
  // again by itself.
  await control("PUT", "faults", []);
  await page.getByRole("dialog").getByRole("button", { name: "Accept" }).click();
  await waitForRequests(TEXTS);
  await waitForRequests("/identity-pool");
});

test.each([
  ["down", { status: 500 }],
  ["unreachable", { drop: true }],
  ["slow", { delayMs: 20_000 }],
  ["answering nonsense", { body: "<html>" }],
  ["answering the wrong data", { body: { data: [null], tariffs: {}, api_url: 1 } }],
])("with every service %s a later start shows the app all the same", async (_case, fault) => {
  const { page } = await openApp({ language: "de-DE" });
  // A later start can only show texts that an earlier one has stored, so this must be finished
  // before the services fail.
  await waitUntilTextsStored(page);
  const errors: Error[] = [];
  // Listens before the reload, so that errors from the first moments of the start are caught too.
  page.on("pageerror", (error) => errors.push(error));

  await control("PUT", "faults", [{ path: "/", ...fault }]);
  await page.reload();
  // Five seconds are less than the 20 of the slow services, so the tabs have to come from what is
  // stored.
  await getTab(page, "Reisen").waitFor({ timeout: 5000 });
  await page.waitForTimeout(3000);
  expect(errors).toEqual([]);
  // A colon or an underscore in a tab's name would mean that the key of a text is shown instead of
  // the text.
  expect(await page.getByRole("tab").allTextContents()).not.toContainEqual(
    expect.stringMatching(/[:_]/),
  );
});

/** Runs in the page, where it notes the tabs' names as they are first drawn. */
const noteFirstTabs = () =>
  new MutationObserver((_changes, observer) => {
    const names = document.querySelector("[role=tablist]")?.textContent;
    if (!names) return;
    document.documentElement.dataset.firstTabs = names;
    observer.disconnect();
  }).observe(document, { childList: true, subtree: true });

test.each([
  ["de-DE", "en-GB", "Travel"],
  ["en-GB", "de-DE", "Reisen"],
] as const)(
  "on a device in %s whose passenger has chosen %s the very first text is right",
  async (language, chosen, tab) => {
    const { page } = await openApp({ language });
    await getTab(page, "Home").waitFor();
    await page.evaluate((choice) => localStorage.setItem("preferredLanguage", choice), chosen);
    // An init script runs from the next navigation on, so it has to be added before the reload.
    await page.addInitScript(noteFirstTabs);
    await page.reload();
    await getTab(page, tab).waitFor();
    // The dataset key firstTabs appears as the attribute data-first-tabs. Waiting for the tab
    // alone wouldn't do, as it also succeeds when the right language comes second.
    expect(await page.locator("html").getAttribute("data-first-tabs")).toContain(tab);
  },
);

test("texts that didn't come at the start are shown once they do", async () => {
  const { page } = await openApp({ language: "de-DE" });
  await page.route(/interfaceTexts/, (route) => route.abort());
  await page.reload();
  // Found by its test ID, since its name is exactly what is missing here.
  await page.getByTestId("tab_bar_button_travel").waitFor();
  expect(await getTab(page, "Reisen").count()).toBe(0);

  // From here on the texts can be loaded, and without a reload the app has to ask for them again.
  await page.unroute(/interfaceTexts/);
  await getTab(page, "Reisen").waitFor();
});

test.each([
  ["de-DE", "at once", "Update erforderlich", "Jetzt aktualisieren"],
  ["en-GB", "late", "Update required", "Update now"],
] as const)(
  "a forced update blocks everything while it can be had: %s, %s",
  async (language, moment, title, button) => {
    await control("PATCH", "config", { update_force_version: "99.0.0" });
    // Held back, the configuration arrives after the tabs are drawn, so the update has to cover an
    // app already in use. Otherwise it is there from the start.
    const release = moment === "late" ? await holdAnswers("/remote-config") : undefined;
    const { page, context } = await openApp({ language });
    if (release) {
      await getTab(page, "Home").waitFor();
      await release();
    }

    await page.getByRole("heading", { name: title }).waitFor();
    expect(await page.getByText("Store").count()).toBe(0);
    expect(await page.getByRole("tab").count()).toBe(0);
    // Without a network no update can be had, so the app has to be usable again.
    await context.setOffline(true);
    await getTab(page, "Home").waitFor();
    await context.setOffline(false);

    await control("PUT", "faults", [{ path: "/", drop: true }]);
    // Waiting begins before the click, as the load event could otherwise pass unnoticed. The same
    // holds for the recommended update further down.
    const loaded = page.waitForEvent("load");
    await page.getByRole("button", { name: button }).click();
    await loaded;
    await getTab(page, "Home").waitFor();
  },
);

test("a sheet that is asked for before its part of the app is there opens with it", async () => {
  const { page, context } = await openApp();
  // The function given to a Promise runs at once, so letIn already holds the real resolve when the
  // route is set up. The empty function only satisfies the compiler until then.
  let letIn = () => {};
  const isLetIn = new Promise<void>((resolve) => {
    letIn = resolve;
  });
  // Requests for this part of the app hang until letIn is called, whatever their number, as they
  // all wait for the same promise.
  await context.route(/\/Init-/, (route) => isLetIn.then(() => route.continue()));
  await page.reload();
  await getTab(page, "More").click();
  await page.getByTestId("more_screen_currency").click();
  expect(await page.getByRole("dialog").count()).toBe(0);

  letIn();
  // The tap on the currency isn't repeated: the sheet has to remember that it was asked for.
  await page.getByRole("dialog", { name: "Currency" }).getByRole("radio").first().click();
  // The way back must close the sheet and nothing else, so the screen below is still there
  // afterwards.
  await page.goBack();
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await page.getByTestId("more_screen_currency").waitFor();
});

test("a German start loads English texts only after what the services bring", async () => {
  const release = await holdAnswers(HASHES);
  const { page } = await openApp({ language: "de-DE" });
  await getTab(page, "Reisen").waitFor();
  // Counts the text files by the browser's own list of loaded resources, which starts afresh with
  // each page.
  const countTexts = () =>
    page.evaluate(
      () =>
        performance.getEntriesByType("resource").filter(({ name }) => /interfaceTexts/.test(name))
          .length,
    );
  // The services have been asked but not answered, and one text file is loaded so far. A second
  // may come only after the release.
  await waitForRequests(HASHES);
  expect(await countTexts()).toBe(1);
  await release();
  await waitUntil(async () => (await countTexts()) >= 2);
});

test("a newer version is recommended once consent is settled", async () => {
  await control("PATCH", "config", { update_notify_version: "99.0.0" });
  const { page } = await openApp({ isFirstStart: true });
  const notice = page.getByRole("alertdialog", { name: "Notification" });
  const accept = page.getByRole("dialog").getByRole("button", { name: "Accept" });
  await accept.waitFor();
  // Consent and notice must not compete, so the notice stays away until the dialog has been
  // accepted.
  expect(await notice.count()).toBe(0);

  await accept.click();
  await notice.getByRole("button", { name: "Later" }).click();
  expect(await notice.count()).toBe(0);
  // Choosing "Later" holds for the running app only, and after the reload the notice is back.
  await page.reload();
  expect(await notice.getByText("Store").count()).toBe(0);
  const loaded = page.waitForEvent("load");
  await notice.getByRole("button", { name: "Update" }).click();
  await loaded;
});

test("a second start asks for no text again", async () => {
  const { page } = await openApp();
  await waitUntilTextsStored(page);

  // Clears the list of requests, so that the counts below belong to the second start alone.
  await control("DELETE", "requests");
  await page.reload();
  // Comparing hashes is what could lead to new texts, so the pause for them begins after these
  // requests.
  await waitForRequests(HASHES, 2);
  await page.waitForTimeout(TIME_FOR_MORE_REQUESTS);
  expect(await countRequests(TEXTS)).toBe(0);
});

test("an app link adds its booking once and shows the trips", async () => {
  const trip = await getTrip("family");
  const link = getBookingLink(trip);
  const { page } = await openApp({ path: link });
  await page.getByText("Getting your booking...").waitFor();
  await page.getByText("Getting your booking...").waitFor({ state: "detached" });
  expect(await getTab(page, "Travel").getAttribute("aria-selected")).toBe("true");
  expect(await page.getByRole("alertdialog").count()).toBe(0);
  expect(page.url()).not.toContain("link=");
  // The second visit below starts from what is stored, so the booking has to be written before the
  // page is left.
  await waitUntilStored(
    page,
    (texts) => texts["root/bookings/data"]?.includes(trip.bookingCode) ?? false,
  );

  await control("DELETE", "requests");
  await page.goto(new URL(link, page.url()).href);
  await waitForRequests(BOOKINGS);
  await page.waitForTimeout(TIME_FOR_MORE_REQUESTS);
  // A known booking is asked for once and raises no alert, although the link was opened a second
  // time.
  expect(await countRequests(BOOKINGS)).toBe(1);
  expect(await page.getByRole("alertdialog").count()).toBe(0);
});

test("what every start says or asks comes after the link that has opened the app", async () => {
  await control("PATCH", "config", { information_message: "Strike on Monday" });
  const { page } = await openApp({
    asksForMessages: true,
    path: getBookingLink(await getTrip("family")),
  });
  const trip = page.getByTestId("booking_card_widget_0");
  // Attached is enough at this point, as the question may cover the trip. Once the question has
  // been dismissed, the trip has to be visible.
  await trip.waitFor({ state: "attached" });
  const question = page.getByRole("button", { name: "Enable notifications" });
  await question.waitFor();
  await page.goBack();
  await question.waitFor({ state: "detached" });
  await trip.waitFor();

  await getTab(page, "Home").tap();
  await page.getByText("Strike on Monday").waitFor();
});

test("a link adds its booking also where the browser refuses to store the link", async () => {
  const { page, context } = await openApp();
  await context.addInitScript(() => {
    const refuse = () => {
      throw new DOMException("Access is denied for this document.", "SecurityError");
    };
    // Even reading the property throws, as in browsers that deny storage, so a check for its
    // presence fails as well. The script takes effect with the navigation below.
    Object.defineProperty(window, "sessionStorage", { get: refuse });
  });
  await page.goto(new URL(getBookingLink(await getTrip("family")), page.url()).href);
  await page.getByTestId("booking_card_widget_0").waitFor();
});

test("a link to an unknown booking says so", async () => {
  // The booking only needs the fields that go into a link; the service doesn't know its code.
  const booking = { bookingCode: "71999999", lastName: "Nobody", departureDate: "2030-01-01" };
  const { page } = await openApp({ path: getBookingLink(booking), language: "de-DE" });
  const notice = page.getByRole("alertdialog", { name: "Meldung" });
  await notice.getByText("Wir können Ihre Buchung leider nicht finden.").waitFor();
  await notice.getByRole("button").click();
  // Closing the notice must leave no other dialog behind.
  expect(await page.getByRole("dialog").count()).toBe(0);
});

// The second case changes only the host of the link, from addBooking to addbooking, so its booking
// data stay valid and the spelling alone decides.
test.each([
  ["an empty name", { lastName: "" }, "addBooking"],
  ["the wrong case", {}, "addbooking"],
])("a link with %s does nothing", async (_case, change, host) => {
  const { page } = await openApp({
    path: getBookingLink({ ...(await getTrip("family")), ...change }, host),
  });
  // Hash requests show that the start has got well under way. Without them, no booking request
  // could simply mean that it was too early to look.
  await waitForRequests(HASHES, 2);
  await page.waitForTimeout(1000);
  expect(await countRequests(BOOKINGS)).toBe(0);
  expect(await getTab(page, "Home").getAttribute("aria-selected")).toBe("true");
  expect(await page.getByRole("alertdialog").count()).toBe(0);
});
