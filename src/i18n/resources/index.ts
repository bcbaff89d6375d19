import type { BuiltInTexts } from "./types";

/** Each language is read, and in the browser also fetched, when it is needed. */
export const builtInTexts: BuiltInTexts = {
  en: {
    interface: async () => (await import("./en/interfaceTexts")).interfaceTexts,
    reference: async () => (await import("./en/referenceTexts")).referenceTexts,
  },
  de: {
    interface: async () => (await import("./de/interfaceTexts")).interfaceTexts,
    reference: async () => (await import("./de/referenceTexts")).referenceTexts,
  },
};
