import { recordFailure } from "../logging";
import type * as phone from "./encryptedStorage";

const PREFIX = "encrypted-storage:";

/** A browser has no place that hides data from scripts of the same origin; other origins can't read it. */
export const encryptedStorage: typeof phone.encryptedStorage = {
  getItem: async (key) => localStorage.getItem(PREFIX + key),
  setItems: (entries) =>
    recordFailure("encryptedStorage>setItems", async () => {
      for (const [key, text] of entries) localStorage.setItem(PREFIX + key, text);
    }),
  clear: () =>
    recordFailure("encryptedStorage>clear", async () => {
      for (const name of Object.keys(localStorage)) {
        if (name.startsWith(PREFIX)) localStorage.removeItem(name);
      }
    }),
};
