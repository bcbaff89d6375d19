/*
 * Maps language tags to date-fns locales. The passed tag comes first, then the active language; if
 * neither is accepted, British English applies.
 */
import type { Locale } from "date-fns";
import { de } from "date-fns/locale/de";
import { deAT } from "date-fns/locale/de-AT";
import { enCA } from "date-fns/locale/en-CA";
import { enGB } from "date-fns/locale/en-GB";
import { enUS } from "date-fns/locale/en-US";
import { i18n } from "./instance";
import { type CombinedLanguageCodes, isAcceptedLanguage } from "./languages";

const DATE_LOCALES: Record<CombinedLanguageCodes, Locale> = {
  en: enGB,
  de,
  "en-GB": enGB,
  "en-US": enUS,
  "en-CA": enCA,
  "de-DE": de,
  "de-AT": deAT,
  "de-CH": de,
};

/** The date library's locale for a language tag, else for the active language. */
export const getDateLocale = (tag?: string): Locale => {
  // The guard skips a missing or unaccepted tag and narrows the type for the lookup below.
  const language = [tag, i18n.language].find(isAcceptedLanguage);
  return language ? DATE_LOCALES[language] : enGB;
};
