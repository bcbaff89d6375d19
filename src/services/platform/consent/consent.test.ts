/*
 * Runs the consent code through its public functions, from the first layer to the stored decision
 * and on to tracking and crash reports. Only the platform's tracking prompts are replaced here.
 * Configuration, open layer and stored decision are shared module state, so the setup before each
 * test removes the decision and configures the id "settings" again. Tests outside the iOS block
 * take the Android branch, where consent alone decides about tracking.
 */
import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from "expo-tracking-transparency";
import { logger } from "../logging";
import * as platform from "../platform";
import { collectRecords } from "../records/testing/collectRecords";
import { getSettingsStore } from "../settings";
import { type BannerSettings, getConsentLayerRequest } from "./consentLayer";
import {
  configureConsent,
  getUserSessionData,
  readConsentStatus,
  showFirstLayer,
} from "./consentService";
import { createLogLine, setCrashlyticsEnabledByConsent } from "./crashReports";
import { answerAll } from "./ServiceConsent";
import { appShouldTrackUser, hasTrackingEnabled } from "./tracking";

// Copying the module into a plain object lets a test replace isAndroid. With __esModule set, all
// importers share that one object, so the replacement reaches the code under test too.
jest.mock("../platform", () => ({ __esModule: true, ...jest.requireActual("../platform") }));
jest.mock("expo-tracking-transparency", () => ({
  getTrackingPermissionsAsync: jest.fn(),
  requestTrackingPermissionsAsync: jest.fn(),
}));

const configure = (settingsId = "settings") =>
  configureConsent({ settingsId, defaultLanguage: "en" });

/**
 * The layer's request is set synchronously while showFirstLayer runs, so it can be closed before
 * anything is awaited. Awaiting the answer first would hang, as nobody would close the layer.
 */
const decide = async (status: boolean) => {
  const answer = showFirstLayer({} as BannerSettings);
  getConsentLayerRequest()?.close(answerAll(status));
  await answer;
};

type Answer = Awaited<ReturnType<typeof getTrackingPermissionsAsync>>;
/**
 * A refusal that can be asked again is a question still open; permission(false, false) is a final
 * one.
 */
const permission = (granted: boolean, canAskAgain = true) => ({ granted, canAskAgain }) as Answer;

beforeEach(async () => {
  jest.useFakeTimers();
  getSettingsStore("consent").remove("decision");
  // Drops recorded calls as well as results; the check that nothing was requested relies on it.
  jest.mocked(requestTrackingPermissionsAsync).mockReset();
  await configure();
});
// Also puts back isAndroid, which the iOS tests replace.
afterEach(() => jest.restoreAllMocks());

test("a decision holds for the configuration that it was made under", async () => {
  expect(await readConsentStatus()).toEqual({ shouldCollectConsent: true, consents: [] });
  await decide(true);
  expect((await readConsentStatus()).shouldCollectConsent).toBe(false);
  expect(await appShouldTrackUser()).toBe(true);

  // The stored decision keeps the id "settings", which no longer matches, so it counts as outdated
  // and tracking is refused before the consents are looked at.
  await configure("other settings");
  expect((await readConsentStatus()).shouldCollectConsent).toBe(true);
  expect(await appShouldTrackUser()).toBe(false);
  // The id is checked before it is assigned, so a rejected call leaves the former configuration in
  // place.
  await expect(configure("")).rejects.toThrow();
});

// The first text fails to parse; the others parse but lack the list of consents, the id or both.
test.each(["{", "[]", '{"settingsId":"settings"}', '{"consents":[]}'])(
  "the unreadable decision %s is asked for anew",
  async (text) => {
    getSettingsStore("consent").set("decision", text);
    expect((await readConsentStatus()).shouldCollectConsent).toBe(true);
  },
);

test("web pages get the decisions as JSON, and nothing before there are any", async () => {
  expect(await getUserSessionData()).toBe("");
  await configure("settings");
  // A refusal is a decision as well, so the pages get JSON and not "".
  await decide(false);
  expect(JSON.parse(await getUserSessionData())).toEqual({
    settingsId: "settings",
    language: "en",
    consents: answerAll(false),
  });
});

test("log lines reach the crash reporter only with consent", async () => {
  const getRecords = collectRecords();
  const getLines = async () =>
    (await getRecords()).filter(({ kind }) => kind === "log").map(({ line }) => line);

  await setCrashlyticsEnabledByConsent(answerAll(false));
  logger.info("too early");
  await setCrashlyticsEnabledByConsent(answerAll(true));
  logger.info("alone");
  // Extra values are appended as one JSON array, while a message without any stays as it is.
  logger.error("with values", 1, { seat: "a" });
  expect(await getLines()).toEqual(["alone", 'with values, [1,{"seat":"a"}]']);

  await setCrashlyticsEnabledByConsent(answerAll(false));
  logger.error("too late");
  // Still the two lines from the time of consent: "too early" and "too late" are both missing.
  expect(await getLines()).toHaveLength(2);
});

test("values that JSON can't hold leave the bare message", () => {
  // JSON.stringify throws on a BigInt; createLogLine catches that and keeps the message.
  expect(createLogLine("message", [1n])).toBe("message");
});

describe("on iOS", () => {
  beforeEach(() => {
    jest.replaceProperty(platform, "isAndroid", false);
  });

  test("tracking needs consent and permission, which is asked for while it is open", async () => {
    jest.mocked(getTrackingPermissionsAsync).mockResolvedValue(permission(false));
    // Without a decision the function returns before it touches the permission, so the platform's
    // question isn't spent early.
    expect(await appShouldTrackUser()).toBe(false);
    expect(requestTrackingPermissionsAsync).not.toHaveBeenCalled();

    await decide(true);
    // The check still reports an open question, which is what leads on to the request.
    jest.mocked(requestTrackingPermissionsAsync).mockResolvedValue(permission(true));
    expect(await appShouldTrackUser()).toBe(true);
    jest.mocked(requestTrackingPermissionsAsync).mockResolvedValue(permission(false, false));
    expect(await appShouldTrackUser()).toBe(false);
    // A failed check is turned into "unavailable", so the caller gets false and no rejection.
    jest.mocked(getTrackingPermissionsAsync).mockRejectedValue(new Error("no answer"));
    expect(await appShouldTrackUser()).toBe(false);
  });

  test("a consent stays while the platform's question is still to come", async () => {
    await decide(true);
    jest.mocked(getTrackingPermissionsAsync).mockResolvedValue(permission(false));
    // An open question ends the check before denyAllConsents, so the stored consents survive.
    expect(await hasTrackingEnabled()).toBe(false);
    expect((await readConsentStatus()).consents).toEqual(answerAll(true));
  });

  test("a blocked permission takes all consents back, but doesn't answer for the user", async () => {
    jest.mocked(getTrackingPermissionsAsync).mockResolvedValue(permission(false, false));
    expect(await hasTrackingEnabled()).toBe(false);
    // With no decision stored there is nothing to take back; writing refusals here would keep the
    // app from ever asking.
    expect((await readConsentStatus()).shouldCollectConsent).toBe(true);

    await decide(true);
    expect(await hasTrackingEnabled()).toBe(false);
    expect((await readConsentStatus()).consents).toEqual(answerAll(false));
  });

  test("a check during the platform's question waits for the answer", async () => {
    await decide(true);
    jest.mocked(getTrackingPermissionsAsync).mockResolvedValue(permission(false));
    let answer = (_response: Answer) => {};
    jest.mocked(requestTrackingPermissionsAsync).mockReturnValue(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    const decision = appShouldTrackUser();
    // Lets the pending promise steps run, so that the platform's question is open before the
    // second check starts.
    await jest.advanceTimersByTimeAsync(0);
    const check = hasTrackingEnabled();
    answer(permission(true));

    expect(await decision).toBe(true);
    // The mocked reading still says refused, so true can only come from the answer to the open
    // question.
    expect(await check).toBe(true);
  });
});
