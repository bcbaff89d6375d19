/*
 * Makes the check-in service fail at chosen moments and checks what the passenger is told and can
 * still do. Faults are set either in the sandbox through answer or in the browser through
 * page.route, mostly after the personal data are on screen, because opening the check-in needs the
 * same service. Then confirmAll runs to the end, and the result, the passes or the log of requests
 * shows what the app made of it. Some faults serve a fixed number of requests and some stay until
 * replaced, which decides whether a repetition can succeed.
 */
import type { Page } from "playwright-core";
import { checkInTexts, confirmSteps, press } from "./helpers/checkInSteps";
import { findCutTexts } from "./helpers/findCutTexts";
import { control, type Language } from "./helpers/harness";
import { openCheckIn } from "./helpers/openCheckIn";
import { getRequests } from "./helpers/requests";
import { returnToApp } from "./helpers/returnToApp";
import { LONGER_THAN_DOUBLE_TAP } from "./helpers/waitOutDoubleTap";

const smallPhone = { width: 360, height: 640 };
const phone = { width: 412, height: 915 };
const KEYBOARD_HEIGHT = 290;
/** Only an older search is repeated when the passenger comes back. */
const LONGER_THAN_SEARCH_IS_FRESH = 10_500;

/**
 * Sends the whole list of faults, by default for the path of the check-in service; a fault with
 * its own path would override that. Without arguments the list is empty, which lets the service
 * answer normally again.
 */
const answer = (...faults: object[]) =>
  control(
    "PUT",
    "faults",
    faults.map((fault) => ({ path: "/services/deliveries", ...fault })),
  );

/** From the personal data, which are complete, to the last confirmation. */
const confirmAll = async (page: Page, language: Language) => {
  await press(page, checkInTexts[language].continue);
  await confirmSteps(page, language);
};

test.each<[Language, typeof phone]>([
  ["de-DE", smallPhone],
  ["en-GB", phone],
])("%s: the one who was refused is named, the other gets the pass", async (language, size) => {
  const texts = checkInTexts[language];
  const { page, booking } = await openCheckIn("one-refused", { language, size });
  await page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
  await press(page, texts.continue);
  await page.getByText("clara.reisinger@mail.example").waitFor();
  await confirmAll(page, language);

  await page.getByRole("heading", { name: texts.incomplete }).waitFor();
  await page.getByText(texts.refused).waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  await page.getByRole("button", { name: texts.copy }).tap();
  await page.getByText(texts.copied, { exact: true }).waitFor();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^[A-Z0-9]{6}$/);

  await press(page, texts.passes);
  await page.getByRole("heading", { name: "Anton Reisinger" }).waitFor();
  expect(await page.getByRole("heading", { name: "Clara Reisinger" }).count()).toBe(0);
  await page.goBack();
  await press(page, texts.done);
  await booking.getByRole("button", { name: texts.overview }).waitFor();
});

test.each<[Language, typeof phone]>([
  ["de-DE", smallPhone],
  ["en-GB", phone],
])("%s: the form fits above the keyboard and keeps what couldn't be saved", async (...given) => {
  const [language, size] = given;
  const texts = checkInTexts[language];
  const { page } = await openCheckIn("family", { language, size });
  await press(page, texts.continue);
  await press(page, texts.add);
  const email = page.getByRole("textbox", { name: texts.email });
  const phoneNumber = page.getByRole("textbox", { name: texts.phone });
  await email.waitFor();

  // Stands in for the keyboard on the screen: of 640 pixels 350 remain, of 915 there are 625.
  await page.setViewportSize({ ...size, height: size.height - KEYBOARD_HEIGHT });
  for (const field of [email, phoneNumber]) {
    await field.tap();
    const box = await field.boundingBox();
    // Without a box the expression is null and not true, so a field that isn't shown fails as
    // well.
    expect(box && box.y > 0 && box.y + box.height < size.height - KEYBOARD_HEIGHT).toBe(true);
  }
  await email.fill("bergstroem@mail.example");
  // Typed the national way, the number is expected back as +4930123456: the space and the leading
  // zero go, +49 comes in front.
  await phoneNumber.fill("030 123456");
  await page.getByRole("switch", { name: texts.forAll }).tap();

  const slowWrite = { method: "PATCH", delayMs: LONGER_THAN_DOUBLE_TAP, times: 1 };
  // Each fault serves one write. The first press on the button meets the 409, the second a dropped
  // connection, and the third goes through; until then both fields have to keep their values.
  await answer({ ...slowWrite, status: 409 }, { ...slowWrite, drop: true });
  for (const _ of [409, "drop"]) {
    await press(page, texts.done);
    await page.getByText(texts.notSaved).waitFor();
    expect(await email.inputValue()).toBe("bergstroem@mail.example");
    expect(await phoneNumber.inputValue()).toBe("+4930123456");
  }
  await press(page, texts.done);
  await page.getByText("bergstroem@mail.example").first().waitFor();
  expect(await email.count()).toBe(0);
});

test("a check-in that fails can be repeated until it works, and sends nobody twice", async () => {
  const { page, booking } = await openCheckIn("infant");
  await page.getByText("solveig.nyman@mail.example").first().waitFor();
  // The service accepts, but its answer comes too late; then it can't tell whom it has accepted.
  await answer(
    { method: "POST", delayMs: 16_000, times: 1 },
    { method: "GET", status: 500, delayMs: LONGER_THAN_DOUBLE_TAP, times: 2 },
  );
  // Empties the log, so that the count at the end holds the requests of this check-in alone.
  await control("DELETE", "requests");
  await confirmAll(page, "en-GB");
  // This wait has to outlast the 16 seconds for which the answer is held back.
  await page.getByRole("button", { name: "Try again" }).waitFor({ timeout: 20_000 });
  await press(page, "Try again");
  await page.getByText("The check-in failed again.").waitFor();
  await press(page, "Try again");
  await page.getByRole("heading", { name: "Check-in successful" }).waitFor();

  const requests = await getRequests("/services/deliveries");
  // One acceptance in the log although the passenger tried three times: the repetitions asked who
  // had been accepted instead of sending it again. Asking failed twice, which is why the second
  // try still ended in an error.
  expect(requests.filter(({ path }) => path.endsWith("/acceptances"))).toHaveLength(1);
  await press(page, "Done");
  await booking.getByRole("button", { name: "Check-in Overview" }).waitFor();
});

test("a connection that is lost at the last step is waited for", async () => {
  const { page } = await openCheckIn("infant");
  await page.getByText("solveig.nyman@mail.example").first().waitFor();
  await answer({ method: "POST", status: 409, times: 1 });
  await confirmAll(page, "en-GB");
  await page.getByText("we aren't able to perform the check-in").waitFor();
  await page.context().setOffline(true);
  await press(page, "Try again");
  await page.getByText("It seems that you're offline.").waitFor();
  // Nothing is pressed after this. The app itself has to notice the connection and finish what was
  // started offline.
  await page.context().setOffline(false);
  await page.getByRole("heading", { name: "Check-in successful" }).waitFor();
});

test.each<[Language, typeof phone]>([
  ["de-DE", phone],
  ["en-GB", smallPhone],
])(
  "%s: who checks in alone reads what is left to do, and nothing of the other",
  async (...given) => {
    const [language, size] = given;
    const texts = checkInTexts[language];
    const { page } = await openCheckIn("one-refused", { language, size });
    await page.getByRole("switch", { name: /Clara/ }).tap();
    await press(page, texts.continue);
    await page.getByText("anton.reisinger@mail.example").waitFor();
    await confirmAll(page, language);

    await page.getByRole("heading", { name: texts.success }).waitFor();
    await page.getByText(texts.furtherSteps).waitFor();
    await page.getByRole("button", { name: texts.copy }).waitFor();
    // Earlier steps still hold the other passenger's name out of sight, so only visible matches
    // count.
    expect(await page.getByText("Clara").filter({ visible: true }).count()).toBe(0);
    expect(await findCutTexts(page)).toEqual([]);
  },
);

test("who was accepted reads so, also when the app can't read what the service tells next", async () => {
  const { page, booking } = await openCheckIn("infant");
  await page.getByText("solveig.nyman@mail.example").first().waitFor();
  // Set once the personal data are there, because it spoils each later GET with a code the app
  // doesn't know. The POST isn't touched, so the acceptance itself still works.
  await answer({ method: "GET", body: { messageCodes: ["UNHEARD_OF"] } });
  await confirmAll(page, "en-GB");
  await page.getByRole("heading", { name: "Check-in successful" }).waitFor();
  await press(page, "View boarding pass");
  await page.getByRole("heading", { name: "Solveig Nyman" }).waitFor();
  await page.goBack();
  await press(page, "Done");
  await booking.getByRole("button", { name: "Check-in Overview" }).waitFor();
});

/** From now on the service tells only that it has closed, not who was accepted before. */
const closeCheckIn = (page: Page) =>
  page.route(/\/deliveries\/[^/]+$/, async (route) => {
    // The real answer is fetched and three of its fields are replaced, so the rest stays as the
    // app expects it. The pattern wants a single segment at the end of the address; the search,
    // with its question mark right after the word, and the acceptances below a delivery pass by
    // unchanged.
    const response = await route.fetch();
    const closed = { messageCodes: ["ACCEPTANCE_CLOSED"], items: [], flights: [] };
    await route.fulfill({ response, json: { ...(await response.json()), ...closed } });
  });

test.each<[Language, typeof phone]>([
  ["de-DE", smallPhone],
  ["en-GB", phone],
])("%s: a check-in that closes during the steps says so at the end", async (language, size) => {
  const texts = checkInTexts[language];
  const { page, booking } = await openCheckIn("infant", { language, size });
  await page.getByText("solveig.nyman@mail.example").first().waitFor();
  await answer({ method: "POST", status: 409 });
  await closeCheckIn(page);
  await confirmAll(page, language);
  await page.getByRole("heading", { name: texts.closed }).waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  await press(page, texts.done);
  await booking.getByRole("button", { name: "Check-in", exact: true }).first().waitFor();
});

test("who was accepted just before it closed reads so, also when the answer was lost", async () => {
  const texts = checkInTexts["en-GB"];
  const { page } = await openCheckIn("one-refused");
  await press(page, texts.continue);
  await page.getByText("clara.reisinger@mail.example").waitFor();
  await page.route(/\/acceptances/, async (route) => {
    // The order makes the case: the service really accepts, then the closing is put in place, and
    // only then is the answer lost. Whatever the app asks after the failure already meets a closed
    // check-in.
    await route.fetch();
    await closeCheckIn(page);
    await route.abort();
  });
  await confirmAll(page, "en-GB");
  await page.getByRole("heading", { name: texts.incomplete }).waitFor();
  await page.getByText(texts.refused).waitFor();
  await press(page, texts.passes);
  await page.getByRole("heading", { name: "Anton Reisinger" }).waitFor();
});

test("a look into another app on a bad line leaves the passenger at the step", async () => {
  const { page } = await openCheckIn("infant");
  await page.getByText("solveig.nyman@mail.example").first().waitFor();
  await press(page, "Continue");
  const step = page.getByRole("heading", { name: "Dangerous and prohibited items" });
  await step.waitFor();
  // A younger search wouldn't be repeated on return, and the wait for its response below would get
  // nothing.
  await page.waitForTimeout(LONGER_THAN_SEARCH_IS_FRESH);

  await answer({ status: 500 });
  // Listening starts before the return, or a quick response could be missed.
  const search = page.waitForResponse(/\/deliveries\?/);
  await returnToApp(page);
  await search;
  // isVisible answers at once, without waiting. The pause gives the app time to react to the
  // failed search, so that a step that vanishes late is noticed too.
  await page.waitForTimeout(LONGER_THAN_DOUBLE_TAP);
  expect(await step.isVisible()).toBe(true);
  await answer();
  await confirmSteps(page, "en-GB");
  await page.getByRole("heading", { name: "Check-in successful" }).waitFor();
});
