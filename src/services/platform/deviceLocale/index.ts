export { getCountryCode } from "./getCountryCode";
export { getCurrencyCodes } from "./getCurrencyCodes";
export { getFirstDayOfWeek } from "./getFirstDayOfWeek";
export { getLocaleIdentifier } from "./getLocaleIdentifier";
export { getPreferredLanguageTags } from "./getPreferredLanguageTags";
export { hasLanguagePerApp } from "./hasLanguagePerApp";
export { setPageLanguage } from "./setPageLanguage";
