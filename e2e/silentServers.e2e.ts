/*
 * Lets one service at a time stay silent and checks that the rest of the app goes on. Faults with
 * a long delay or held answers are set up before the app opens, since its start already sends the
 * requests in question. Where the app has to wait for an answer, the tests also check how long it
 * does and what it leaves undone meanwhile.
 */
import { getBookingLink } from "./helpers/getBookingLink";
import { getTrip } from "./helpers/getTrip";
import { control, openApp } from "./helpers/harness";
import { holdAnswers } from "./helpers/holdAnswers";
import { countRequests, waitForRequests } from "./helpers/requests";

const BOOKINGS = "/api/booking/";
/**
 * Two minutes, far longer than the 25 and 5 seconds that the tests below allow, so the answer
 * can't come in time to help.
 */
const FOR_GOOD = 120_000;
const LOADING = "Getting your booking...";

test("a booking service that never answers gives the app back", async () => {
  await control("PUT", "faults", [{ path: BOOKINGS, delayMs: FOR_GOOD }]);
  const link = getBookingLink(await getTrip("family"));
  const { page } = await openApp({ path: link });
  await page.getByText(LOADING).waitFor();
  const notice = page.getByRole("alertdialog");
  // The notice has to come from the app giving up, as the service is still silent at this point.
  await notice.getByText("We can’t get your booking just now").waitFor({ timeout: 25_000 });
  await notice.getByRole("button").click();
  expect(await page.getByText(LOADING).count()).toBe(0);

  // An empty list takes the fault away. The same link must then work, so the failed attempt may
  // leave nothing behind that blocks it.
  await control("PUT", "faults", []);
  await page.goto(new URL(link, page.url()).href);
  await page.getByTestId("booking_card_widget_0").waitFor();
});

test("a silent identity pool keeps nobody from texts and bookings", async () => {
  await control("PUT", "faults", [{ path: "/identity-pool", delayMs: FOR_GOOD }]);
  await openApp();
  await waitForRequests("/identity-pool");
  // The clock starts when the identity pool has been asked. A hash request within five seconds
  // shows that the app doesn't wait for that answer.
  const start = Date.now();
  await waitForRequests("/api/common/v0/hashes");
  expect(Date.now() - start).toBeLessThan(5000);
});

test("a silent content service keeps nobody from messages", async () => {
  // The returned function is left aside here, so the test itself never releases the content.
  await holdAnswers("/content");
  const { page } = await openApp({ isPatient: true });
  const inbox = page.getByTestId("tab_bar_button_inbox");
  await inbox.getByText("1", { exact: true }).waitFor();
  await control("POST", "push", { title: "Gate change", body: "Now B42" });
  await inbox.getByText("2", { exact: true }).waitFor();
});

test("a first start with a link waits for a late configuration", async () => {
  const release = await holdAnswers("/remote-config");
  const link = getBookingLink(await getTrip("family"));
  const { page } = await openApp({ isFirstStart: true, path: link });
  await page.getByText(LOADING).waitFor();
  // After 10.5 seconds the app must still be loading without having asked for the booking: it
  // neither gives up nor goes ahead without its configuration.
  await page.waitForTimeout(10_500);
  expect(await page.getByText(LOADING).count()).toBe(1);
  expect(await countRequests(BOOKINGS)).toBe(0);
  await release();

  // Only the configuration was missing, so consent has to be offered within five seconds of its
  // release, and the booking follows.
  await page.getByRole("button", { name: "Accept" }).click({ timeout: 5000 });
  await page.getByTestId("booking_card_widget_0").waitFor();
  expect(await page.getByRole("alertdialog").count()).toBe(0);
});
