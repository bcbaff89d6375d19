import type { Browser } from "playwright-core";
import { median } from "./median";
import { phone } from "./phone";

const TAPS = 15;
/** What the last tap has left to do mustn't count for the next one. */
const PAUSE = 100;

/**
 * Presses another day and waits for the frame after the one that marks it. As one text, since the tool
 * that runs this file wraps named functions in a helper that the page doesn't have.
 */
const tapAndWait = (index: number) => `new Promise((resolve) => {
  const days = document.querySelectorAll("[data-testid^=calendar_date_][aria-pressed=false]:not([aria-disabled=true])");
  const day = days[${index} % days.length];
  const tappedAt = performance.now();
  day.click();
  requestAnimationFrame(function look() {
    if (day.getAttribute("aria-pressed") !== "true") return requestAnimationFrame(look);
    requestAnimationFrame(() => resolve(performance.now() - tappedAt));
  });
})`;

/** Milliseconds from a tap on a day of the flight search to its mark, on the component page. */
export const measureDayTap = async (browser: Browser, address: string, months: number) => {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  await page.goto(`${address}/?section=FlightCalendar`);
  await page.getByRole("button", { name: `${months} months` }).click();
  await page.getByText(`${months} months`).first().waitFor();
  const times: number[] = [];
  for (let tap = 0; tap < TAPS; tap += 1) {
    await page.waitForTimeout(PAUSE);
    times.push(await page.evaluate<number>(tapAndWait(tap)));
  }
  await context.close();
  return median(times);
};
