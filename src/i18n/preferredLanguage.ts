import { getPreferredLanguageTags, hasLanguagePerApp } from "@/services/platform/deviceLocale";
import {
  type CombinedLanguageCodes,
  DEFAULT_LANGUAGE,
  getSimpleLanguageCode,
  isAcceptedLanguage,
} from "./languages";

/** Whether the system keeps a language for each app, so that the app's own list isn't offered. */
export const isVersion13OrAbove = hasLanguagePerApp;

/** The best of our languages for the device: per preferred language its own tag, else its bare language. */
export const getPreferredLanguage = (): CombinedLanguageCodes =>
  getPreferredLanguageTags()
    .flatMap((tag) => [tag, getSimpleLanguageCode(tag)])
    .find(isAcceptedLanguage) ?? DEFAULT_LANGUAGE;
