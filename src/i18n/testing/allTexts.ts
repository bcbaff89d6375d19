import { interfaceTexts as germanInterfaceTexts } from "../resources/de/interfaceTexts";
import { referenceTexts as germanReferenceTexts } from "../resources/de/referenceTexts";
import { interfaceTexts as englishInterfaceTexts } from "../resources/en/interfaceTexts";
import { referenceTexts as englishReferenceTexts } from "../resources/en/referenceTexts";
import type { Namespaces } from "../resources/types";

const join = (interfaceTexts: Namespaces, referenceTexts: Namespaces): Namespaces => ({
  ...interfaceTexts,
  ...referenceTexts,
  translationBundle: { ...interfaceTexts.translationBundle, ...referenceTexts.translationBundle },
});

/** Every built-in text of the app. */
export const allTexts = {
  en: join(englishInterfaceTexts, englishReferenceTexts),
  de: join(germanInterfaceTexts, germanReferenceTexts),
};
