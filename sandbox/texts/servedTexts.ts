import { referenceTexts as germanNames } from "../../src/i18n/resources/de/referenceTexts";
import germanInterface from "../../src/i18n/resources/de/translationBundle.json";
import { referenceTexts as englishNames } from "../../src/i18n/resources/en/referenceTexts";
import englishInterface from "../../src/i18n/resources/en/translationBundle.json";
import type { TextGroup } from "../../src/services/backend/content/localizationRecords";
import germanCheckIn from "./de/checkIn.json";
import germanFurtherNames from "./de/names.json";
import germanPurchase from "./de/purchase.json";
import englishCheckIn from "./en/checkIn.json";
import englishFurtherNames from "./en/names.json";
import englishPurchase from "./en/purchase.json";
import type { TextLanguage } from "./TextLanguage";

/** Steps and forms of the purchase that ask the same question before they close. */
const groupsThatAskBeforeClosing = [
  "passengerDetails",
  "billingContact",
  "paymentSelection",
  "bookingOverview",
  "bookingConfirmation",
  "addPassengerDetails",
  "addBillingContact",
];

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

const addCloseQuestions = (texts: TextGroup) => {
  const { cancelDialog = "" } = texts;
  return mergeTexts(
    texts,
    Object.fromEntries(groupsThatAskBeforeClosing.map((group) => [group, { cancelDialog }])),
  );
};

/** Messages about a cart are the purchase's errors under the name that the cart service uses. */
const addCartErrors = (texts: TextGroup) => ({ ...texts, carts: { errors: texts.errors ?? "" } });

const buildTexts = (...tables: TextGroup[]) =>
  addCartErrors(addCloseQuestions(tables.reduce(mergeTexts)));

/**
 * The content service's texts by group: what the app has built in, complete and in the right
 * language, and what it leaves to the service.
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
