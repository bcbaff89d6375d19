import type { MMKV } from "react-native-mmkv";
import { recordFailure } from "../logging";
import type { KeyValueStorage } from "./KeyValueStorage";
import { openEncryptedStorage } from "./openEncryptedStorage";
import { takeOverPreviousRecord } from "./takeOverPreviousRecord";

let opened: Promise<MMKV> | undefined;

/** Opened once: a storage that refused the first read must not take writes over what it holds. */
function openOnce(): Promise<MMKV> {
  opened ??= openEncryptedStorage("persistent-storage");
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
