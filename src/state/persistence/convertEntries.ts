import { logError } from "@/services/platform/logging";

/** Converts a stored list entry by entry: those that can't be converted are skipped and recorded. */
export function convertEntries<Entry, Result>(
  list: string,
  entries: unknown,
  convert: (entry: Entry) => Result,
): Result[] {
  if (!Array.isArray(entries)) return [];
  return entries.flatMap((entry) => {
    try {
      return [convert(entry)];
    } catch (error) {
      logError({ functionName: "restore>convertEntries", error, additionalInfo: { list } });
      return [];
    }
  });
}
