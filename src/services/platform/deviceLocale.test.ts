/*
 * Checks what is derived from the device's locales: identifier, currencies, language per app and
 * first day of the week. The answers of expo-localization are set per test, and the platform is
 * replaced by loading the module afresh.
 */
import { getCalendars, getLocales } from "expo-localization";
import { getFirstDayOfWeek, getLocaleIdentifier } from "./deviceLocale";
import { getCurrencyCodes as getBrowserCurrencyCodes } from "./systemLocale.web";

jest.mock("expo-localization", () => ({ getCalendars: jest.fn(), getLocales: jest.fn() }));

const use = (...locales: object[]) =>
  jest.mocked(getLocales).mockReturnValue(locales as ReturnType<typeof getLocales>);

test("the locale identifier holds the region only where there is one", () => {
  use({ languageCode: "de", regionCode: "CH" }, { languageCode: "en", regionCode: "US" });
  expect(getLocaleIdentifier()).toBe("de_CH");
  use({ languageCode: "en", regionCode: null });
  expect(getLocaleIdentifier()).toBe("en");
  // An empty list of locales gives undefined and doesn't throw.
  use();
  expect(getLocaleIdentifier()).toBeUndefined();
});

test("the browser's currencies follow from its regions", () => {
  // Austria and Germany share the euro, which is listed once and first; "eo" names no region and
  // adds nothing.
  jest.spyOn(navigator, "languages", "get").mockReturnValue(["de-AT", "de-CH", "de-DE", "eo"]);
  expect(getBrowserCurrencyCodes()).toEqual(["EUR", "CHF"]);
});

test.each([
  ["ios", "13.0", true],
  ["ios", "12.5", false],
  ["android", 33, true],
  ["android", 32, false],
  ["web", undefined, false],
])("a language per app on %s %s: %s", (OS, Version, expected) => {
  // The platform's values are read when modules load, so each case needs its own registry, with
  // the mock in place before the require.
  jest.isolateModules(() => {
    jest.doMock("react-native", () => ({ Platform: { OS, Version } }));
    expect(require("./deviceLocale").hasLanguagePerApp()).toBe(expected);
  });
});

test("the device's own setting wins over its country", async () => {
  use({ regionCode: "US" });
  jest
    .mocked(getCalendars)
    .mockReturnValue([{ firstWeekday: 2 }] as unknown as ReturnType<typeof getCalendars>);
  // Expo counts from 1 for Sunday, so its 2 is Monday, here 1; the region US alone would give 0.
  expect(await getFirstDayOfWeek()).toBe(1);
});

test.each([
  ["GB", 0],
  ["SA", 0],
  ["FR", 1],
  [null, 1],
  ["MV", 5],
  ["EG", 6],
])("a device that doesn't tell, in the country %s: %d", async (country, day) => {
  use({ regionCode: country });
  jest.mocked(getCalendars).mockImplementation(() => {
    // The failure is caught, so the country decides, and Monday where there is none.
    throw new Error("no calendar");
  });
  expect(await getFirstDayOfWeek()).toBe(day);
});
