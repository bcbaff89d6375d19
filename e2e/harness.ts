import { type Browser, type BrowserContext, chromium, type Page } from "playwright-core";
import { startSandbox } from "../sandbox";
import { ensureBrowserBuild } from "../tools/lib/browserBuild";
import { ensureChromium } from "../tools/lib/chromium";

export type Language = "de-DE" | "en-GB";

export interface Passenger {
  page: Page;
  context: BrowserContext;
}

let browser: Browser;
let sandbox: Awaited<ReturnType<typeof startSandbox>>;
const contexts: BrowserContext[] = [];

/** Every test file has a sandbox of its own, so files can run side by side. */
beforeAll(async () => {
  const staticFolder = await ensureBrowserBuild("live");
  sandbox = await startSandbox({ staticFolder });
  browser = await chromium.launch({ executablePath: ensureChromium() });
}, 180_000);

afterEach(async () => {
  await Promise.all(contexts.splice(0).map((context) => context.close()));
  await control("POST", "reset");
});

afterAll(async () => {
  await browser?.close();
  await sandbox?.close();
});

/** A call of the sandbox's control interface, such as "faults" or "config". */
export const control = async (method: string, call: string, body?: unknown) => {
  const response = await fetch(`${sandbox.address}/sandbox/${call}`, {
    method,
    headers: { "Content-Type": "application/json" },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`${method} ${call}: ${response.status}`);
  return response.status === 204 ? undefined : response.json();
};

/** A passenger with a phone of their own who opens the app. */
export const openApp = async ({
  language = "en-GB",
  path = "/",
  size = { width: 412, height: 915 },
}: {
  language?: Language;
  path?: string;
  size?: { width: number; height: number };
} = {}): Promise<Passenger> => {
  const context = await browser.newContext({
    locale: language,
    viewport: size,
    hasTouch: true,
    isMobile: true,
    timezoneId: "Europe/Berlin",
  });
  contexts.push(context);
  const page = await context.newPage();
  await page.goto(`${sandbox.address}${path}`);
  return { page, context };
};
