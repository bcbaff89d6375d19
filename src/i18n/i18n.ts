import "./intlSupport";
import { initReactI18next } from "react-i18next";
import { setPageLanguage } from "@/services/platform/deviceLocale";
import { i18n } from "./instance";
import { languageDetector } from "./languageDetector";
import {
  DEFAULT_LANGUAGE,
  getCurrentLanguage,
  getTextLanguage,
  SimplifiedLanguageCodes,
} from "./languages";
import { loadLanguage } from "./loadTexts";
import { OPTIMIZELY_NAMESPACE, OptimizelyICU } from "./OptimizelyICU";
import { setDateLocale } from "./setDateLocale";

export const defaultNS = "general";

/** A key that reads like a sentence keeps its namespace in i18next's answer; it isn't meant to be seen. */
const withoutNamespace = (key: string) => {
  const [namespace = ""] = key.split(":", 1);
  const isKnown = i18n.hasResourceBundle(getTextLanguage(getCurrentLanguage()), namespace);
  return isKnown ? key.slice(namespace.length + 1) : key;
};

const switchLanguage = i18n.changeLanguage;
let wantedLanguage: string | undefined;

/**
 * Loads the language's texts before it becomes active, so that all texts switch at once. Nothing is drawn
 * anew for the one that is active already.
 */
i18n.changeLanguage = async (language, callback) => {
  if (language) {
    wantedLanguage = language;
    await loadLanguage(language);
    if (wantedLanguage !== language || i18n.language === language) return i18n.t;
  }
  return switchLanguage(language, callback);
};

i18n.on("languageChanged", setPageLanguage);
i18n.on("languageChanged", setDateLocale);

/** Settles when the first language is active and its texts can be drawn. */
export const languageReady = i18n
  .use(OptimizelyICU)
  .use(initReactI18next)
  .use(languageDetector)
  .init({
    // They come by language, from `loadTexts`.
    resources: {},
    defaultNS,
    // "en-GB" alone doesn't reach the texts, which lie under "en".
    fallbackLng: [DEFAULT_LANGUAGE, SimplifiedLanguageCodes.en],
    // Texts are drawn by native views and React, neither of which reads markup.
    interpolation: { escapeValue: false },
    parseMissingKeyHandler: (key, defaultValue) => defaultValue ?? withoutNamespace(key),
    react: { useSuspense: false, bindI18n: "languageChanged", bindI18nStore: "" },
  })
  .then(() => undefined);

export { i18n, OPTIMIZELY_NAMESPACE };
