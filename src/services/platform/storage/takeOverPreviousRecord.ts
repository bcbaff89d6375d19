import AsyncStorage from "@react-native-async-storage/async-storage";
import type { MMKV } from "react-native-mmkv";
import { callPatiently } from "@/common/callPatiently";
import { STORAGE_KEY_BOARDING_PASSES, STORAGE_KEY_BOOKING_RETRIEVALS } from "@/common/constants";
import { logError } from "../logging";
import { STATE_RECORD_KEY } from "./KeyValueStorage";

/** Where earlier versions of the app kept a record; their state library put a prefix before its key. */
const previousKeys: Record<string, string[]> = {
  [STATE_RECORD_KEY]: [STATE_RECORD_KEY, `persist:${STATE_RECORD_KEY}`],
  [STORAGE_KEY_BOOKING_RETRIEVALS]: [STORAGE_KEY_BOOKING_RETRIEVALS],
  [STORAGE_KEY_BOARDING_PASSES]: [STORAGE_KEY_BOARDING_PASSES],
};

/**
 * Throws when the record can't be read, so that nothing new takes its place. When that fails at the next
 * start, too, it gives undefined: the app has to be able to keep new data.
 */
async function readPreviousRecord(storage: MMKV, key: string, previous: string[]) {
  const hasFailed = `failed:${key}`;
  try {
    const records = await callPatiently(() => AsyncStorage.multiGet(previous));
    return records.find(([, text]) => text !== null)?.[1] ?? null;
  } catch (error) {
    logError({ functionName: "takeOverPreviousRecord", error });
    if (storage.getBoolean(hasFailed)) return undefined;
    storage.set(hasFailed, true);
    throw error;
  }
}

/**
 * Moves a record that an earlier version of the app left in the unencrypted storage. It is looked for
 * once, so that a record removed since doesn't come back.
 */
export async function takeOverPreviousRecord(storage: MMKV, key: string): Promise<void> {
  const lookedFor = `looked-for:${key}`;
  const candidates = previousKeys[key];
  if (!candidates || storage.contains(key) || storage.getBoolean(lookedFor)) return;

  const text = await readPreviousRecord(storage, key, candidates);
  if (text) storage.set(key, text);
  storage.set(lookedFor, true);
  if (text === undefined) return;
  // Nothing reads the old record any more, so nobody waits for its end.
  callPatiently(() => AsyncStorage.multiRemove(candidates)).catch((error) =>
    logError({ functionName: "takeOverPreviousRecord", error }),
  );
}
