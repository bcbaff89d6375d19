import { isValueOfObject } from "@/common/objects";
import { i18n } from "./instance";

/** The languages that the user can choose, in the order of the list. */
export const LanguageCode = {
  enGB: "en-GB",
  enCA: "en-CA",
  enUS: "en-US",
  deDE: "de-DE",
  deAT: "de-AT",
  deCH: "de-CH",
} as const;
export type LanguageCode = (typeof LanguageCode)[keyof typeof LanguageCode];

/** The languages that have texts. */
export const SimplifiedLanguageCodes = { en: "en", de: "de" } as const;
export type SimplifiedLanguageCodes =
  (typeof SimplifiedLanguageCodes)[keyof typeof SimplifiedLanguageCodes];

/** Everything that counts as an active or stored language. */
export const CombinedLanguageCodes = { ...LanguageCode, ...SimplifiedLanguageCodes };
export type CombinedLanguageCodes = LanguageCode | SimplifiedLanguageCodes;

export const DEFAULT_LANGUAGE = LanguageCode.enGB;

export const isAcceptedLanguage = (tag: unknown) => isValueOfObject(CombinedLanguageCodes, tag);

export const getSimpleLanguageCode = (tag: string) => tag.slice(0, 2);

export const getFullLanguageCode = (tag: string): LanguageCode => {
  if (isValueOfObject(LanguageCode, tag)) return tag;
  return tag === SimplifiedLanguageCodes.de ? LanguageCode.deDE : LanguageCode.enUS;
};

/** The offered language nearest to any tag: its own region's, else the first in the list that is alike. */
export const findOfferedLanguage = (tag: string): LanguageCode | undefined => {
  const [language] = tag.split("-");
  const offered = Object.values(LanguageCode);
  return (
    // Systems append settings such as the unit of temperature.
    offered.find((code) => code === tag || tag.startsWith(`${code}-`)) ??
    offered.find((code) => code.startsWith(`${language}-`))
  );
};

/** The language whose texts a tag shows. */
export const getTextLanguage = (tag: string): SimplifiedLanguageCodes => {
  const code = getSimpleLanguageCode(tag);
  return isValueOfObject(SimplifiedLanguageCodes, code) ? code : SimplifiedLanguageCodes.en;
};

export const toAcceptedLanguage = (tag: string | undefined): CombinedLanguageCodes =>
  isAcceptedLanguage(tag) ? tag : DEFAULT_LANGUAGE;

/** The active language, for code outside screens. */
export const getCurrentLanguage = () => toAcceptedLanguage(i18n.language);
