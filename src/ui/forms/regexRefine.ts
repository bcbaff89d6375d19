/*
 * Turns a named pattern into a schema check that carries the pattern's message key.
 */
import { patterns } from "./patterns";
import { translatedCheck } from "./translatedCheck";

export const regexRefine = (name: keyof typeof patterns) => {
  const { key, pattern } = patterns[name];
  return translatedCheck(key, (text) => pattern.test(text));
};
