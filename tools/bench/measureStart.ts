import type { Browser, BrowserContext, Page, Request } from "playwright-core";
import { isServicePath } from "../../sandbox/services";
import { median } from "./median";

/** The limit of a start's `compressedBytes` when the device has nothing of the app yet. */
export const LARGEST_FIRST_DOWNLOAD = 800_000;

const RUNS = 7;
const PHONE = { width: 412, height: 915 };

interface Start {
  /** Until the text that is waited for is on the screen. */
  milliseconds: number;
  /** The app's own files that were asked for until then, as they travel. */
  compressedBytes: number;
}

interface Options {
  runs?: number;
  /** Fills the device's storage before each start. */
  prepare?: (context: BrowserContext, address: string) => Promise<void>;
  /** Absent for any text at all. */
  awaitedText?: string;
}

/**
 * Notes in the page itself when the text appears. Named functions inside would not run there:
 * the tool that runs this file wraps them in a helper that the page doesn't have.
 */
const noteText = (awaited: string) => {
  new MutationObserver((_changes, observer) => {
    const text = document.getElementById("root")?.textContent ?? "";
    if (!text.trim() || !text.includes(awaited)) return;
    observer.disconnect();
    requestAnimationFrame(() => Object.assign(window, { textAt: performance.now() }));
  }).observe(document, { childList: true, subtree: true, characterData: true });
};

const isOwnFile = (request: Request, address: string) => {
  const { origin, pathname } = new URL(request.url());
  return origin === address && !isServicePath(pathname);
};

/** The size of the answer's body; nothing for a request that began after the given time. */
const getSizeBefore = async (request: Request, time: number) => {
  await request.response();
  return request.timing().startTime < time ? (await request.sizes()).responseBodySize : 0;
};

const openOnce = async (page: Page, address: string, awaitedText: string): Promise<Start> => {
  const requests: Request[] = [];
  page.on("request", (request) => requests.push(request));
  await page.addInitScript(noteText, awaitedText);
  await page.goto(address);
  await page.waitForFunction(() => "textAt" in window);
  const { milliseconds, timeOrigin } = await page.evaluate(() => ({
    milliseconds: Number(Reflect.get(window, "textAt")),
    timeOrigin: performance.timeOrigin,
  }));
  const sizes = await Promise.all(
    requests
      .filter((request) => isOwnFile(request, address))
      .map((request) => getSizeBefore(request, timeOrigin + milliseconds)),
  );
  return { milliseconds, compressedBytes: sizes.reduce((sum, size) => sum + size, 0) };
};

/** The median of several starts. */
export const measureStart = async (
  browser: Browser,
  address: string,
  { runs = RUNS, prepare, awaitedText = "" }: Options = {},
): Promise<Start> => {
  const starts: Start[] = [];
  for (let run = 0; run < runs; run += 1) {
    const context = await browser.newContext({ viewport: PHONE, locale: "de-DE" });
    await prepare?.(context, address);
    starts.push(await openOnce(await context.newPage(), address, awaitedText));
    await context.close();
  }
  return {
    milliseconds: median(starts.map((start) => start.milliseconds)),
    compressedBytes: median(starts.map((start) => start.compressedBytes)),
  };
};
