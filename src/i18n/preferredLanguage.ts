import { getPreferredLanguageTags, hasLanguagePerApp } from "@/services/platform/deviceLocale";
import { DEFAULT_LANGUAGE, findOfferedLanguage, type LanguageCode } from "./languages";

/** Whether the system keeps a language for each app, so that the app's own list isn't offered. */
export const isVersion13OrAbove = hasLanguagePerApp;

/** The language of the app's list that suits the device best. */
export const getPreferredLanguage = (): LanguageCode =>
  getPreferredLanguageTags().map(findOfferedLanguage).find(Boolean) ?? DEFAULT_LANGUAGE;
