import { z } from "zod";

/** A check whose message `customErrorMap` finds under the key. */
export const translatedCheck = (translationKey: string, isValid: (text: string) => boolean) =>
  z.refine<string>(isValid, { params: { translationKey } });
