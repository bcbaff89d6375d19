import type { Schema } from "@/common/schemas";
import { logError } from "@/services/platform/logging";

/**
 * Reads a list whose entries stand for themselves: one that doesn't fit is left out and recorded, without
 * its content. The list itself comes back when all of it fits.
 */
export const entriesOf =
  <Entry>(functionName: string, readEntry: Schema<Entry>): Schema<Entry[]> =>
  (value) => {
    if (!Array.isArray(value)) return undefined;
    const additionalInfo = { skipped: 0, mended: 0 };
    const entries = value.flatMap((received: unknown) => {
      const entry = readEntry(received);
      if (entry === undefined) additionalInfo.skipped += 1;
      else if (entry !== received) additionalInfo.mended += 1;
      return entry === undefined ? [] : [entry];
    });
    if (additionalInfo.skipped + additionalInfo.mended === 0) return value;
    logError({ functionName, additionalInfo });
    return entries;
  };
