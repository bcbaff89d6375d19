import { interfaceTexts as germanInterfaceTexts } from "./de/interfaceTexts";
import { referenceTexts as germanReferenceTexts } from "./de/referenceTexts";
import { interfaceTexts as englishInterfaceTexts } from "./en/interfaceTexts";
import { referenceTexts as englishReferenceTexts } from "./en/referenceTexts";
import type { LaterTexts, Resources } from "./types";

/** The texts that are there from the start: on the phone all of them. */
export const resources: Resources = {
  en: {
    ...englishInterfaceTexts,
    ...englishReferenceTexts,
    translationBundle: {
      ...englishInterfaceTexts.translationBundle,
      ...englishReferenceTexts.translationBundle,
    },
  },
  de: {
    ...germanInterfaceTexts,
    ...germanReferenceTexts,
    translationBundle: {
      ...germanInterfaceTexts.translationBundle,
      ...germanReferenceTexts.translationBundle,
    },
  },
};

export const laterTexts: LaterTexts = {};
