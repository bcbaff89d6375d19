import type * as phone from "./systemLocale";

const parse = (languageTag: string) => {
  try {
    return new Intl.Locale(languageTag);
  } catch {
    // A few browsers still name languages by tags from before the standard, as "en-GB-oed".
    return { language: languageTag.split("-")[0], region: undefined };
  }
};

/** The library's own answer also tells how numbers are written, which costs a start 30 milliseconds. */
export const readLocales: typeof phone.readLocales = () =>
  navigator.languages.map((languageTag) => {
    const { language, region } = parse(languageTag);
    return {
      languageTag,
      languageCode: language ?? null,
      regionCode: region ?? null,
      currencyCode: null,
    };
  });

const EURO_REGIONS =
  "AD AT BE BG CY DE EE ES FI FR GR HR IE IT LT LU LV MC ME MT NL PT SI SK SM VA XK".split(" ");

/** Browsers don't tell currencies: these are the ones of the regions in which most passengers live. */
const CURRENCY_BY_REGION: Record<string, string> = {
  ...Object.fromEntries(EURO_REGIONS.map((region) => [region, "EUR"])),
  CA: "CAD",
  CH: "CHF",
  GB: "GBP",
  LI: "CHF",
  US: "USD",
};

export const getCurrencyCodes: typeof phone.getCurrencyCodes = () => [
  ...new Set(readLocales().flatMap(({ regionCode }) => CURRENCY_BY_REGION[regionCode ?? ""] ?? [])),
];

type Week = ReturnType<Intl.Locale["getWeekInfo"]>;

export const readFirstWeekday: typeof phone.readFirstWeekday = () => {
  // Newer browsers have the function, older ones a field, some neither.
  const locale: { getWeekInfo?: () => Week; weekInfo?: Week } = new Intl.Locale(navigator.language);
  const week = locale.getWeekInfo?.() ?? locale.weekInfo;
  return week && week.firstDay % 7;
};

export const setPageLanguage: typeof phone.setPageLanguage = (language) => {
  document.documentElement.lang = language;
};
