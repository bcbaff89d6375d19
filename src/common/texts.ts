import { isTruthyOrZero } from "./truthiness";

type TextPart = string | number | false | null | undefined;

const TRANSLITERATIONS: Record<string, string> = {
  ä: "ae",
  Ä: "Ae",
  ö: "oe",
  Ö: "Oe",
  ü: "ue",
  Ü: "Ue",
  ß: "ss",
  ẞ: "Ss",
};

export function addSymbolsBetween(parts: readonly TextPart[], separator: string): string {
  return parts.filter(isTruthyOrZero).join(separator);
}

export function addSpacesBetween(parts: readonly TextPart[]): string {
  return addSymbolsBetween(parts, " ");
}

/** Lets no line end at the blanks of an amount or a telephone number. */
export const keepInOnePiece = (text: string | undefined) => text?.replace(/ /g, "\u00a0") ?? "";

/**
 * Cleans what was typed or pasted into a form field: special blanks, tabs and line breaks become
 * ordinary blanks, invisible characters go.
 */
export function sanitizeString(text: string): string {
  return text.replace(/\r\n|\s/g, " ").replace(/[\p{Cc}\p{Cf}]/gu, "");
}

/** Writes a name the way travel documents spell it for machines. */
export function convertUmlautsAndTrim(text: string | undefined): string {
  return (text ?? "")
    .replace(/[äÄöÖüÜßẞ]/g, (letter) => TRANSLITERATIONS[letter] ?? letter)
    .replace(/-/g, "")
    .trim();
}

export function removeExtraSpaces(text: string | undefined): string {
  return (text ?? "").replace(/\s+/g, " ");
}

export function trimSpacesAroundHyphen(text: string | undefined): string {
  return (text ?? "").replace(/\s*-\s*/g, "-");
}
