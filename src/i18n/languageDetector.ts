import type { LanguageDetectorAsyncModule } from "i18next";
import { logError } from "@/services/platform/logging";
import { persistentStorage } from "@/services/platform/storage";
import { DEFAULT_LANGUAGE, findOfferedLanguage, isAcceptedLanguage } from "./languages";
import { loadFallbackTexts, loadLanguage } from "./loadTexts";
import { getLocaleByLanguage } from "./locales";
import { getPreferredLanguage, isVersion13OrAbove } from "./preferredLanguage";
import { getStoreConnection } from "./storeConnection";

const STORAGE_KEY = "preferredLanguage";

const chooseLanguage = (stored: string | null): string => {
  if (isVersion13OrAbove() || !isAcceptedLanguage(stored)) return getPreferredLanguage();
  // Earlier versions stored bare languages, which the list of languages doesn't hold.
  return findOfferedLanguage(stored) ?? stored;
};

export const languageDetector: LanguageDetectorAsyncModule & { callbackApi: false } = {
  type: "languageDetector",
  async: true,
  callbackApi: false,

  /** Answers when the language's texts are there, so that nothing is drawn without them. */
  detect: async () => {
    let language: string = DEFAULT_LANGUAGE;
    try {
      // No wait where there needn't be one: the texts are asked for sooner.
      const { getItemAtOnce, getItem } = persistentStorage;
      const stored = getItemAtOnce ? getItemAtOnce(STORAGE_KEY) : await getItem(STORAGE_KEY);
      language = chooseLanguage(stored);
    } catch (error) {
      logError({ functionName: "languageDetector.detect", error });
    }
    await loadLanguage(language).catch((error) => {
      logError({ functionName: "languageDetector.loadLanguage", error });
      return loadFallbackTexts().catch(() => undefined);
    });
    return language;
  },

  cacheUserLanguage: async (language) => {
    try {
      await persistentStorage.setItem(STORAGE_KEY, language);
      const locale = getLocaleByLanguage(language);
      if (locale) getStoreConnection()?.setPreferredLocale(locale);
    } catch (error) {
      logError({ functionName: "languageDetector.cacheUserLanguage", error });
    }
  },
};
