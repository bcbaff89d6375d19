/*
 * Turns zod's issues into texts from the "validation" translations and registers itself when
 * imported. The text is looked up when a check fails, so it follows the language of that moment.
 */
import { z } from "zod";
import { i18n } from "@/i18n/i18n";

const translate = (key: string, values?: object) => ({
  message: i18n.t(`validation:${key}`, { ...values }),
});

/** The messages of all schema checks that bring none of their own. */
export const customErrorMap: z.core.$ZodErrorMap = (issue) => {
  if (issue.code === "too_big" && issue.origin === "string") {
    return translate("length.max", { value: issue.maximum });
  }
  if (issue.code === "too_small" && issue.origin === "string" && issue.minimum) {
    return translate("length.min", { value: issue.minimum });
  }
  if (issue.code === "custom" && typeof issue.params?.translationKey === "string") {
    return translate(issue.params.translationKey);
  }
  // Without a message from here zod goes on to its own.
  return undefined;
};

z.config({ customError: customErrorMap });
