import { isRecord } from "@/common/isRecord";
import { wait } from "@/common/wait";
import { logError } from "@/services/platform/logging";
import { persistentStorage, STATE_RECORD_KEY } from "@/services/platform/storage";
import { getStorageKey, longLists } from "./longLists";
import type { StoredState } from "./StoredState";

interface StateStorage {
  getItem(): Promise<StoredState | undefined>;
  setItem(key: string, state: StoredState): Promise<void>;
  removeItem(): Promise<void>;
}

/** Writing takes at most a fifth of the time, however much is stored. */
const REST_AFTER_WRITING = 4;
const LONGEST_REST = 1000;

const storageKeys = [STATE_RECORD_KEY, ...longLists.map(getStorageKey)];

async function readValue(key: string): Promise<unknown> {
  try {
    const text = await persistentStorage.getItem(key);
    return text === null ? undefined : JSON.parse(text);
  } catch (error) {
    logError({ functionName: "restore>readValue", error, additionalInfo: { key } });
    return undefined;
  }
}

/** Earlier versions of the app wrote every slice as a text of its own inside the record. */
function readTable(name: string, value: unknown): StoredState | undefined {
  try {
    const fields = typeof value === "string" ? JSON.parse(value) : value;
    if (isRecord(fields)) return fields;
    throw new TypeError("Something else is stored in its place");
  } catch (error) {
    logError({ functionName: "restore>readTable", error, additionalInfo: { table: name } });
    return undefined;
  }
}

/**
 * Reads and writes the stored state: one record with all that is small, and an entry for each long
 * list, written only when that list has changed.
 */
export function createStateStorage(): StateStorage {
  const storedLists = new Map<string, unknown>();
  let newestState: StoredState = {};
  let queued: Promise<void> | undefined;
  let previous: Promise<void> = Promise.resolve();
  let restUntil = 0;

  async function getItem(): Promise<StoredState | undefined> {
    const [record, ...lists] = await Promise.all(storageKeys.map(readValue));
    if ([record, ...lists].every((value) => value === undefined)) return undefined;

    const state: Record<string, StoredState | undefined> = {};
    for (const [slice, value] of Object.entries(readTable(STATE_RECORD_KEY, record ?? {}) ?? {})) {
      state[slice] = readTable(slice, value);
    }
    longLists.forEach((longList, index) => {
      const list = lists[index];
      const slice = state[longList.slice] ?? {};
      if (list === undefined || longList.field in slice) return;
      state[longList.slice] = { ...slice, [longList.field]: list };
      storedLists.set(getStorageKey(longList), list);
    });
    return state;
  }

  async function writeChanges(state: StoredState): Promise<void> {
    const changedLists = new Map<string, unknown>();
    const record = { ...state };
    for (const longList of longLists) {
      const { [longList.field]: list, ...rest } = record[longList.slice] as StoredState;
      record[longList.slice] = rest;
      const key = getStorageKey(longList);
      if (storedLists.get(key) !== list) changedLists.set(key, list);
    }

    await persistentStorage.setItems([
      ...Array.from(changedLists, ([key, list]): [string, string] => [key, JSON.stringify(list)]),
      // Last, since a record of an earlier version holds the lists itself until this replaces it.
      [STATE_RECORD_KEY, JSON.stringify(record)],
    ]);
    for (const [key, list] of changedLists) storedLists.set(key, list);
  }

  /** Changes that come while a write waits for its turn go with it. */
  function setItem(_key: string, state: StoredState): Promise<void> {
    newestState = state;
    queued ??= previous.then(async () => {
      const rest = restUntil - Date.now();
      if (rest > 0) await wait(rest);
      queued = undefined;

      const start = Date.now();
      try {
        await writeChanges(newestState);
      } finally {
        const end = Date.now();
        restUntil = end + Math.min((end - start) * REST_AFTER_WRITING, LONGEST_REST);
      }
    });
    previous = queued.catch(() => undefined);
    return queued;
  }

  async function removeItem(): Promise<void> {
    for (const key of storageKeys) await persistentStorage.removeItem(key);
    storedLists.clear();
  }

  return { getItem, setItem, removeItem };
}
