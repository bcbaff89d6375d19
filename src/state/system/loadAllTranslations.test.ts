/*
 * Runs the loading of texts and tariffs against a sandbox backend whose answers can be scripted,
 * and checks what is requested, what is kept and what the user reads. All tests share one store
 * and one i18n instance; the system slice is reset before each, but texts that were loaded stay.
 * `load` does the common work: it runs the thunk and returns the text clusters that were asked
 * for.
 */
import { awaitText } from "@/i18n/awaitText";
import { i18n, languageReady } from "@/i18n/i18n";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { persistentStorage } from "@/services/platform/storage";
import { createAppStore } from "../createAppStore";
import { asyncSystemActions } from "./asyncSystemActions";
import { systemSlice } from "./systemSlice";

const HASHES = "/api/common/v0/hashes";
const TEXTS = "/api/common/v0/textResources";
const BUNDLE = "/content/api/localization/bundles/MOBILE";

const { store } = createAppStore();
let sandbox: Awaited<ReturnType<typeof connectSandbox>>;

const load = async () => {
  const { meta } = await store.dispatch(asyncSystemActions.loadAllTranslations());
  // Holds for every test that loads, so a failing service must not make the thunk reject.
  expect(meta.requestStatus).toBe("fulfilled");
  const requests = await sandbox.takeRequests();
  return requests
    .filter(({ path }) => path === TEXTS)
    .map(({ query }) => `${query.language} ${query.cluster}`);
};
const getHashes = () => store.getState().system.translationHashes;
const bundle = (groups: object) => ({ ANY: { part: groups }, COMPOSED: { part: { STATUS: {} } } });

beforeAll(async () => {
  sandbox = await connectSandbox();
  await languageReady;
  // Most lookups below name no language and expect English, such as "Euro".
  await i18n.changeLanguage("en-GB");
});

beforeEach(async () => {
  await sandbox.scriptAnswers();
  // Without known hashes the next load has to ask for every cluster again.
  store.dispatch(systemSlice.actions.reset());
});

test("a second start asks only for clusters that changed or can't be read any more", async () => {
  // Two languages with 11 clusters each.
  expect(await load()).toHaveLength(22);
  expect(i18n.t("AIRPORT:MUC", { lng: "de" })).toBe("München");
  expect(i18n.t("translationBundle:currencies:EUR")).toBe("Euro");
  const hashes = getHashes();

  expect(await load()).toEqual([]);
  expect(getHashes()).toEqual(hashes);

  await persistentStorage.removeItem("@translationsenssr_cluster");
  // Three causes, one request each: a stored text that is gone, one that can't be parsed, and a
  // hash that differs. The hashes of the first two still match, so comparing hashes alone would
  // not find them.
  await persistentStorage.setItem("@translationsdeairport", "{broken");
  store.dispatch(
    systemSlice.actions.setTranslationHashes({ ...hashes, en: { ...hashes.en, DOT: "older" } }),
  );
  expect((await load()).sort()).toEqual(["de AIRPORT", "en DOT", "en SSR_CLUSTER"]);
  expect(getHashes()).toEqual(hashes);
});

test("what fails loses only itself and is asked for again", async () => {
  // Just one of the 22 requests fails, whichever comes first.
  await sandbox.scriptAnswers({ path: TEXTS, status: 500, times: 1 });
  expect(await load()).toHaveLength(22);
  // An empty hash marks a cluster that wasn't loaded; the result has the same form as that of
  // `load`, so the two can be compared.
  const missing = Object.entries(getHashes()).flatMap(([language, hashes]) =>
    Object.entries(hashes).flatMap(([type, hash]) => (hash ? [] : [`${language} ${type}`])),
  );
  expect(missing).toHaveLength(1);
  expect(await load()).toEqual(missing);

  store.dispatch(systemSlice.actions.reset());
  // Only one of the hash answers is unreadable, so half of the clusters load now and the other 11
  // with the next call.
  await sandbox.scriptAnswers({ path: HASHES, status: 200, body: "<html>", times: 1 });
  expect(await load()).toHaveLength(11);
  expect(await load()).toHaveLength(11);
});

test.each([
  ["no text service", { path: "/api/common", status: 500 }],
  ["an unreachable one", { path: "/api/common", drop: true }],
])("with %s the content service's texts still come", async (_case, fault) => {
  // Empties the currencies but leaves the other groups, as the bundle is merged only at its top
  // level. "Euro" can then come only from the load.
  i18n.addResourceBundle("en", "translationBundle", { currencies: {} });
  await sandbox.scriptAnswers(fault);
  await load();
  expect(i18n.t("translationBundle:currencies:EUR")).toBe("Euro");
});

test("a served group replaces the built-in table, but no lookup ends in a bare key", async () => {
  // Only `edit` is a usable text. For null and for a list the built-in "Close" and "Continue" have
  // to show, and likewise the built-in `pax` types, since a text is served where a group belongs.
  const buttons = { edit: "Change", close: null, continue: ["?"] };
  const body = bundle({ buttons, tariffs: { F: "Flex" }, pax: "?", errors: {} });
  await sandbox.scriptAnswers({ path: BUNDLE, body });
  await load();

  expect(i18n.t("translationBundle:buttons:edit")).toBe("Change");
  expect(i18n.t("translationBundle:buttons:close")).toBe("Close");
  expect(i18n.t("translationBundle:buttons:continue")).toBe("Continue");
  expect(i18n.t("translationBundle:pax:types:adult")).toBe("Adult");
  // A served group isn't mixed with the built-in one: only F is left.
  expect(i18n.getResource("en", "translationBundle", "tariffs")).toEqual({ F: "Flex" });
});

test("a message waits for the served text that it names, through answers without it", async () => {
  const show = jest.fn();
  // Not awaited, because the promise stays open until the second load below.
  void awaitText("translationBundle:notices:strike").then(show);
  await load();
  expect(show).not.toHaveBeenCalled();

  await sandbox.scriptAnswers({ path: BUNDLE, body: bundle({ notices: { strike: "Strike" } }) });
  await load();
  expect(show).toHaveBeenCalled();
  // None of these may wait for a load; one that did would let the test run into its time limit.
  await Promise.all(["Strike: no flights today.", "general:ok", ""].map(awaitText));
});

test.each([
  ["nothing", { status: 204 }],
  ["a web page", { body: "<html>" }],
  ["a list", { body: [{ key: "a", value: "b" }] }],
  ["an error", { status: 503 }],
])("a content service that answers with %s changes no text", async (_case, answer) => {
  await sandbox.scriptAnswers({ path: BUNDLE, ...answer });
  const before = i18n.getResourceBundle("en", "translationBundle");
  await load();
  expect(i18n.getResourceBundle("en", "translationBundle")).toEqual(before);
});

test("the tariffs on sale stay when an answer holds none", async () => {
  const path = "/content/api/carriage/available-tariffs";
  const loadTariffs = async () => {
    // A rejected thunk doesn't throw here, so the state can be read after a failure too.
    await store.dispatch(asyncSystemActions.checkTariffs());
    return store.getState().system.availableTariffs;
  };
  const tariffs = await loadTariffs();
  expect(tariffs?.tariffs?.map(({ apiKey }) => apiKey)).toContain("LM");

  await sandbox.scriptAnswers({ path, body: "<html>" });
  expect(await loadTariffs()).toEqual(tariffs);
  await sandbox.scriptAnswers({ path, status: 500 });
  expect(await loadTariffs()).toEqual(tariffs);
  await sandbox.scriptAnswers({
    path,
    body: { tariffs: [null, { apiKey: "G" }, { apiKey: 7, name: "Flex" }], compartments: 1 },
  });
  // The null entry is dropped, and the number 7 costs the second product only its `apiKey`. The
  // new answer replaces the stored value as a whole, so no earlier compartments remain.
  expect(await loadTariffs()).toEqual({ tariffs: [{ apiKey: "G" }, { name: "Flex" }] });
});
