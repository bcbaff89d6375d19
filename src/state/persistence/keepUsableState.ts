import { isRecord } from "@/common/isRecord";
import { logError } from "@/services/platform/logging";
import type { RootState } from "../RootState";
import { longLists } from "./longLists";
import type { StoredState } from "./StoredState";

const kindOf = (value: unknown) => (Array.isArray(value) ? "list" : typeof value);

/** Fields that may be absent or null have no kind to compare with. */
const fits = (value: unknown, initialValue: unknown) =>
  initialValue === undefined ||
  initialValue === null ||
  (value !== null && kindOf(value) === kindOf(initialValue));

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
      usableSlice[field] = longList ? longList.read(value) : value;
    }
    usableState[slice] = usableSlice;
  }

  return usableState as Partial<RootState>;
}
