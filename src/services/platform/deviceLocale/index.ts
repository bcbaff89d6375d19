export { getCountryCode } from "./getCountryCode";
export { getCurrencyCodes } from "./getCurrencyCodes";
export { getLocaleIdentifier } from "./getLocaleIdentifier";
export { getPreferredLanguageTags } from "./getPreferredLanguageTags";
export { hasLanguagePerApp } from "./hasLanguagePerApp";
export { setPageLanguage } from "./setPageLanguage";
