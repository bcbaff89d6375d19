/*
 * Reads the language at each call, so a later change counts.
 */
import { getCurrentLanguage, getSimpleLanguageCode } from "@/i18n/languages";

export const getDefaultTrackingData = () => ({
  language: getSimpleLanguageCode(getCurrentLanguage()),
  application: "Mobile",
});
