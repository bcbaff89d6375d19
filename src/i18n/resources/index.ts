/*
 * Maps each language and kind of text to a function that imports it on demand and answers with
 * tables by namespace. Nothing is loaded until such a function is called.
 */
import type { BuiltInTexts, TextTable } from "./types";

/**
 * A JSON module has its table as default export. Its top-level names become groups within the
 * translationBundle namespace.
 */
const asNamespace = ({ default: translationBundle }: { default: TextTable }) => ({
  translationBundle,
});

/** Each language is read, and in the browser also fetched, when it is needed. */
export const builtInTexts: BuiltInTexts = {
  en: {
    interface: async () => (await import("./en/interfaceTexts")).interfaceTexts,
    reference: async () => (await import("./en/referenceTexts")).referenceTexts,
    checkIn: async () => asNamespace(await import("./en/translationBundle/checkIn.json")),
    purchase: async () => asNamespace(await import("./en/translationBundle/purchase.json")),
  },
  de: {
    interface: async () => (await import("./de/interfaceTexts")).interfaceTexts,
    reference: async () => (await import("./de/referenceTexts")).referenceTexts,
    checkIn: async () => asNamespace(await import("./de/translationBundle/checkIn.json")),
    purchase: async () => asNamespace(await import("./de/translationBundle/purchase.json")),
  },
};
