import { getLocales, type Locale } from "expo-localization";

type DeviceLocale = Pick<Locale, "languageTag" | "languageCode" | "regionCode" | "currencyCode">;

/** The languages and regions that the user prefers, the best first. */
export const readLocales = (): DeviceLocale[] => getLocales();
