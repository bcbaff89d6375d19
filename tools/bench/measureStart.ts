import type { Browser, BrowserContext, Page, Request } from "playwright-core";
import { isServicePath } from "../../sandbox/services";
import { median } from "./median";

/** The limit of a start's `compressedBytes` when the device has nothing of the app yet. */
export const LARGEST_FIRST_DOWNLOAD = 800_000;

const RUNS = 7;
const PHONE = { width: 412, height: 915 };

interface Start {
  /** Until the first text is on the screen. */
  milliseconds: number;
  /** The app's own files that were asked for until then, as they travel. */
  compressedBytes: number;
}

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

const isOwnFile = (request: Request, address: string) => {
  const { origin, pathname } = new URL(request.url());
  return origin === address && !isServicePath(pathname);
};

/** The size of the answer's body; nothing for a request that began after the given time. */
const getSizeBefore = async (request: Request, time: number) => {
  await request.response();
  return request.timing().startTime < time ? (await request.sizes()).responseBodySize : 0;
};

const openOnce = async (page: Page, address: string): Promise<Start> => {
  const requests: Request[] = [];
  page.on("request", (request) => requests.push(request));
  await page.addInitScript(noteFirstText);
  await page.goto(address);
  await page.waitForFunction(() => "firstTextAt" in window);
  const { milliseconds, timeOrigin } = await page.evaluate(() => ({
    milliseconds: Number(Reflect.get(window, "firstTextAt")),
    timeOrigin: performance.timeOrigin,
  }));
  const sizes = await Promise.all(
    requests
      .filter((request) => isOwnFile(request, address))
      .map((request) => getSizeBefore(request, timeOrigin + milliseconds)),
  );
  return { milliseconds, compressedBytes: sizes.reduce((sum, size) => sum + size, 0) };
};

/** The median of several starts; `prepare` fills the device's storage before each of them. */
export const measureStart = async (
  browser: Browser,
  address: string,
  {
    runs = RUNS,
    prepare,
  }: { runs?: number; prepare?: (context: BrowserContext, address: string) => Promise<void> } = {},
): Promise<Start> => {
  const starts: Start[] = [];
  for (let run = 0; run < runs; run += 1) {
    const context = await browser.newContext({ viewport: PHONE, locale: "de-DE" });
    await prepare?.(context, address);
    starts.push(await openOnce(await context.newPage(), address));
    await context.close();
  }
  return {
    milliseconds: median(starts.map((start) => start.milliseconds)),
    compressedBytes: median(starts.map((start) => start.compressedBytes)),
  };
};
