import type * as phone from "./readLocales";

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
