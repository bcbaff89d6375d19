/*
 * Answers the consent dialog in a real browser and checks what the app sends afterwards. The tests
 * steer the test server through `control`: they plant a fault, change the configuration, and read
 * back the records it received. Those records are shared state, so both measuring helpers empty
 * the list before they act and read it only after a fixed wait.
 */
import type { Page } from "playwright-core";
import { control, openApp } from "./helpers/harness";

interface SentRecord {
  kind: "event" | "crash" | "log" | "attributes";
  name?: string;
}

/**
 * That nothing arrives can't be awaited as an event, so the helpers wait this many milliseconds
 * before reading.
 */
const LONGER_THAN_RECORDS_WAIT = 1500;

/** An app that fails to fetch its configuration has something to report. */
const startWithFailure = async (page: Page) => {
  await control("PUT", "faults", [{ path: "/remote-config", status: 500, times: 1 }]);
  await control("DELETE", "records");
  await page.reload();
  await page.getByRole("tab").first().waitFor();
  await page.waitForTimeout(LONGER_THAN_RECORDS_WAIT);
  const records: SentRecord[] = await control("GET", "records");
  // Repeated records of one kind collapse into one entry, and an empty array means that nothing
  // was sent.
  return [...new Set(records.map(({ kind }) => kind))];
};

/** The presses on a screen's main button that the app reports. */
const countReportedPresses = async (page: Page) => {
  await control("DELETE", "records");
  await page.getByRole("tab", { name: "Travel" }).click();
  await page.getByTestId("trips_view_empty_booking_add_booking_manually_button").click();
  await page.waitForTimeout(LONGER_THAN_RECORDS_WAIT);
  // Leaves the screen that the button opened, so that the tabs can be used again by the next
  // steps.
  await page.goBack();
  const records: SentRecord[] = await control("GET", "records");
  return records.filter(({ name }) => name === "user_clicks_button").length;
};

const answer = async (page: Page, name: string) => {
  await page.getByRole("dialog").getByRole("button", { name, exact: true }).click();
  await page.getByRole("dialog").waitFor({ state: "detached" });
};

test("after a refusal no crash record leaves the app, and nobody is asked again", async () => {
  const { page } = await openApp({ isFirstStart: true, language: "de-DE" });
  await answer(page, "Ablehnen");

  expect(await startWithFailure(page)).toEqual([]);
  expect(await page.getByRole("dialog").count()).toBe(0);
});

test("after consent crash records leave the app, until the user decides otherwise", async () => {
  const { page } = await openApp({ isFirstStart: true });
  await answer(page, "Accept");
  expect(await startWithFailure(page)).toEqual(expect.arrayContaining(["crash", "log"]));

  // With another id in the configuration, the reload has to bring the question back: the next
  // click expects the dialog without opening it.
  await control("PATCH", "config", { usercentrics_id_global: "other-services" });
  await page.reload();
  await page.getByRole("button", { name: "Choose for yourself" }).click();
  await page.getByRole("switch", { name: "Usage analytics" }).click();
  await answer(page, "Save");
  expect(await startWithFailure(page)).toEqual([]);
});

test("presses are reported as the user has decided last, also on the More tab", async () => {
  const { page } = await openApp({ isFirstStart: true });
  await answer(page, "Refuse");
  expect(await countReportedPresses(page)).toBe(0);

  // The switch is flipped once per round. It starts off after the refusal, so round one turns it
  // on and the press counts 1; round two turns it off and the count is 0.
  for (const expected of [1, 0]) {
    await page.getByRole("tab", { name: "More" }).click();
    await page.getByTestId("more_screen_consent").click();
    await page.getByRole("switch", { name: "Usage analytics" }).click();
    await answer(page, "Save");
    expect(await countReportedPresses(page)).toBe(expected);
  }
});
