import type { Browser, Page } from "playwright-core";

const RUNS = 7;
const PHONE = { width: 412, height: 915 };

interface Start {
  /** Until the first text is on the screen. */
  milliseconds: number;
  compressedBytes: number;
}

const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/**
 * Notes in the page itself when its first text appears. Named functions inside would not run there:
 * the tool that runs this file wraps them in a helper that the page doesn't have.
 */
const noteFirstText = () => {
  new MutationObserver((_changes, observer) => {
    if (!document.getElementById("root")?.textContent?.trim()) return;
    observer.disconnect();
    requestAnimationFrame(() => Object.assign(window, { firstTextAt: performance.now() }));
  }).observe(document, { childList: true, subtree: true, characterData: true });
};

const openOnce = async (page: Page, address: string): Promise<Start> => {
  let compressedBytes = 0;
  const session = await page.context().newCDPSession(page);
  await session.send("Network.enable");
  session.on("Network.loadingFinished", ({ encodedDataLength }) => {
    compressedBytes += encodedDataLength;
  });
  await page.addInitScript(noteFirstText);
  await page.goto(address);
  await page.waitForFunction(() => "firstTextAt" in window);
  const milliseconds = await page.evaluate(() => Number(Reflect.get(window, "firstTextAt")));
  return { milliseconds, compressedBytes };
};

/** The median of several starts; `prepare` fills the device's storage before each of them. */
export const measureStart = async (
  browser: Browser,
  address: string,
  prepare?: (page: Page) => Promise<void>,
): Promise<Start> => {
  const starts: Start[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const context = await browser.newContext({ viewport: PHONE, locale: "de-DE" });
    if (prepare) {
      const page = await context.newPage();
      // The same origin without the app, so that its files are fetched anew in every measurement.
      await page.goto(`${address}/remote-config`);
      await prepare(page);
      await page.close();
    }
    starts.push(await openOnce(await context.newPage(), address));
    await context.close();
  }
  return {
    milliseconds: median(starts.map((start) => start.milliseconds)),
    compressedBytes: median(starts.map((start) => start.compressedBytes)),
  };
};
