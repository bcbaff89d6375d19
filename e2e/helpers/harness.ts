import { type Browser, type BrowserContext, chromium, type Page } from "playwright-core";
import { startSandbox } from "../../sandbox";
import type { FeatureToggleKey } from "../../src/config/featureToggles";
import { type BrowserBuild, getBuildFolder } from "../../tools/lib/browserBuild";
import { ensureChromium } from "../../tools/lib/chromium";
import { findNetworkAddresses } from "../../tools/lib/findNetworkAddresses";
import { storeConsentRefusal } from "../../tools/lib/storeConsentRefusal";
import { storeState } from "../../tools/lib/storeState";
import { createStoredState, type StoredSlices } from "./createStoredState";
import { enlargeTexts } from "./enlargeTexts";
import { addToMessage, keepLastScreens, recordSteps } from "./lastScreens";
import { openCameraBrowser } from "./openCameraBrowser";

export type Language = "de-DE" | "en-GB";

export interface Passenger {
  page: Page;
  context: BrowserContext;
}

/**
 * No journey takes as long, not even on a busy machine. Its pages are closed then, so that whatever it still
 * waits for fails and names its line; Jest would only name the journey.
 */
const LONGEST_JOURNEY = 280_000;
const TIME_TO_END = 20_000;
jest.setTimeout(LONGEST_JOURNEY + TIME_TO_END);

let browser: Browser;
let sandbox: Awaited<ReturnType<typeof startSandbox>>;
const contexts: BrowserContext[] = [];
const cameraBrowsers: Browser[] = [];
let build: BrowserBuild = "live";

/**
 * In the first lines of a test file: all its journeys then run with another build. "staging" has what only
 * testers see, "component-page" what no screen shows.
 */
export const testBuild = (other: BrowserBuild) => {
  build = other;
};

/** Every test file has a sandbox of its own, so files can run side by side. */
beforeAll(async () => {
  sandbox = await startSandbox({ staticFolder: getBuildFolder(build) });
  browser = await chromium.launch({
    executablePath: ensureChromium(),
    // One that the machine uses would be asked for its own address in the network.
    args: ["--no-proxy-server"],
  });
});

let lastScreens: string | undefined;
let alarm: NodeJS.Timeout;

const closePages = (reason?: string) =>
  Promise.all(contexts.splice(0).map((context) => context.close({ reason })));

beforeEach(() => {
  lastScreens = undefined;
  alarm = setTimeout(async () => {
    lastScreens = await keepLastScreens(contexts);
    await closePages("The journey takes too long");
  }, LONGEST_JOURNEY);
});

afterEach(async () => {
  clearTimeout(alarm);
  if (failure) {
    lastScreens ??= await keepLastScreens(contexts);
    addToMessage(failure, `Last screen: ${lastScreens}`);
  }
  await closePages();
  await Promise.all(cameraBrowsers.splice(0).map((cameraBrowser) => cameraBrowser.close()));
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

/** A machine without a network still answers at an address that browsers take for a stranger's. */
const getAddressForOthers = () => {
  const [host = "0.0.0.0"] = findNetworkAddresses();
  return sandbox.address.replace("localhost", host);
};

const storeFeatures = (features: string[]) => {
  for (const feature of features) localStorage.setItem(`settings:global:${feature}`, "true");
};

const ignoreTimeLimits = () => {
  Object.defineProperty(XMLHttpRequest.prototype, "timeout", { get: () => 0, set: () => {} });
};

/**
 * A passenger with a phone of their own who opens the app. Only a first start asks for consent; the
 * others have refused it before. With `asksForMessages` the question whether messages may come is still open.
 *
 * `trips` names those of the sandbox's trips that were added earlier, boarding passes included; `state`
 * holds whatever else an earlier start has left. Both are there also when no service answers.
 * `features` are switched on as on the developer screen.
 *
 * With `keepsFiles` the browser keeps the app's files for times without a network, as it does for everybody.
 *
 * With `isOtherDevice` the app is opened as by a phone in the same network: under this machine's address there,
 * where pages lack what browsers keep for https and "localhost".
 *
 * With `isPatient` the app gives no service up, however long a journey holds its answers back.
 *
 * `textScale` enlarges all texts as the phone's settings do: 1.3 is Android's largest ordinary size.
 *
 * `camera` names the test picture of a passport that the phone's camera sees; without one there is no camera.
 *
 * Set `page.clock` only once the app is there, and load no page afterwards: one that is loaded under it has
 * broken classes derived from `Date`, so that a flight late in the evening seems to leave a day later.
 */
export const openApp = async ({
  asksForMessages = false,
  camera,
  features = [],
  isFirstStart = false,
  isOtherDevice = false,
  isPatient = false,
  keepsFiles = false,
  language = "en-GB",
  path = "/",
  size = { width: 412, height: 915 },
  state,
  textScale = 1,
  trips = [],
  timeZone = "Europe/Berlin",
}: {
  asksForMessages?: boolean;
  camera?: string;
  features?: FeatureToggleKey[];
  isFirstStart?: boolean;
  isOtherDevice?: boolean;
  isPatient?: boolean;
  keepsFiles?: boolean;
  /** Weeks begin on Sunday in Canada. */
  language?: Language | "en-CA";
  path?: string;
  size?: { width: number; height: number };
  state?: StoredSlices;
  textScale?: number;
  trips?: string[];
  timeZone?: string;
} = {}): Promise<Passenger> => {
  const address = isOtherDevice ? getAddressForOthers() : sandbox.address;
  const cameraBrowser = camera === undefined ? undefined : await openCameraBrowser(camera);
  if (cameraBrowser) cameraBrowsers.push(cameraBrowser);
  const context = await (cameraBrowser ?? browser).newContext({
    locale: language,
    viewport: size,
    hasTouch: true,
    isMobile: true,
    timezoneId: timeZone,
    serviceWorkers: keepsFiles ? "allow" : "block",
  });
  contexts.push(context);
  await recordSteps(context);
  if (cameraBrowser) await context.grantPermissions(["camera"]);
  if (!isFirstStart) await context.addInitScript(storeConsentRefusal);
  if (isPatient) await context.addInitScript(ignoreTimeLimits);
  await context.addInitScript(storeFeatures, features);
  await context.addInitScript(enlargeTexts, textScale);
  const notifications = asksForMessages ? undefined : { asked: true };
  if (state || trips.length > 0 || notifications) {
    const slices = { ...(notifications && { notifications }), ...state };
    const root = createStoredState(trips, language, address, slices);
    await storeState(context, address, { root });
  }
  const page = await context.newPage();
  await page.goto(new URL(path, address).href);
  return { page, context };
};

/** One section of the component page alone. */
export const openSection = (
  name: string,
  language: Language = "en-GB",
  options: Parameters<typeof openApp>[0] = {},
) => openApp({ ...options, path: `/?section=${name}&language=${language}`, language });
