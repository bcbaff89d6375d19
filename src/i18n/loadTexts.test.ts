/*
 * Checks when texts arrive, which source wins and what happens if loading fails. The first tests
 * share one instance and build on what was loaded before them, so their order counts. The later
 * ones reset the modules and require them afresh, because loaded texts and the kinds in use are
 * kept in module state. Within such a test, all modules have to come from the same registry to
 * share that state.
 */
import { i18n, languageReady } from "./i18n";
import { loadReferenceTexts, loadStepTexts } from "./loadTexts";
import type { builtInTexts } from "./resources";

// The checks for absent texts need the real instance, which holds only what was loaded or added
// here.
jest.unmock("./instance");
jest.mock("@/services/platform/deviceLocale", () => ({
  ...jest.requireActual("@/services/platform/deviceLocale"),
  getPreferredLanguageTags: jest.fn(() => ["en-GB"]),
  // With a choice per app the stored language doesn't count, so the mocked device languages alone
  // decide the start.
  hasLanguagePerApp: () => true,
}));

const munich = "translationBundle:airports:MUC";

test("texts come by language and kind, each before it is drawn", async () => {
  await languageReady;
  expect(i18n.t("continue")).toBe("Continue");
  expect(i18n.hasResourceBundle("de", "general")).toBe(false);
  // Reference texts haven't been asked for yet, so the key itself is shown. i18next has split off
  // the namespace and joined the rest with a point.
  expect(i18n.t(munich)).toBe("airports.MUC");

  // A served group with a single tariff arrives before the built-in table. Afterwards "F" must
  // keep the served name, while "BST" beside it comes from the app.
  i18n.addResourceBundle("en", "translationBundle", { tariffs: { F: "Served" } });
  await loadReferenceTexts();
  expect(i18n.t(munich)).toBe("Munich");
  expect(i18n.t("translationBundle:tariffs:F")).toBe("Served");
  expect(i18n.t("translationBundle:tariffs:BST")).toBe("Best");
  expect(i18n.t("translationBundle:buttons:close")).toBe("Close");

  // Deliberately not awaited at first: until the German texts are there, the screen must go on
  // showing English.
  const change = i18n.changeLanguage("de-DE");
  expect(i18n.t("continue")).toBe("Continue");
  await change;
  expect(i18n.t("continue")).toBe("Weiter");
  // Nobody asked for German airport names. They come because the earlier call has put "reference"
  // among the kinds that every change of language loads.
  expect(i18n.t(munich)).toBe("München");
});

test("steps have their texts without the content service, whose texts win where it has some", async () => {
  await i18n.changeLanguage("en-GB");
  i18n.addResourceBundle("en", "translationBundle", { paymentSelection: { headline: "Served" } });
  // Two kinds are asked for at once. Neither may overwrite what the other adds, nor the served
  // headline.
  await Promise.all([loadStepTexts("checkIn"), loadStepTexts("purchase")]);
  expect(i18n.t("translationBundle:passportStep:title")).toBe("Travel documents");
  expect(i18n.t("translationBundle:paymentSelection:headline")).toBe("Served");
  expect(i18n.t("translationBundle:paymentSelection:paymentHeadline")).toBe("Payment method");

  await i18n.changeLanguage("de-DE");
  expect(i18n.t("translationBundle:passportStep:title")).toBe("Reisedokumente");
  // The served headline was added to English only, so German shows the app's own text.
  expect(i18n.t("translationBundle:paymentSelection:headline")).toBe("Bezahlung");
});

test("the last choice wins, and a language whose texts don't come isn't taken", async () => {
  // Both calls run side by side. When the texts for "en-US" are there, the wanted language is
  // already "de-AT", so the first call returns without switching.
  await Promise.all([i18n.changeLanguage("en-US"), i18n.changeLanguage("de-AT")]);
  expect(i18n.language).toBe("de-AT");

  // German was loaded by the tests above, and a finished load isn't repeated. Only fresh modules
  // call the reader again, so that it can fail.
  jest.resetModules();
  const fresh = jest.requireActual<typeof import("./i18n")>("./i18n");
  await fresh.languageReady;
  const { builtInTexts } = jest.requireActual<typeof import("./resources")>("./resources");
  // The spy works because the reader is looked up in `builtInTexts` at each load, and this is the
  // same object that the fresh loader uses.
  jest.spyOn(builtInTexts.de, "interface").mockRejectedValueOnce(new Error("offline"));

  await expect(fresh.i18n.changeLanguage("de-DE")).rejects.toThrow("offline");
  expect(fresh.i18n.language).toBe("en-GB");

  // A failed load is removed from the map of loads, so the second attempt reads again and
  // succeeds. Were the rejected promise kept, German would stay out of reach until a restart.
  await fresh.i18n.changeLanguage("de-DE");
  expect(fresh.i18n.t("continue")).toBe("Weiter");
});

test("a screen that opens while the language changes has its texts in the new one", async () => {
  jest.resetModules();
  const fresh = jest.requireActual<typeof import("./i18n")>("./i18n");
  await fresh.languageReady;
  const texts = jest.requireActual<typeof import("./loadTexts")>("./loadTexts");
  const change = fresh.i18n.changeLanguage("de-DE");
  // The change has started with the interface texts only, and the step texts are first asked for
  // in English, which is still active. The change then finds two kinds in use where it had one,
  // and loads once more.
  await Promise.all([texts.loadStepTexts("checkIn"), change]);
  expect(fresh.i18n.t("translationBundle:passportStep:title")).toBe("Reisedokumente");
});

describe("a German start", () => {
  // Order matters here: the device language and any change to the readers must be in place before
  // i18n is required, since that alone starts the detection.
  const startInGerman = async (prepare?: (texts: typeof builtInTexts) => void) => {
    jest.resetModules();
    jest
      .requireMock("@/services/platform/deviceLocale")
      .getPreferredLanguageTags.mockReturnValue(["de-DE"]);
    prepare?.(jest.requireActual("./resources").builtInTexts);
    const fresh = jest.requireActual<typeof import("./i18n")>("./i18n");
    await fresh.languageReady;
    return fresh.i18n;
  };

  test("doesn't wait for English, which stands in once it is there", async () => {
    const german = await startInGerman();
    expect(german.t("continue")).toBe("Weiter");
    expect(german.hasResourceBundle("en", "general")).toBe(false);

    const { loadFallbackTexts } = jest.requireActual<typeof import("./loadTexts")>("./loadTexts");
    await loadFallbackTexts();
    // The added text exists in English only, so an answer proves the fallback. The last argument
    // merges it into the group without replacing what is there.
    german.addResourceBundle("en", "general", { only_english: "Only English" }, true);
    expect(german.t("only_english")).toBe("Only English");
    expect(german.t("continue")).toBe("Weiter");
  });

  test("has its own text for whatever the German service lacks, also for what comes later", async () => {
    const german = await startInGerman();
    // Called with a language alone, it leaves four texts undefined, as a service does that knows
    // the keys but has no German for them. The empty text for "edit" is a real answer and no gap.
    const addServed = (language: string, ...[close, adult, city, title]: (string | undefined)[]) =>
      german.addResourceBundle(language, "translationBundle", {
        buttons: { close, edit: "" },
        pax: { types: { adult, child: "Served" } },
        airportCities: { MUC: city, CGN: "Served" },
        passportStep: { title, cta: "Served" },
      });
    // English has all four texts, so a wrong order of lookup would show them instead of the app's
    // German ones.
    addServed("en", "Close", "Adult", "Munich", "Travel documents");
    addServed("de");
    const texts = jest.requireActual<typeof import("./loadTexts")>("./loadTexts");
    await Promise.all([texts.loadReferenceTexts(), texts.loadStepTexts("checkIn")]);

    const keys = {
      "buttons:close": "Schließen",
      "pax:types:adult": "Erwachsener",
      "airportCities:MUC": "München",
      "passportStep:title": "Reisedokumente",
      "buttons:edit": "",
      "pax:types:child": "Served",
      "airportCities:CGN": "Served",
      "passportStep:cta": "Served",
    };
    const shown = Object.keys(keys).map((key) => [key, german.t(`translationBundle:${key}`)]);
    expect(Object.fromEntries(shown)).toEqual(keys);
  });

  test("shows English when the German texts don't come", async () => {
    const german = await startInGerman((texts) => {
      // Rejects every time, unlike the single failure above. The detector catches it and loads
      // English, so the start still completes with "de-DE" active.
      jest.spyOn(texts.de, "interface").mockRejectedValue(new Error("offline"));
    });
    expect(german.t("continue")).toBe("Continue");
  });
});
