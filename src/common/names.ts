/*
 * Brings names into a uniform spelling, one by one or joined from several parts.
 */
import { isTruthy } from "./truthiness";

/** With the next one after a single letter and an apostrophe, as in "O'Connell". */
const FIRST_LETTERS_OF_NAME_PART = /(^|-+)(\p{L}['\u2019]\p{L}|[^-])/gu;

export function toNameCase(text: unknown): string {
  if (typeof text !== "string") {
    return "";
  }
  // Spaces after a hyphen go first, so that "anna- maria" stays one word. Lower case comes before
  // the capitals, which are then set at the start and after hyphens.
  return text
    .replace(/-\s+/g, "-")
    .split(/\s+/)
    .filter(isTruthy)
    .map((word) =>
      word
        .toLowerCase()
        .replace(
          FIRST_LETTERS_OF_NAME_PART,
          (_, before: string, letters: string) => before + letters.toUpperCase(),
        ),
    )
    .join(" ");
}

export function arrayToNameCase(parts: readonly (string | null | undefined)[]): string {
  return parts.filter(isTruthy).map(toNameCase).join(" ");
}

/**
 * The rest stays as it is: "oneWay" becomes "OneWay", and an empty text stays empty.
 */
export function capitalizeFirstLetter(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}
