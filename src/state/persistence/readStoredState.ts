import { isRecord } from "@/common/isRecord";
import { logError } from "@/services/platform/logging";
import { STATE_RECORD_KEY } from "@/services/platform/storage";
import { getStorageKey, longLists } from "./longLists";
import type { StoredState } from "./StoredState";

export function parseStoredText(key: string, text: string | null): unknown {
  try {
    return text === null ? undefined : JSON.parse(text);
  } catch (error) {
    logError({ functionName: "restore>parse", error, additionalInfo: { key } });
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

/** Puts the lists back into their slices. Earlier versions of the app kept them there. */
export function readStoredState(values: ReadonlyMap<string, unknown>): StoredState {
  const record = readTable(STATE_RECORD_KEY, values.get(STATE_RECORD_KEY) ?? {}) ?? {};
  const state: Record<string, StoredState | undefined> = {};
  for (const [slice, value] of Object.entries(record)) state[slice] = readTable(slice, value);
  for (const longList of longLists) {
    const { slice, field } = longList;
    const list = values.get(getStorageKey(longList));
    if (list !== undefined) state[slice] = { [field]: list, ...state[slice] };
  }
  return state;
}
