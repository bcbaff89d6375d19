import { i18n } from "./instance";
import { getCurrentLanguage, getTextLanguage, SimplifiedLanguageCodes } from "./languages";
import { builtInTexts } from "./resources";
import type { Namespaces, TextKind } from "./resources/types";
import { withBuiltInBundle } from "./withBuiltInBundle";

/** Groups that are there already came from the content service, which knows better than the app. */
const addTexts = (language: SimplifiedLanguageCodes, namespaces: Namespaces) => {
  const { data } = i18n.store;
  const present = data[language] ?? {};
  const added = Object.entries(withBuiltInBundle(namespaces)).map(([namespace, texts]) => {
    const known = present[namespace];
    return [namespace, typeof known === "object" ? { ...texts, ...known } : texts];
  });
  // The library's own way copies thousands of texts before the first one is drawn.
  data[language] = { ...present, ...Object.fromEntries(added) };
};

const loads = new Map<string, Promise<void>>();

const loadTexts = (language: SimplifiedLanguageCodes, kind: TextKind) => {
  const readTexts = builtInTexts[language][kind];
  const name = `${language}/${kind}`;
  const load =
    loads.get(name) ??
    readTexts()
      .then((namespaces) => addTexts(language, namespaces))
      .catch((error) => {
        loads.delete(name);
        throw error;
      });
  loads.set(name, load);
  return load;
};

const kindsInUse = new Set<TextKind>(["interface"]);

/** Also loads what a screen that opens in the meantime needs. */
const loadKindsInUse = async (language: SimplifiedLanguageCodes): Promise<void> => {
  const kinds = [...kindsInUse];
  await Promise.all(kinds.map((kind) => loadTexts(language, kind)));
  if (kindsInUse.size > kinds.length) await loadKindsInUse(language);
};

/** Everything that the screens shown so far need in another language. */
export const loadLanguage = (tag: string) => loadKindsInUse(getTextLanguage(tag));

/** English stands in for what the other tables lack. No first screen waits for it: they have the same keys. */
export const loadFallbackTexts = () => loadKindsInUse(SimplifiedLanguageCodes.en);

/**
 * The names of airports, cities, countries, airlines, tariffs, services and insurances, some of which
 * are there in English only. Once asked for, they also come with every later change of language.
 */
export const loadReferenceTexts = async () => {
  kindsInUse.add("reference");
  await Promise.all([
    loadLanguage(getCurrentLanguage()),
    loadTexts(SimplifiedLanguageCodes.en, "reference"),
  ]);
};

/** What the steps of a check-in or of a purchase say. Also comes with every later change of language. */
export const loadStepTexts = (kind: TextKind) => {
  kindsInUse.add(kind);
  return loadLanguage(getCurrentLanguage());
};
