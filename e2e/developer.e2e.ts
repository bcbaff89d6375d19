/*
 * Exercises the developer tools under the More tab of a staging build, from mock bookings and
 * resets to environments, toggles, web pages and prefilled booking forms. Most tests open the app,
 * reach a tool through `openTool`, and then check the effect outside that tool: in another tab, in
 * the app's storage, or in the requests the test server logged. Storage and the request log lag
 * behind the screen, so the tests wait for them before they reload or compare. Pauses between taps
 * keep deliberate ones from being taken for a double tap.
 */
import type { Page } from "playwright-core";
import { checkInTexts } from "./helpers/checkInSteps";
import { chooseInCalendar } from "./helpers/chooseInCalendar";
import { findCutTexts } from "./helpers/findCutTexts";
import { getTrip } from "./helpers/getTrip";
import { control, type Language, openApp, testBuild } from "./helpers/harness";
import { openSummary } from "./helpers/openSummary";
import { getRequests, waitForRequests } from "./helpers/requests";
import { tapFiveTimes } from "./helpers/tapFiveTimes";
import { tapDeliberately, waitOutDoubleTap } from "./helpers/waitOutDoubleTap";
import { waitUntil } from "./helpers/waitUntil";
import { waitUntilStored } from "./helpers/waitUntilStored";

// Later expectations depend on this build: the preset environment reads "STAGING (from ENV)" and a
// web page's heading ends in "(STAGING)".
testBuild("staging");

const openTab = (page: Page, name: string) => page.getByTestId(`tab_bar_button_${name}`).tap();

/** The tab keeps what was open in it. */
const openTool = async (page: Page, name: string) => {
  await openTab(page, "more");
  await page.getByTestId("more_screen_developer").tap();
  await page.getByTestId(`developer_screen_${name}`).tap();
};

const answer = async (page: Page, button: string) => {
  // The dialog follows a tap that has just been made, so the answer has to keep its distance from
  // it.
  await waitOutDoubleTap(page);
  await page.getByRole("alertdialog").getByRole("button", { name: button, exact: true }).tap();
  await page.getByRole("alertdialog").waitFor({ state: "detached" });
};

/**
 * The pattern is closed at both ends: `booking_card_widget_0` matches, while a longer id with a
 * suffix doesn't. Searching inside the Travel tab leaves out cards shown elsewhere.
 */
const getCards = (page: Page) =>
  page.getByTestId("tab_screen_travel").getByTestId(/^booking_card_widget_\d+$/);

test.each<[Language, { width: number; height: number }]>([
  ["de-DE", { width: 360, height: 640 }],
  ["en-GB", { width: 412, height: 915 }],
])("%s: a mock booking and its passes are there like real ones", async (language, size) => {
  const boardingPass = language === "de-DE" ? "Bordkarte" : "Boarding pass";
  const { page } = await openApp({ language, size });
  await openTool(page, "add_booking");
  const submit = page.getByTestId("developer_add_test_booking");
  const fields = page.getByRole("textbox", { name: "Text input field" });
  const count = fields.first();
  // An empty field, zero, 51 and a word must each keep the button disabled; the 2 filled in
  // afterwards lets the tap go through.
  for (const unusable of ["", "0", "51", "two"]) {
    await count.fill(unusable);
    expect(await submit.isDisabled()).toBe(true);
  }
  await count.fill("2");
  // This number is how the new booking is recognised on its details screen.
  await fields.last().fill("7654321");
  expect(await findCutTexts(page)).toEqual([]);
  await submit.tap();
  const booking = page.getByTestId("booking_overview_details");
  await booking.getByText("7654321").first().waitFor();

  // The More tab still shows the tool for adding bookings, so one step back leads to the list of
  // tools.
  await openTab(page, "more");
  await page.goBack();
  await page.getByTestId("developer_screen_add_boarding_passes").tap();
  for (const place of [0, 1]) {
    await page.getByTestId(`developer_boarding_pass_pax_select_${place}`).tap();
  }
  await page.getByTestId("developer_add_boarding_passes").tap();
  await page.getByTestId("boarding_pass_1").waitFor({ state: "attached" });
  // Two passengers were picked and four passes must be in storage. The page is loaded anew right
  // afterwards, so a write that was still pending could be lost without this wait. A missing entry
  // counts as an empty list.
  await waitUntilStored(
    page,
    (stored) => JSON.parse(stored["root/boardingpasses/boardingPasses"] ?? "[]").length === 4,
  );

  // A fresh load drops what is held in memory, so the booking and its passes now have to come from
  // storage.
  await page.goto(new URL("/", page.url()).href);
  await page.getByTestId("home").getByText("PMI").first().waitFor();
  await openTab(page, "travel");
  await getCards(page).first().getByRole("button").first().tap();
  await booking.getByRole("button", { name: boardingPass }).first().tap();
  await page.getByTestId("boarding_pass_1").waitFor({ state: "attached" });
});

test("each reset asks first and takes only its own", async () => {
  const { page } = await openApp({ trips: ["checked-in", "one-way"] });
  await openTab(page, "travel");
  await getCards(page).nth(1).waitFor();
  await openTab(page, "more");
  await page.getByTestId("more_screen_developer").tap();
  // Uses the waiting helper as a plain reader: the callback notes the length and returns true at
  // once, so there is no waiting for a certain count. A missing entry gives 0.
  const countStored = async (list: string) => {
    let count = -1;
    await waitUntilStored(page, (stored) => {
      count = JSON.parse(stored[`root/${list}`] ?? "[]").length;
      return true;
    });
    return count;
  };
  // Compares the raw text, so the list must be stored as an empty array. An entry that is missing
  // altogether doesn't end the wait.
  const waitUntilEmpty = (list: string) =>
    waitUntilStored(page, (stored) => stored[`root/${list}`] === "[]");
  const reset = async (name: string, button: string) => {
    await page.getByTestId(`developer_screen_${name}`).tap();
    await answer(page, button);
  };

  // Cancelling comes first, while there are still passes to lose; the same reset is then
  // confirmed.
  await reset("reset_boarding_passes", "Cancel");
  expect(await countStored("boardingpasses/boardingPasses")).toBeGreaterThan(0);
  await reset("reset_boarding_passes", "Yes");
  await waitUntilEmpty("boardingpasses/boardingPasses");
  // Both trips given to `openApp` must survive the reset of the passes, just as the inbox must
  // survive the reset of the bookings below.
  expect(await countStored("bookings/data")).toBe(2);
  await reset("reset_bookings", "Yes");
  await waitUntilEmpty("bookings/data");
  expect(await countStored("inbox/entries")).toBeGreaterThan(0);
  await reset("reset_stores", "Yes");
  await waitUntilEmpty("inbox/entries");
});

test("another environment gets a new guest and its own key at the next start", async () => {
  const { page } = await openApp({ trips: ["one-way"] });
  // The first start has to have asked for its guest before the environment changes, so that the
  // request checked later belongs to the second start.
  await waitForRequests("/identity-pool");
  await openTool(page, "set_environment");
  await page.getByRole("radio", { name: "STAGING (from ENV)" }).waitFor();
  await page.getByRole("radio", { name: "PREPROD" }).tap();
  await answer(page, "Yes");
  await page.getByTestId("home").waitFor();
  await openTab(page, "travel");
  await page.getByText("No upcoming flights").waitFor();
  // The choice must have reached storage before the reload, or the next start would still read the
  // old environment.
  await waitUntilStored(page, ({ root }) => root?.includes('"PREPROD"') ?? false);

  // Forgets the first start's requests, which carry the previous environment's client and key.
  await control("DELETE", "requests");
  await page.reload();
  const clients = async () =>
    (await getRequests("/identity-pool")).map(
      ({ body }) => (body as { ClientId?: string }).ClientId,
    );
  await waitUntil(async () => (await clients()).includes("sandbox-client-preprod"));
  // A request without the header adds nothing to the list, because the empty array is flattened
  // away.
  const keys = async () =>
    (await getRequests("/services")).flatMap(({ headers }) => headers["x-api-key"] ?? []);
  // Comparing before the first key has arrived would fail on an empty set.
  await waitUntil(async () => (await keys()).length > 0);
  // Many requests with the same key shrink to one entry, while a single request with another key
  // makes the sets differ.
  expect(new Set(await keys())).toEqual(new Set(["sandbox-key-preprod"]));
});

test("the content service's test address is used after the restart", async () => {
  const { page } = await openApp();
  await openTool(page, "set_optimizely_environment");
  // Emptied just before the choice, so that an earlier request can't satisfy the wait below.
  await control("DELETE", "requests");
  await page.getByRole("radio", { name: "TEST" }).tap();
  await waitForRequests("/content-test");
  await openTool(page, "set_optimizely_environment");
  await page.getByRole("radio", { name: "TEST", checked: true }).waitFor();
});

test("toggles hold after a restart, and one restarts the app itself", async () => {
  const { page } = await openApp();
  await openTool(page, "feature_toggles");
  await page.getByRole("switch", { name: "The new booking flow" }).tap();
  await page.getByRole("switch", { name: /Non-Schengen/ }).tap();
  // This third switch is the one that restarts the app, which is why the home screen is awaited
  // without a reload.
  await page.getByRole("switch", { name: "Remove fixed button height" }).tap();
  await page.getByTestId("home").waitFor();
  await openTool(page, "feature_toggles");
  // Counting starts at zero, so this waits until at least three switches are on.
  await page.getByRole("switch", { checked: true }).nth(2).waitFor();
});

test("a booking that isn't stored can be checked in", async () => {
  const { page } = await openApp();
  // The trip's data is only read here and not handed to `openApp`, so the form has to supply
  // everything the check-in needs.
  const { bookingCode, lastName, departureDate } = await getTrip("family");
  await openTool(page, "oci_demo");
  await page.getByRole("textbox", { name: "Surname" }).fill(lastName);
  await page.getByRole("textbox", { name: "Altea code" }).fill(bookingCode);
  await page.getByRole("button", { name: /^Button for focusing input/ }).tap();
  await chooseInCalendar(page.getByRole("dialog"), departureDate);
  await page.getByRole("button", { name: "Open OCI flow" }).tap();
  await page.getByText(checkInTexts["en-GB"].title).waitFor();
});

test("web pages open under the environment's name, and only by a web address", async () => {
  const { page } = await openApp();
  await openTool(page, "custom_webview_screen");
  await page.getByText("OCI Login").tap();
  await page.getByRole("heading", { name: "OCI Login (STAGING)" }).waitFor();
  await page.frameLocator("iframe").getByRole("heading").first().waitFor();
  // A frame locator finds elements but can't run scripts, so the frame itself is needed: the last
  // one attached to the page.
  const frame = page.frames().at(-1);
  // The heading can be there before the bridge function is, and calling it too early would throw.
  await frame?.waitForFunction("window.returnData");
  await frame?.evaluate('window.returnData("{}")');
  await page.getByRole("alertdialog", { name: "Message from webview" }).waitFor();
  await answer(page, "OK");
  await page.goBack();
  // An address with a script scheme has to end in the error text.
  await page.getByRole("textbox", { name: "Custom URL" }).fill("javascript:alert(1)");
  await page.getByRole("button", { name: "Go", exact: true }).tap();
  await page.getByText("Something went wrong", { exact: true }).waitFor();
});

test("a test crash ends only the screen", async () => {
  const { page } = await openApp();
  await openTab(page, "more");
  await page.getByTestId("more_screen_developer").tap();
  await page.getByText("Crash the app").tap();
  // The tool's entry must vanish with its screen, while the tab bar goes on working.
  await page.getByText("Crash the app").waitFor({ state: "detached" });
  await openTab(page, "home");
  await page.getByTestId("home").waitFor();
});

test("five taps on a headline fill in who flies and who pays, up to the payment", async () => {
  const { page } = await openSummary({ features: ["feature/book"] });
  // Several screens can hold matching elements at once; the filter keeps to those that are shown.
  const inView = (testID: string) => page.getByTestId(testID).filter({ visible: true });
  const getButton = (name: string | RegExp) =>
    page.getByRole("button", { name, exact: true }).filter({ visible: true });
  // A locator is looked up anew at each use, so this one serves the Continue button of every step.
  const goOn = getButton("Continue");
  const tapHeadline = async (step: string) => {
    const headline = inView(`flightbook_${step}_headline`);
    await headline.and(page.getByRole("heading")).waitFor();
    await tapFiveTimes(headline);
  };
  // A button can be disabled by the attribute or by ARIA, and Continue is ready only when neither
  // applies.
  const waitUntilComplete = () =>
    goOn.and(page.locator(":not([aria-disabled=true]):not(:disabled)")).waitFor();

  await tapDeliberately(goOn);
  await inView("flightbook_passengerdetails_headline").waitFor();
  expect(await goOn.isDisabled()).toBe(true);
  await getButton("Add passenger details").first().tap();
  await tapHeadline("addpassengerdetails");
  const firstName = inView("flightbook_addpassengerdetails_input_first_name_field");
  // The fields are filled some time after the fifth tap, so saving at once could store an empty
  // form.
  await waitUntil(async () => (await firstName.inputValue()) === "Adult1");
  await waitOutDoubleTap(page);
  await inView("header-save-button").tap();
  await firstName.waitFor({ state: "detached" });
  await page.getByText("Adult1 Tester").waitFor();
  // One passenger is complete but others are still missing. Five taps on the overview's headline
  // then fill in the rest.
  expect(await goOn.isDisabled()).toBe(true);
  await tapHeadline("passengerdetails");
  await waitUntilComplete();
  await tapDeliberately(goOn);
  await tapHeadline("billingcontact");
  await page.getByText("Billie Tester").waitFor();
  await waitUntilComplete();
  await tapDeliberately(goOn);

  await inView("payment_method_screen_price_selection_card_credit_card_row").tap();
  await inView("payment_method_screen_price_selection_card_credit_card_add_button").tap();
  await waitUntilComplete();
  await tapDeliberately(goOn);
  await getButton(/^Pay /).waitFor();
});
