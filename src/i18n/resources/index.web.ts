import type { LaterTexts, Resources } from "./types";

/** The texts that are there from the start: in the browser none, since they come by language. */
export const resources: Resources = {};

export const laterTexts: LaterTexts = {
  en: {
    interface: async () => (await import("./en/interfaceTexts")).interfaceTexts,
    reference: async () => (await import("./en/referenceTexts")).referenceTexts,
  },
  de: {
    interface: async () => (await import("./de/interfaceTexts")).interfaceTexts,
    reference: async () => (await import("./de/referenceTexts")).referenceTexts,
  },
};
