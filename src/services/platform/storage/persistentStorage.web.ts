import { del, get, setMany } from "idb-keyval";
import { recordFailure } from "../logging";
import type { KeyValueStorage } from "./KeyValueStorage";
import { STATE_RECORD_KEY } from "./stateRecordKey";

/** The state outgrows local storage, which ends at five million characters. */
const isPartOfState = (key: string) =>
  key === STATE_RECORD_KEY || key.startsWith(`${STATE_RECORD_KEY}/`);

let readFailure: unknown;

/** A storage that refused a read must not take writes over what it holds. */
const readPartOfState = async (key: string) => {
  try {
    return (await get<string>(key)) ?? null;
  } catch (error) {
    readFailure = error;
    throw error;
  }
};

const writePartsOfState = async (parts: [key: string, text: string][]) => {
  if (readFailure) throw readFailure;
  await setMany(parts);
};

const setItems = (entries: [key: string, text: string][]) =>
  recordFailure("persistentStorage>setItems", async () => {
    const partsOfState = entries.filter(([key]) => isPartOfState(key));
    if (partsOfState.length > 0) await writePartsOfState(partsOfState);
    for (const [key, text] of entries) {
      if (!isPartOfState(key)) localStorage.setItem(key, text);
    }
  });

export const persistentStorage: KeyValueStorage = {
  getItem: async (key) => (isPartOfState(key) ? readPartOfState(key) : localStorage.getItem(key)),
  setItem: (key, text) => setItems([[key, text]]),
  setItems,
  removeItem: (key) =>
    recordFailure("persistentStorage>removeItem", async () => {
      if (isPartOfState(key)) await del(key);
      else localStorage.removeItem(key);
    }),
};
