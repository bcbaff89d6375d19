/*
 * Joins the interface, reference and step texts of each language into one table, so that English
 * and German can be read at once without the app's lazy loading.
 */
import { interfaceTexts as germanInterfaceTexts } from "../resources/de/interfaceTexts";
import { referenceTexts as germanReferenceTexts } from "../resources/de/referenceTexts";
import germanCheckIn from "../resources/de/translationBundle/checkIn.json";
import germanPurchase from "../resources/de/translationBundle/purchase.json";
import { interfaceTexts as englishInterfaceTexts } from "../resources/en/interfaceTexts";
import { referenceTexts as englishReferenceTexts } from "../resources/en/referenceTexts";
import englishCheckIn from "../resources/en/translationBundle/checkIn.json";
import englishPurchase from "../resources/en/translationBundle/purchase.json";
import type { Namespaces, TextTable } from "../resources/types";

/**
 * Spreading the tables alone would let the later translationBundle replace the earlier one whole,
 * so that namespace is merged a level deeper. For a key in several of them, step texts win over
 * reference texts, and those over interface texts.
 */
const join = (
  interfaceTexts: Namespaces,
  referenceTexts: Namespaces,
  stepTexts: TextTable,
): Namespaces => ({
  ...interfaceTexts,
  ...referenceTexts,
  translationBundle: {
    ...interfaceTexts.translationBundle,
    ...referenceTexts.translationBundle,
    ...stepTexts,
  },
});

/** Every built-in text of the app. */
export const allTexts = {
  en: join(englishInterfaceTexts, englishReferenceTexts, { ...englishCheckIn, ...englishPurchase }),
  de: join(germanInterfaceTexts, germanReferenceTexts, { ...germanCheckIn, ...germanPurchase }),
};
