/*
 * Walks through the app's own check-in from the choice of passengers over personal data and
 * confirmations to the result. The texts come from checkInTexts, so the same path runs in both
 * languages and on two phone sizes, and press and confirmSteps take the steps that recur. Besides
 * the plain path, tests cover leaving half-way, presses that come too fast and the use of a
 * keyboard. Steps already passed can stay in the document, which is why many locators take the
 * last match or filter by visibility.
 */
import type { Page } from "playwright-core";
import { checkInTexts, confirmSteps, press } from "./helpers/checkInSteps";
import { findCutTexts } from "./helpers/findCutTexts";
import type { Language } from "./helpers/harness";
import { openCheckIn } from "./helpers/openCheckIn";
import { waitOutDoubleTap } from "./helpers/waitOutDoubleTap";

const smallPhone = { width: 360, height: 640 };
const phone = { width: 412, height: 915 };

/** Nearly as long as the service takes, without a place to break it. */
const longEmail = "bergstroem.familienreise.nach.mallorca.winter@mail.example";

/** From the dangerous goods to the result. */
const finish = async (page: Page, language: Language) => {
  await confirmSteps(page, language);
  await page.getByRole("heading", { name: checkInTexts[language].success }).waitFor();
};

test.each<[Language, typeof phone]>([
  ["de-DE", smallPhone],
  ["en-GB", phone],
])("%s: a family gives what is missing and gets its boarding passes", async (language, size) => {
  const texts = checkInTexts[language];
  const { page, booking } = await openCheckIn("family", { language, size });
  await page.getByText(texts.title).waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  await press(page, texts.continue);

  await press(page, texts.add);
  await page.getByRole("textbox", { name: texts.email }).fill(longEmail);
  await page.getByRole("textbox", { name: texts.phone }).fill("+49 30123456");
  // Gives the contact data to the whole family. The next press on the same button then leads to
  // the second passenger's nationality and residence instead of asking for an address again.
  await page.getByRole("switch", { name: texts.forAll }).tap();
  await press(page, texts.done);

  await press(page, texts.add);
  await page.getByRole("heading", { name: "Tomás Bergström" }).last().waitFor();
  for (const field of [texts.nationality, texts.residence]) {
    await page.getByRole("button", { name: field }).tap();
    const sheet = page.getByRole("dialog", { name: field });
    await sheet.getByRole("textbox").fill(texts.country);
    await sheet.getByRole("button", { name: texts.country }).tap();
    // Until the first sheet is gone it could lie over the button of the next field.
    await sheet.waitFor({ state: "detached" });
  }
  await press(page, texts.done);
  // Nationality and residence were both set to the same country, so the summary names it twice.
  await page.getByText(`${texts.country}, ${texts.country}`).waitFor();
  expect(await findCutTexts(page)).toEqual([]);

  await press(page, texts.continue);
  await finish(page, language);
  await press(page, texts.passes);
  for (const name of ["Miriam", "Tomás", "Lea", "Jonah"]) {
    // Asks only that the heading exists. The default state would also want it visible, which the
    // passes behind the first needn't be.
    await page.getByRole("heading", { name: `${name} Bergström` }).waitFor({ state: "attached" });
  }
  await press(page, texts.close);
  await press(page, texts.done);
  await booking.getByRole("button", { name: texts.overview }).waitFor();
});

test.each<[Language, typeof phone]>([
  ["de-DE", phone],
  ["en-GB", smallPhone],
])(
  "%s: who travels alone has nothing to choose, and no way back from the result",
  async (...given) => {
    const [language, size] = given;
    const texts = checkInTexts[language];
    const { page, booking } = await openCheckIn("infant", { language, size });
    await page.getByRole("heading", { name: "Solveig Nyman" }).last().waitFor();
    expect(await page.getByText(texts.title).count()).toBe(0);
    await press(page, texts.continue);
    await finish(page, language);

    // Back from the result must neither return to a confirmation nor ask whether to leave, since
    // the check-in is already done.
    await page.goBack();
    await booking.getByRole("button", { name: texts.overview }).waitFor();
    expect(await page.getByRole("alertdialog").count()).toBe(0);
  },
);

test.each<[Language, typeof phone]>([
  ["de-DE", smallPhone],
  ["en-GB", phone],
])("%s: a check-in that has closed says so and leads back", async (language, size) => {
  const texts = checkInTexts[language];
  const { page, booking } = await openCheckIn("closed", { language, size });
  await page.getByRole("heading", { name: texts.closed }).waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  await press(page, texts.done);
  await booking.getByRole("button", { name: "Check-in", exact: true }).first().waitFor();
});

test.each<[Language, typeof phone]>([
  ["de-DE", smallPhone],
  ["en-GB", phone],
])("%s: whoever leaves half-way is asked first, and goes back step by step", async (...given) => {
  const [language, size] = given;
  const texts = checkInTexts[language];
  const { page, booking } = await openCheckIn("family", { language, size });
  const closeButton = page.getByTestId("online_check_in_header_close").last();
  const question = page.getByRole("alertdialog", { name: texts.question });
  const checkInButton = booking.getByRole("button", { name: "Check-in", exact: true }).first();

  await page.getByRole("switch", { name: /Tomás/ }).tap();
  await press(page, texts.continue);
  await page.getByText(texts.personalData).waitFor();
  // The step before still holds the name of the passenger who was left out, so only visible
  // matches count.
  expect(await page.getByText("Tomás Bergström").filter({ visible: true }).count()).toBe(0);
  await closeButton.tap();
  await question.getByRole("button", { name: texts.stay }).tap();
  await page.getByText(texts.personalData).waitFor();

  await page.goBack();
  // Going back keeps the choice, and so does leaving from the first step and opening the check-in
  // again. That way out asks nothing, unlike the close button on a later step.
  await page.getByRole("switch", { name: /Tomás/, checked: false }).waitFor();
  await page.goBack();
  await checkInButton.tap();
  await page.getByRole("switch", { name: /Tomás/, checked: false }).waitFor();

  await press(page, texts.continue);
  await page.getByText(texts.personalData).waitFor();
  await closeButton.tap();
  await question.getByRole("button", { name: texts.leave }).tap();
  await closeButton.waitFor({ state: "detached" });
  await checkInButton.waitFor();
});

/** Goes on pressing like a finger that has not noticed the next step.*/
const pressFootTooSoon = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        // About a dozen presses, one every 50 ms. The button is looked up anew for each, so once
        // the step has changed the rest fall on the next step's button. A click from script also
        // skips the checks that Playwright makes before its own.
        const end = performance.now() + 650;
        const timer = setInterval(() => {
          if (performance.now() < end) {
            document.querySelector<HTMLElement>("[data-testid=sticky_bottom] button")?.click();
          } else {
            clearInterval(timer);
            resolve();
          }
        }, 50);
      }),
  );

test("presses that follow each other confirm nothing that nobody has read", async () => {
  const texts = checkInTexts["en-GB"];
  const [first = "", second = ""] = texts.confirmations;
  const { page } = await openCheckIn("infant");
  await page.getByRole("heading", { name: "Solveig Nyman" }).last().waitFor();
  // Each burst may take the passenger one step further and no more: the first from the personal
  // data to the first confirmation, the second from there to the second. The pause before a burst
  // lets its first press count, while those that follow on the new step must do nothing.
  for (const step of [first, second]) {
    await waitOutDoubleTap(page);
    await pressFootTooSoon(page);
    await page.getByRole("heading", { name: step }).waitFor();
  }
  await waitOutDoubleTap(page);
  expect(await page.getByRole("heading", { name: texts.success }).count()).toBe(0);
  // Still enabled, the button shows that the confirmation now on screen waits for a press of its
  // own.
  expect(await page.getByRole("button", { name: texts.confirm }).last().isEnabled()).toBe(true);
});

/** Moves on until the wanted control has the focus. */
const focusByKeys = async (page: Page, name: string | RegExp) => {
  const wanted = page.getByRole("button", { name }).or(page.getByRole("switch", { name }));
  await wanted.filter({ visible: true }).last().waitFor();
  // The limit turns a control that can't be reached into an error instead of an endless loop.
  for (let presses = 0; presses < 40; presses += 1) {
    await page.keyboard.press("Tab");
    const focused = await page.evaluate(
      () => document.activeElement?.getAttribute("aria-label") ?? "",
    );
    // A string has to equal the whole aria-label, a pattern may match a part of it. A control
    // named only by its text gives an empty string here and isn't recognised.
    if (typeof name === "string" ? focused === name : name.test(focused)) return;
  }
  throw new Error(`The keyboard doesn't reach "${name}".`);
};

test("every step can be taken by keyboard alone", async () => {
  const texts = checkInTexts["en-GB"];
  const { page, booking } = await openCheckIn("one-refused");
  const pressByKeys = async (name: string | RegExp, key = "Enter") => {
    await focusByKeys(page, name);
    await waitOutDoubleTap(page);
    await page.keyboard.press(key);
  };

  await pressByKeys(/Clara/, "Space");
  await page.getByRole("switch", { name: /Clara/, checked: false }).waitFor();
  await pressByKeys(texts.continue);
  await page.getByText(texts.personalData).waitFor();
  await pressByKeys(texts.continue);
  for (const title of texts.confirmations) {
    // The button has the same name at each confirmation, so the heading is what shows that the
    // next one has come.
    await page.getByRole("heading", { name: title }).waitFor();
    await pressByKeys(texts.confirm);
  }
  await pressByKeys(texts.done);
  await booking.getByRole("button", { name: texts.overview }).waitFor();
});
