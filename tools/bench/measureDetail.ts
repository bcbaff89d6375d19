import type { Browser } from "playwright-core";
import { median } from "./median";
import { phone } from "./phone";
import { storeBookings } from "./storeBookings";

const RUNS = 5;
/** After a start the list still draws cards ahead. */
const TIME_TO_SETTLE = 2000;

/** Notes when a booking's flights are on the screen after a press on the first card. */
const openFirstBooking = () =>
  new Promise<number>((resolve) => {
    const start = performance.now();
    new MutationObserver((_changes, observer) => {
      if (!document.querySelector("[data-testid=booking_overview_details]")) return;
      observer.disconnect();
      requestAnimationFrame(() => resolve(performance.now() - start));
    }).observe(document, { childList: true, subtree: true });
    document
      .querySelector<HTMLElement>("[data-testid=booking_card_widget_0] [role=button]")
      ?.click();
  });

/** Milliseconds from the press on a card to the booking's details, the median of several visits. */
export const measureDetail = async (browser: Browser, address: string, bookings: number) => {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const context = await browser.newContext(phone);
    await storeBookings(bookings)(context, address);
    const page = await context.newPage();
    const inboxLoaded = page.waitForResponse(/\/api\/notifications\//);
    await page.goto(address);
    // The question for consent lies above the tabs.
    await page.getByTestId("tab_bar_button_travel").dispatchEvent("click");
    await page.getByTestId("booking_card_widget_0").waitFor();
    // The start asks for it after everything that it refreshes.
    await inboxLoaded;
    await page.waitForTimeout(TIME_TO_SETTLE);
    times.push(await page.evaluate(openFirstBooking));
    await context.close();
  }
  return median(times);
};
