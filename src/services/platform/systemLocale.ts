import { getCalendars, getLocales, type Locale } from "expo-localization";

type DeviceLocale = Pick<Locale, "languageTag" | "languageCode" | "regionCode" | "currencyCode">;

/** The languages and regions that the user prefers, the best first. */
export const readLocales = (): DeviceLocale[] => getLocales();

/** The currencies of the device's regions, in the device's order, each once. */
export const getCurrencyCodes = (): string[] => [
  ...new Set(readLocales().flatMap(({ currencyCode }) => currencyCode ?? [])),
];

/** The first day of the week that the device is set to, 0 for Sunday; nothing when it doesn't tell. */
export const readFirstWeekday = (): number | undefined => {
  const weekday = getCalendars()[0]?.firstWeekday;
  return weekday ? weekday - 1 : undefined;
};

/** Phones read every text aloud in the app's language; only the browser has to be told. */
export const setPageLanguage = (_language: string): void => {};
