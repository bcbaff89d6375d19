/*
 * Checks how device identifiers and app languages map to locale records, markets and date locales.
 * The active language is set directly on the instance, since these functions read nothing but that
 * property; no texts are loaded.
 */
import { getDateLocale } from "./getDateLocale";
import { i18n } from "./instance";
import { getFullLanguageCode } from "./languages";
import {
  findBestLocale,
  getCurrentLocaleInfo,
  getLocaleByLanguage,
  supportedLocales,
} from "./locales";

// "de_CH_#Latn" isn't an exact match, so only its "de" counts and the first German record wins.
// "en-US" has no "_" to split at and is matched whole, after its hyphen is replaced.
test.each([
  ["de_CH", "de_CH"],
  ["de_AT", "de_DE"],
  ["de_CH_#Latn", "de_DE"],
  ["en-US", "en_US"],
  ["en_IN", "en_GB"],
  ["en", "en_GB"],
  ["fr_FR", "en_GB"],
  [undefined, "en_GB"],
])("a device set to %s gets the locale %s", (identifier, id) => {
  expect(findBestLocale(supportedLocales, identifier).id).toBe(id);
});

test.each([
  ["en-GB", "en_GB", "en-GB", "eu", "en-GB"],
  ["en-CA", "en_GB", "en-CA", "us", "en-CA"],
  ["en", "en_GB", "en-US", "us", "en-GB"],
  ["de", "de_DE", "de-DE", "de", "de"],
  ["de-AT", "de_DE", "de-AT", "de", "de-AT"],
  ["de-CH", "de_CH", "de-CH", "de", "de"],
])("%s", (language, id, localeId, market, dateLocale) => {
  i18n.language = language;

  expect(getLocaleByLanguage(language)?.id).toBe(id);
  expect(getCurrentLocaleInfo()).toEqual({ localeId, market, currentLanguage: localeId });
  expect(getDateLocale().code).toBe(dateLocale);
  expect(getDateLocale("en-US").code).toBe("en-US");
});

test("lists and languages that hold nothing suitable", () => {
  expect(getLocaleByLanguage("de-DE", [])).toBeUndefined();
  expect(findBestLocale([], "de_DE").id).toBe("en_GB");
  expect(getFullLanguageCode("fr")).toBe("en-US");
  // An unknown active language becomes the default, "en-GB", before it is completed. Handed
  // straight to `getFullLanguageCode`, the same tag gives "en-US".
  i18n.language = "fr";
  expect(getCurrentLocaleInfo().localeId).toBe("en-GB");
  expect(getDateLocale("fr").code).toBe("en-GB");
});
