import { referenceTexts as germanNames } from "../../src/i18n/resources/de/referenceTexts";
import germanCheckIn from "../../src/i18n/resources/de/translationBundle/checkIn.json";
import germanPurchase from "../../src/i18n/resources/de/translationBundle/purchase.json";
import germanInterface from "../../src/i18n/resources/de/translationBundle.json";
import { referenceTexts as englishNames } from "../../src/i18n/resources/en/referenceTexts";
import englishCheckIn from "../../src/i18n/resources/en/translationBundle/checkIn.json";
import englishPurchase from "../../src/i18n/resources/en/translationBundle/purchase.json";
import englishInterface from "../../src/i18n/resources/en/translationBundle.json";
import type { TextGroup } from "../../src/services/backend/content/localizationRecords";
import germanFurtherNames from "./de/names.json";
import englishFurtherNames from "./en/names.json";
import type { TextLanguage } from "./TextLanguage";

/** Adds texts to a table and replaces those that it has already, at every depth. */
const mergeTexts = (texts: TextGroup, changes: TextGroup): TextGroup => {
  const merged = { ...texts };
  for (const [key, change] of Object.entries(changes)) {
    const present = merged[key];
    merged[key] =
      typeof change === "object" && typeof present === "object"
        ? mergeTexts(present, change)
        : change;
  }
  return merged;
};

/** Messages about a cart are the purchase's errors under the name that the cart service uses. */
const addCartErrors = (texts: TextGroup) => ({ ...texts, carts: { errors: texts.errors ?? "" } });

const buildTexts = (...tables: TextGroup[]) => addCartErrors(tables.reduce(mergeTexts));

/**
 * The content service's texts by group: what the app has built in, and the names that it
 * leaves to the service.
 */
export const servedTexts: Record<TextLanguage, TextGroup> = {
  en: buildTexts(
    englishInterface,
    englishNames.translationBundle,
    { carriers: englishNames.carriers },
    englishPurchase,
    englishCheckIn,
    englishFurtherNames,
  ),
  de: buildTexts(
    germanInterface,
    germanNames.translationBundle,
    { carriers: germanNames.carriers },
    germanPurchase,
    germanCheckIn,
    germanFurtherNames,
  ),
};
