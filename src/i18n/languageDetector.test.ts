/*
 * Checks which language the app starts with and what is kept once a language is active. The
 * platform's language calls and its storage are replaced, so each row can set the device's
 * languages, the stored choice and whether the system has a choice per app.
 */
import { getPreferredLanguageTags, hasLanguagePerApp } from "@/services/platform/deviceLocale";
import { persistentStorage } from "@/services/platform/storage";
import { languageDetector } from "./languageDetector";
import { connectStore } from "./storeConnection";

jest.mock("@/services/platform/deviceLocale", () => ({
  getPreferredLanguageTags: jest.fn(),
  hasLanguagePerApp: jest.fn(),
}));
// The replacement has no `getItemAtOnce`, so `detect` takes its asynchronous way through
// `getItem`.
jest.mock("@/services/platform/storage", () => {
  const texts = new Map<string, string>();
  return {
    persistentStorage: {
      getItem: jest.fn(async (key: string) => texts.get(key) ?? null),
      setItem: async (key: string, text: string) => void texts.set(key, text),
    },
  };
});

const STORED = "preferredLanguage";
const detect = languageDetector.detect as () => Promise<string>;

// The device's first tag decides, even if a later one fits exactly: "en-AU" before "en-US" gives
// "en-GB", the first English entry in the list of languages.
test.each([
  ["the system's choice per app wins", true, "en-US", ["de-AT"], "de-AT"],
  ["the stored choice wins where there is none", false, "en-CA", ["de-DE"], "en-CA"],
  ["an unknown stored choice doesn't count", false, "fr-FR", ["fr-FR", "en-US"], "en-US"],
  ["a bare language gives its main region", false, "", ["de"], "de-DE"],
  ["so does an unknown region", true, "", ["en-AU", "en-US"], "en-GB"],
  ["so does a bare language stored earlier", false, "en", ["en-US"], "en-GB"],
  ["settings behind the region don't hide it", true, "", ["en-US-u-mu-celsius"], "en-US"],
  ["nothing fits", false, "", ["fr-FR", "it-IT"], "en-GB"],
])("%s", async (_case, isPerApp, stored, deviceLanguages, expected) => {
  jest.mocked(hasLanguagePerApp).mockReturnValue(isPerApp);
  jest.mocked(getPreferredLanguageTags).mockReturnValue(deviceLanguages);
  // The stored text outlasts a row, so each row writes its own. An empty one isn't an accepted
  // language and counts as no choice.
  await persistentStorage.setItem(STORED, stored);

  expect(await detect()).toBe(expected);
});

test("a storage that can't be read gives British English", async () => {
  jest.mocked(getPreferredLanguageTags).mockReturnValue(["de-DE"]);
  // The failure comes before any language is chosen, so the default stays, although the device
  // asks for German.
  jest.mocked(persistentStorage.getItem).mockRejectedValueOnce(new Error("locked"));

  expect(await detect()).toBe("en-GB");
});

test("an active language is stored, and its locale handed to the store", async () => {
  const setPreferredLocale = jest.fn();
  connectStore({ getNumberFormatSettings: () => undefined, setPreferredLocale });

  await languageDetector.cacheUserLanguage?.("de-AT");

  expect(await persistentStorage.getItem(STORED)).toBe("de-AT");
  // No locale record exists for Austria, so the first German one is handed over, while the storage
  // keeps the exact tag "de-AT".
  expect(setPreferredLocale).toHaveBeenCalledWith({ id: "de_DE", countryId: "DE", language: "de" });
});
