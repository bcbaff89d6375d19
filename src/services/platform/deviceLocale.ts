import { mayHavePerAppLanguage, selectByPlatform, systemVersion } from "./platform";
import { readFirstWeekday, readLocales } from "./systemLocale";

export { getCurrencyCodes, setPageLanguage } from "./systemLocale";

/** The tags of the languages that the user prefers, the best first; the app's own one, if it has one. */
export const getPreferredLanguageTags = () => readLocales().map(({ languageTag }) => languageTag);

/** Language and region of the device, as "de_CH"; the language alone where no region is set. */
export const getLocaleIdentifier = (): string | undefined => {
  const [locale] = readLocales();
  if (!locale?.languageCode) return undefined;
  return locale.regionCode ? `${locale.languageCode}_${locale.regionCode}` : locale.languageCode;
};

/** The two letters of the device's region, as "CH"; nothing where no region is set. */
export const getCountryCode = (): string | undefined => readLocales()[0]?.regionCode ?? undefined;

/** Whether the system lets the user choose a language for this app alone. */
export const hasLanguagePerApp = () =>
  mayHavePerAppLanguage &&
  Number.parseInt(String(systemVersion), 10) >= selectByPlatform({ ios: 13, android: 33 });

const [SUNDAY, MONDAY, FRIDAY, SATURDAY] = [0, 1, 5, 6];

const FRIDAY_COUNTRIES = "MV";
const SATURDAY_COUNTRIES = "AE AF BH DJ DZ EG IQ IR JO KW LY OM QA SD SY";
const SUNDAY_COUNTRIES =
  "AG AS BD BR BS BT BW BZ CA CO DM DO ET GB GT GU HK HN ID IL IN JM JP KE KH KR LA MH MM MO MT MX " +
  "MZ NI NP PA PE PH PK PR PT PY SA SG SV TH TT TW UM US VE VI WS YE ZA ZW";

const firstDayByCountry = new Map(
  [
    { countries: FRIDAY_COUNTRIES, day: FRIDAY },
    { countries: SATURDAY_COUNTRIES, day: SATURDAY },
    { countries: SUNDAY_COUNTRIES, day: SUNDAY },
  ].flatMap(({ countries, day }) => countries.split(" ").map((country) => [country, day] as const)),
);

const askDevice = () => {
  try {
    return readFirstWeekday();
  } catch {
    return undefined;
  }
};

/** From 0 for Sunday to 6 for Saturday: as the device is set, else as usual in its country. */
export const getFirstDayOfWeek = async (): Promise<number> =>
  askDevice() ?? firstDayByCountry.get(getCountryCode() ?? "") ?? MONDAY;
