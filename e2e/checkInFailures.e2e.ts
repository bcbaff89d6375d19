import type { Page } from "playwright-core";
import { checkInTexts, confirmSteps, press } from "./checkInSteps";
import { findCutTexts } from "./findCutTexts";
import { control, type Language } from "./harness";
import { openCheckIn } from "./openCheckIn";
import { LONGER_THAN_DOUBLE_TAP } from "./waitOutDoubleTap";

const smallPhone = { width: 360, height: 640 };
const phone = { width: 412, height: 915 };
const KEYBOARD_HEIGHT = 290;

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

  await page.setViewportSize({ ...size, height: size.height - KEYBOARD_HEIGHT });
  for (const field of [email, phoneNumber]) {
    await field.tap();
    const box = await field.boundingBox();
    expect(box && box.y > 0 && box.y + box.height < size.height - KEYBOARD_HEIGHT).toBe(true);
  }
  await email.fill("bergstroem@mail.example");
  await phoneNumber.fill("030 123456");
  await page.getByRole("switch", { name: texts.forAll }).tap();

  const slowWrite = { method: "PATCH", delayMs: LONGER_THAN_DOUBLE_TAP, times: 1 };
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
    { method: "GET", status: 500, delayMs: LONGER_THAN_DOUBLE_TAP, times: 1 },
  );
  await control("DELETE", "requests");
  await confirmAll(page, "en-GB");
  await page.getByRole("button", { name: "Try again" }).waitFor({ timeout: 20_000 });
  await press(page, "Try again");
  await page.getByText("The check-in failed again.").waitFor();
  await press(page, "Try again");
  await page.getByRole("heading", { name: "Check-in successful" }).waitFor();

  const requests: { method: string; path: string }[] = await control("GET", "requests");
  const isAcceptance = ({ method, path }: (typeof requests)[0]) =>
    method === "POST" && path.endsWith("/acceptances");
  expect(requests.filter(isAcceptance)).toHaveLength(1);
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
  await page.context().setOffline(false);
  await page.getByRole("heading", { name: "Check-in successful" }).waitFor();
});
