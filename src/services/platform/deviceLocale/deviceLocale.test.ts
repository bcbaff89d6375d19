/*
 * Checks the locale identifier, the browser's currencies and the language per app, with the
 * device's locales set by each test.
 */
import { getLocales } from "expo-localization";
import { getCurrencyCodes as getBrowserCurrencyCodes } from "./getCurrencyCodes.web";
import { getLocaleIdentifier } from "./getLocaleIdentifier";

jest.mock("expo-localization", () => ({ getLocales: jest.fn() }));

const use = (...locales: object[]) =>
  jest.mocked(getLocales).mockReturnValue(locales as ReturnType<typeof getLocales>);

test("the locale identifier holds the region only where there is one", () => {
  use({ languageCode: "de", regionCode: "CH" }, { languageCode: "en", regionCode: "US" });
  expect(getLocaleIdentifier()).toBe("de_CH");
  use({ languageCode: "en", regionCode: null });
  expect(getLocaleIdentifier()).toBe("en");
  use();
  expect(getLocaleIdentifier()).toBeUndefined();
});

test("the browser's currencies follow from its regions", () => {
  // AT and DE both give EUR, kept once at its first place; a missing region finds no currency and
  // is left out.
  use({ regionCode: "AT" }, { regionCode: "CH" }, { regionCode: "DE" }, { regionCode: null });
  expect(getBrowserCurrencyCodes()).toEqual(["EUR", "CHF"]);
});

test.each([
  ["ios", "13.0", true],
  ["ios", "12.5", false],
  ["android", 33, true],
  ["android", 32, false],
  ["web", undefined, false],
])("a language per app on %s %s: %s", (OS, Version, expected) => {
  // A fresh registry per case makes the modules load again under the mocked platform. Versions are
  // compared by their whole number, so "12.5" counts as 12 and stays below 13.
  jest.isolateModules(() => {
    jest.doMock("react-native", () => ({ Platform: { OS, Version } }));
    expect(require("./hasLanguagePerApp").hasLanguagePerApp()).toBe(expected);
  });
});
