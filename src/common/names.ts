import { isTruthy } from "./truthiness";

const FIRST_LETTER_OF_NAME_PART = /(^|-+)([^-])/gu;

export function toNameCase(text: unknown): string {
  if (typeof text !== "string") {
    return "";
  }
  return text
    .replace(/-\s+/g, "-")
    .split(/\s+/)
    .filter(isTruthy)
    .map((word) =>
      word
        .toLowerCase()
        .replace(
          FIRST_LETTER_OF_NAME_PART,
          (_, before: string, letter: string) => before + letter.toUpperCase(),
        ),
    )
    .join(" ");
}

export function arrayToNameCase(parts: readonly (string | null | undefined)[]): string {
  return parts.filter(isTruthy).map(toNameCase).join(" ");
}

export function capitalizeFirstLetter(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}
