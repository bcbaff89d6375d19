/*
 * Keeps the parts and joins them on request, by default with underscores.
 */
import { addSymbolsBetween } from "@/common/texts";

export const createConcatenator = (...parts: (string | undefined)[]) => ({
  parts,
  join: (separator = "_") => addSymbolsBetween(parts, separator),
});
