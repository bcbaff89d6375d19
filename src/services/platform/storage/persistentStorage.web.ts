import { createStore, del, get, promisifyRequest } from "idb-keyval";
import { recordFailure } from "../logging";
import { type KeyValueStorage, STATE_RECORD_KEY } from "./KeyValueStorage";

/** The state outgrows local storage, which ends at five million characters. */
const isPartOfState = (key: string) =>
  key === STATE_RECORD_KEY || key.startsWith(`${STATE_RECORD_KEY}/`);

/** The names that the library gives the place where it keeps its entries by itself. */
const openEntries = createStore("keyval-store", "keyval");

let readFailure: unknown;

/** A storage that refused a read must not take writes over what it holds. */
const readPartOfState = async (key: string) => {
  try {
    return (await get<string>(key, openEntries)) ?? null;
  } catch (error) {
    readFailure = error;
    throw error;
  }
};

/** One transaction, which keeps other tabs waiting. */
const changePartsOfState: KeyValueStorage["changeItems"] = async (keys, change) => {
  if (readFailure) throw readFailure;
  await openEntries("readwrite", async (entries) => {
    const written = promisifyRequest(entries.transaction);
    try {
      const texts = await Promise.all(
        keys.map((key) => promisifyRequest<string | undefined>(entries.get(key))),
      );
      for (const [key, text] of change(texts.map((text) => text ?? null))) entries.put(text, key);
      entries.transaction.commit();
    } catch (error) {
      entries.transaction.abort();
      await written.catch(() => {});
      throw error;
    }
    await written;
  });
};

const setItems = (entries: [key: string, text: string][]) =>
  recordFailure("persistentStorage>setItems", async () => {
    const partsOfState = entries.filter(([key]) => isPartOfState(key));
    if (partsOfState.length > 0) await changePartsOfState([], () => partsOfState);
    for (const [key, text] of entries) {
      if (!isPartOfState(key)) localStorage.setItem(key, text);
    }
  });

export const persistentStorage: KeyValueStorage = {
  getItem: async (key) => (isPartOfState(key) ? readPartOfState(key) : localStorage.getItem(key)),
  getItemAtOnce: (key) => localStorage.getItem(key),
  setItem: (key, text) => setItems([[key, text]]),
  setItems,
  /** Only for the state: nothing else is written by several tabs. */
  changeItems: (keys, change) =>
    recordFailure("persistentStorage>changeItems", () => changePartsOfState(keys, change)),
  removeItem: (key) =>
    recordFailure("persistentStorage>removeItem", async () => {
      if (isPartOfState(key)) await del(key, openEntries);
      else localStorage.removeItem(key);
    }),
};
