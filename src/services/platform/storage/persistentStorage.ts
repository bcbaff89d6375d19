import type { MMKV } from "react-native-mmkv";
import type { KeyValueStorage } from "./KeyValueStorage";
import { openEncryptedStorage } from "./openEncryptedStorage";
import { recordFailure } from "./recordFailure";
import { takeOverPreviousRecord } from "./takeOverPreviousRecord";

let opened: Promise<MMKV> | undefined;

/** Opened once: a storage that refused the first read must not take writes over what it holds. */
function openOnce(): Promise<MMKV> {
  opened ??= openEncryptedStorage();
  return opened;
}

const setItems = (entries: [key: string, text: string][]) =>
  recordFailure("persistentStorage>setItems", async () => {
    const storage = await openOnce();
    for (const [key, text] of entries) storage.set(key, text);
  });

export const persistentStorage: KeyValueStorage = {
  getItem: async (key) => {
    const storage = await openOnce();
    await takeOverPreviousRecord(storage, key);
    return storage.getString(key) ?? null;
  },
  setItem: (key, text) => setItems([[key, text]]),
  setItems,
  removeItem: (key) =>
    recordFailure("persistentStorage>removeItem", async () => {
      (await openOnce()).remove(key);
    }),
};
