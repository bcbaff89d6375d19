/*
 * Keeps text records in an encrypted MMKV storage that is opened once and shared by all
 * operations. Reads wait for the opening and then for the record's own takeover. Writes all run
 * through changeItems, which hands the present texts to the caller's function and stores the
 * entries it gives back.
 */
import type { MMKV } from "react-native-mmkv";
import { recordFailure } from "../logging";
import { type KeyValueStorage, STATE_RECORD_KEY } from "./KeyValueStorage";
import { openEncryptedStorage } from "./openEncryptedStorage";
import { takeOverPreviousRecord } from "./takeOverPreviousRecord";

/**
 * Holds the promise, not the storage, so that calls made during the opening share it. A rejected
 * promise stays here, too, and fails each later openOnce.
 */
let opened: Promise<MMKV> | undefined;

async function openWithState(): Promise<MMKV> {
  const storage = await openEncryptedStorage("persistent-storage");
  await takeOverPreviousRecord(storage, STATE_RECORD_KEY);
  return storage;
}

/**
 * Opened once: a storage that refused the first read must not take writes over what it holds, nor
 * over a state that couldn't be taken over yet.
 */
function openOnce(): Promise<MMKV> {
  opened ??= openWithState();
  return opened;
}

const changeItems: KeyValueStorage["changeItems"] = (keys, change) =>
  recordFailure("persistentStorage>changeItems", async () => {
    const storage = await openOnce();
    // Nothing may be awaited between these reads and the writes below, or another call could
    // change the texts meanwhile.
    const texts = keys.map((key) => storage.getString(key) ?? null);
    for (const [key, text] of change(texts)) storage.set(key, text);
  });

const setItems = (entries: [key: string, text: string][]) => changeItems([], () => entries);

export const persistentStorage: KeyValueStorage = {
  getItem: async (key) => {
    const storage = await openOnce();
    await takeOverPreviousRecord(storage, key);
    return storage.getString(key) ?? null;
  },
  setItem: (key, text) => setItems([[key, text]]),
  setItems,
  changeItems,
  removeItem: (key) =>
    recordFailure("persistentStorage>removeItem", async () => {
      (await openOnce()).remove(key);
    }),
};
