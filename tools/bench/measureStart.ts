import type { Browser, BrowserContext, Page, Request } from "playwright-core";
import { isServicePath } from "../../sandbox/addresses";
import { median } from "./median";
import { phone } from "./phone";

/** The limit of a start's `compressedBytes` when the device has nothing of the app yet. */
export const LARGEST_FIRST_DOWNLOAD = 560_000;

const ROUNDS = 9;

export interface Start {
  /** Until the text that is waited for is on the screen. */
  milliseconds: number;
  /** What the page's main thread has worked by then: hardly more when the machine is busy. */
  processorMilliseconds: number;
  /** The app's own files that were asked for until then, as they travel. */
  compressedBytes: number;
}

interface Situation {
  address: string;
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

/** Counts from now on; the returned function tells how far it has come. */
const countProcessorTime = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send("Performance.enable", { timeDomain: "threadTicks" });
  return async () => {
    const { metrics } = await session.send("Performance.getMetrics");
    const seconds = metrics.find(({ name }) => name === "TaskDuration")?.value;
    return (seconds ?? Number.NaN) * 1000;
  };
};

const openOnce = async (page: Page, address: string, awaitedText: string): Promise<Start> => {
  const requests: Request[] = [];
  page.on("request", (request) => requests.push(request));
  await page.addInitScript(noteText, awaitedText);
  const readProcessorTime = await countProcessorTime(page);
  await page.goto(address, { waitUntil: "commit" });
  await page.waitForFunction(() => "textAt" in window);
  const processorMilliseconds = await readProcessorTime();
  const { milliseconds, timeOrigin } = await page.evaluate(() => ({
    milliseconds: Number(Reflect.get(window, "textAt")),
    timeOrigin: performance.timeOrigin,
  }));
  const sizes = await Promise.all(
    requests
      .filter((request) => isOwnFile(request, address))
      .map((request) => getSizeBefore(request, timeOrigin + milliseconds)),
  );
  const compressedBytes = sizes.reduce((sum, size) => sum + size, 0);
  return { milliseconds, processorMilliseconds, compressedBytes };
};

/** One start with a browser that has nothing of the page yet. */
export const measureStart = async (
  browser: Browser,
  { address, prepare, awaitedText = "" }: Situation,
): Promise<Start> => {
  const context = await browser.newContext(phone);
  await prepare?.(context, address);
  const start = await openOnce(await context.newPage(), address, awaitedText);
  await context.close();
  return start;
};

/**
 * The median of several starts in each situation. They take turns, so that whatever else the machine
 * does slows all of them alike.
 */
export const compareStarts = async <Name extends string>(
  browser: Browser,
  situations: Record<Name, Situation>,
): Promise<Record<Name, Start>> => {
  const names = Object.keys(situations) as Name[];
  const starts = names.map((): Start[] => []);
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const [index, name] of names.entries()) {
      starts[index]?.push(await measureStart(browser, situations[name]));
    }
  }
  const medians = starts.map((ofOne) => ({
    milliseconds: median(ofOne.map(({ milliseconds }) => milliseconds)),
    processorMilliseconds: median(ofOne.map((start) => start.processorMilliseconds)),
    compressedBytes: median(ofOne.map(({ compressedBytes }) => compressedBytes)),
  }));
  return Object.fromEntries(names.map((name, index) => [name, medians[index]])) as Record<
    Name,
    Start
  >;
};
