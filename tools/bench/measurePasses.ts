import type { Browser, Page } from "playwright-core";
import { describeBoardingPasses } from "../../sandbox/services/online-check-in/describeBoardingPasses";
import { buildTrips } from "../../sandbox/trips";
import { parseBoardingPassPassenger } from "../../src/features/boarding-passes/parseBoardingPassPassenger";
import { storeState } from "../lib/storeState";
import { waitForPassFiles } from "../lib/waitForPassFiles";
import { median } from "./median";
import { phone } from "./phone";

const RUNS = 5;

/** Passes of so many travellers for one flight. */
const makePasses = (count: number, address: string) => {
  const trip = buildTrips().find(({ name }) => name === "connection");
  const [first] = trip ? parseBoardingPassPassenger(describeBoardingPasses(trip, address)) : [];
  if (!first) throw new Error("The sandbox's trip has no boarding pass.");
  return Array.from({ length: count }, (_, index) => {
    const barCodeStream = `${first.pass.barCodeStream}${index}`;
    return { ...first, id: `${first.id}${index}`, pass: { ...first.pass, barCodeStream } };
  });
};

/**
 * Presses the row and waits for the frame after the one that draws the last card's code. As one text,
 * since the tool that runs this file wraps named functions in a helper that the page doesn't have.
 */
const pressAndWait = (count: number) => `new Promise((resolve) => {
  const pressedAt = performance.now();
  document.querySelector("[data-testid=more_screen_boarding_passes]").click();
  requestAnimationFrame(function look() {
    const code = document.querySelector("[data-testid=boarding_pass_${count - 1}] [role=img] path");
    if (!code) return requestAnimationFrame(look);
    requestAnimationFrame(() => resolve(performance.now() - pressedAt));
  });
})`;

const openOnce = async (page: Page, address: string, count: number): Promise<number> => {
  await page.goto(address);
  await waitForPassFiles(page);
  // The question for consent lies above the tabs.
  await page.getByTestId("tab_bar_button_more").dispatchEvent("click");
  await page.getByTestId("more_screen_boarding_passes").waitFor();
  return page.evaluate(pressAndWait(count));
};

/** The time from the press to a code that can be scanned. */
export const measurePasses = async (
  browser: Browser,
  address: string,
  count: number,
): Promise<number> => {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const context = await browser.newContext(phone);
    await storeState(context, address, {
      root: {
        boardingpasses: { boardingPasses: makePasses(count, address) },
        _persist: { version: Number.MAX_SAFE_INTEGER },
      },
    });
    times.push(await openOnce(await context.newPage(), address, count));
    await context.close();
  }
  return median(times);
};
