import { clean, cleanText, isHttpError } from "../records";

/** A cleaned text for any value, also for one that JSON can't hold. */
export const unknownToString = (value: unknown): string => {
  if (isHttpError(value)) {
    return JSON.stringify({ message: cleanText(value.message), ...(clean(value) as object) });
  }
  if (value instanceof Error) return cleanText(value.message);
  const isOwnText = value instanceof String || value instanceof Date;
  if (typeof value === "object" && !isOwnText) return JSON.stringify(clean(value));
  return cleanText(String(value));
};
