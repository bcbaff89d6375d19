import AsyncStorage from "@react-native-async-storage/async-storage";
import type { MMKV } from "react-native-mmkv";
import { STORAGE_KEY_BOARDING_PASSES, STORAGE_KEY_BOOKING_RETRIEVALS } from "@/common/constants";
import { logError } from "../logging";
import { callPatiently } from "./callPatiently";
import { STATE_RECORD_KEY } from "./stateRecordKey";

/** Where earlier versions of the app kept a record; their state library put a prefix before its key. */
const previousKeys: Record<string, string[]> = {
  [STATE_RECORD_KEY]: [STATE_RECORD_KEY, `persist:${STATE_RECORD_KEY}`],
  [STORAGE_KEY_BOOKING_RETRIEVALS]: [STORAGE_KEY_BOOKING_RETRIEVALS],
  [STORAGE_KEY_BOARDING_PASSES]: [STORAGE_KEY_BOARDING_PASSES],
};

/**
 * Moves a record that an earlier version of the app left in the unencrypted storage. It is looked for
 * once, so that a record removed since doesn't come back.
 */
export async function takeOverPreviousRecord(storage: MMKV, key: string): Promise<void> {
  const lookedFor = `looked-for:${key}`;
  const candidates = previousKeys[key];
  if (!candidates || storage.contains(key) || storage.getBoolean(lookedFor)) return;

  const records = await callPatiently(() => AsyncStorage.multiGet(candidates));
  const text = records.find(([, stored]) => stored !== null)?.[1];
  if (typeof text === "string") storage.set(key, text);
  storage.set(lookedFor, true);
  try {
    await callPatiently(() => AsyncStorage.multiRemove(candidates));
  } catch (error) {
    logError({ functionName: "takeOverPreviousRecord", error });
  }
}
