/*
 * Chooses a locale record for a device identifier or a language tag, and derives the active
 * language's region and market. Both searches go from an exact match to the same language and then
 * to a fallback, so the order of the records decides the result.
 */
import { getLocaleIdentifier } from "@/services/platform/deviceLocale";
import { getCurrentLanguage, getFullLanguageCode, getSimpleLanguageCode } from "./languages";
import { LanguageCodeMappedToMarket, type MARKET } from "./markets";

/** `id` is written with "_" ("en_GB"), unlike language tags ("en-GB"). */
export type LocaleRecord = { id: string; countryId: string; language: string };

const ENGLISH: LocaleRecord = { id: "en_GB", countryId: "GB", language: "en" };

/** The first record of a language stands for all its other countries. */
export const supportedLocales: LocaleRecord[] = [
  ENGLISH,
  { id: "en_US", countryId: "US", language: "en" },
  { id: "de_DE", countryId: "DE", language: "de" },
  { id: "de_CH", countryId: "CH", language: "de" },
];

/**
 * "de-CH" finds its own record, "de-AT" the first German one, and "fr" the head of the list. The
 * answer is undefined only for an empty list.
 */
export const getLocaleByLanguage = (
  tag: string,
  locales = supportedLocales,
): LocaleRecord | undefined =>
  locales.find(({ id }) => id === tag.replaceAll("-", "_")) ??
  locales.find(({ language }) => language === getSimpleLanguageCode(tag)) ??
  locales[0];

/**
 * With a language in the identifier and a record in the list, the second step always answers. The
 * last two serve an absent identifier and an empty list, so callers get a record in any case.
 */
export const findBestLocale = (locales: LocaleRecord[], identifier?: string): LocaleRecord => {
  const [head] = identifier?.split("_") ?? [];
  return (
    locales.find(({ id }) => id === identifier) ??
    (head ? getLocaleByLanguage(head, locales) : undefined) ??
    locales.find(({ id }) => id === ENGLISH.id) ??
    ENGLISH
  );
};

export const getDefaultLocale = () => findBestLocale(supportedLocales, getLocaleIdentifier());

export type CurrentLocaleInfo = { localeId: string; market: MARKET; currentLanguage: string };

/**
 * The active language may be a bare "de", which is completed to "de-DE" first; both `localeId` and
 * `currentLanguage` hold that full tag.
 */
export const getCurrentLocaleInfo = (): CurrentLocaleInfo => {
  const language = getFullLanguageCode(getCurrentLanguage());
  return {
    localeId: language,
    market: LanguageCodeMappedToMarket[language],
    currentLanguage: language,
  };
};
