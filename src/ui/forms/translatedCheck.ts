import { z } from "zod";
import { patterns } from "./patterns";

/** A check whose message `customErrorMap` finds under the key. */
export const translatedCheck = (translationKey: string, isValid: (text: string) => boolean) =>
  z.refine<string>(isValid, { params: { translationKey } });

export const regexRefine = (name: keyof typeof patterns) => {
  const { key, pattern } = patterns[name];
  return translatedCheck(key, (text) => pattern.test(text));
};
