import type { MMKV } from "react-native-mmkv";
import { recordFailure } from "../logging";
import type { KeyValueStorage } from "./KeyValueStorage";
import { openEncryptedStorage } from "./openEncryptedStorage";

/** A store of its own for secrets that change, such as tokens. */
interface EncryptedStorage extends Pick<KeyValueStorage, "getItem" | "setItems"> {
  /** Removes every entry. */
  clear(): Promise<void>;
}

let opened: Promise<MMKV> | undefined;

/** After a failure the next call tries again: the entries can be had anew, so none is worth a restart. */
function open(): Promise<MMKV> {
  opened ??= openEncryptedStorage("encrypted-storage").catch((error: unknown) => {
    opened = undefined;
    throw error;
  });
  return opened;
}

export const encryptedStorage: EncryptedStorage = {
  getItem: async (key) => (await open()).getString(key) ?? null,
  setItems: (entries) =>
    recordFailure("encryptedStorage>setItems", async () => {
      const storage = await open();
      for (const [key, text] of entries) storage.set(key, text);
    }),
  clear: () => recordFailure("encryptedStorage>clear", async () => (await open()).clearAll()),
};
