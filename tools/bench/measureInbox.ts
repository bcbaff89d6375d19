/*
 * Measures how long the inbox takes to open with a given number of stored messages. Each run gets
 * a fresh browser context whose storage is filled before the page opens, waits until the start has
 * calmed down and then presses the tab within the page. The clock is the page's own, so the way
 * between this process and the browser isn't counted.
 */
import type { Browser } from "playwright-core";
import type { InboxEntry } from "../../src/features/inbox";
import { storeState } from "../lib/storeState";
import { median } from "./median";
import { phone } from "./phone";

const RUNS = 7;
/** Until the inbox was loaded ahead, or its files are measured instead of its messages. */
const TIME_TO_SETTLE = 3000;
const MINUTE = 60_000;

/**
 * Newest first, one minute apart: index 0 is from now, index 2 from two minutes ago. Even indexes
 * are read, odd ones unread.
 */
const makeMessages = (count: number, now = Date.now()): InboxEntry[] =>
  Array.from({ length: count }, (_, index) => ({
    messageIsFromServer: true,
    id: `message-${index}`,
    type: "info-message",
    title: `Message ${index}`,
    message: "Your flight leaves from another gate. Please look at the screens at the airport.",
    buttonLabel: "Continue",
    PNSTechnicalCode: "FCDLY",
    read: index % 2 === 0,
    timestamp: new Date(now - index * MINUTE).toISOString(),
    bookingRef: "",
    urlToLinkTo: "https://www.example.com",
  }));

/** Presses the tab and waits for the frame that shows the newest message. */
const openInbox = () =>
  new Promise<number>((resolve) => {
    const start = performance.now();
    // Watches before the click, so that no change is missed. "Message 0" fits a single title,
    // since "Message 10" doesn't contain it.
    new MutationObserver((_changes, observer) => {
      const list = document.querySelector("[data-testid=tab_screen_inbox]");
      if (!list?.textContent?.includes("Message 0")) return;
      observer.disconnect();
      requestAnimationFrame(() => resolve(performance.now() - start));
    }).observe(document, { childList: true, subtree: true });
    // Without the button nothing would be pressed and the promise would stay open; the caller
    // therefore waits for the button first.
    document.querySelector<HTMLElement>("[data-testid=tab_bar_button_inbox]")?.click();
  });

/** Milliseconds from the press on the tab to its messages, the median of several visits. */
export const measureInbox = async (browser: Browser, address: string, messages: number) => {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const context = await browser.newContext(phone);
    await storeState(context, address, {
      root: {
        inbox: { entries: makeMessages(messages), loading: false },
        _persist: { version: Number.MAX_SAFE_INTEGER },
      },
    });
    const page = await context.newPage();
    await page.goto(address);
    await page.getByTestId("tab_bar_button_inbox").waitFor();
    await page.waitForLoadState("networkidle");
    await page.waitForTimeout(TIME_TO_SETTLE);
    // The function is sent to the page as text, so it can't use variables of this module.
    times.push(await page.evaluate(openInbox));
    await context.close();
  }
  return median(times);
};
