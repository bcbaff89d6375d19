import { isRecord } from "@/common/isRecord";
import { logError } from "@/services/platform/logging";
import type { RootState } from "../RootState";
import { type LongList, longLists } from "./longLists";
import type { StoredState } from "./StoredState";

const kindOf = (value: unknown) => (Array.isArray(value) ? "list" : typeof value);

/** Fields that may be absent or null have no kind to compare with. */
const fits = (value: unknown, initialValue: unknown) =>
  initialValue === undefined ||
  initialValue === null ||
  (value !== null && kindOf(value) === kindOf(initialValue));

/** The stored list itself when all its entries are good, so that it isn't taken for a change. */
export function readEntries(list: unknown[], { slice, field, read }: LongList): unknown[] {
  const entries = list.map(read);
  const bad = entries.filter((entry, index) => entry !== list[index]).length;
  if (bad === 0) return list;
  const usable = entries.filter((entry) => entry !== undefined);
  const skipped = list.length - usable.length;
  const additionalInfo = { path: `${slice}.${field}`, skipped, mended: bad - skipped };
  logError({ functionName: "restore>readEntries", additionalInfo });
  return usable;
}

/**
 * Leaves out of a stored record what the app couldn't work with; those fields begin anew. The slice
 * of the interface always does.
 */
export function keepUsableState(stored: StoredState, initialState: RootState): Partial<RootState> {
  const usableState: StoredState = {};

  for (const [slice, initialSlice] of Object.entries(initialState)) {
    const storedSlice = stored[slice];
    if (slice === "ui" || !isRecord(storedSlice)) continue;

    const usableSlice: StoredState = {};
    for (const [field, value] of Object.entries(storedSlice)) {
      const path = `${slice}.${field}`;
      if (!fits(value, initialSlice[field])) {
        logError({ functionName: "restore>keepUsableState", additionalInfo: { path } });
        continue;
      }
      const longList = longLists.find((list) => list.slice === slice && list.field === field);
      usableSlice[field] = longList && Array.isArray(value) ? readEntries(value, longList) : value;
    }
    usableState[slice] = usableSlice;
  }

  return usableState as Partial<RootState>;
}
