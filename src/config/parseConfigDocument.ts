/*
 * Turns the JSON text of a configuration into a flat record of texts, for instance {"a":"1","b":2}
 * into {"a":"1"}, with b logged.
 */
import { logError } from "@/services/platform/logging";

export type ConfigDocument = Readonly<Record<string, string>>;

/** Entries whose value isn't a text are skipped and recorded; anything but a JSON object throws. */
export const parseConfigDocument = (text: string): ConfigDocument => {
  const document: unknown = JSON.parse(text);
  // typeof gives "object" for null and arrays as well, so both are ruled out separately; malformed
  // JSON has already thrown in JSON.parse.
  if (typeof document !== "object" || document === null || Array.isArray(document)) {
    throw new Error("The remote configuration is not a JSON object");
  }

  const entries = Object.entries(document);
  const brokenKeys = entries.filter(([, value]) => typeof value !== "string").map(([key]) => key);
  if (brokenKeys.length > 0) {
    logError({
      functionName: "parseConfigDocument",
      error: "values that are not texts were skipped",
      additionalInfo: { keys: brokenKeys },
    });
  }
  return Object.fromEntries(entries.filter(([key]) => !brokenKeys.includes(key)));
};
