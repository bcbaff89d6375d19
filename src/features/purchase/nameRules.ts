import type { z } from "zod";
import { address } from "@/services/backend/cart/address";
import { translatedCheck } from "@/ui/forms/translatedCheck";
import "@/ui/forms/customErrorMap";

/** The names that a purchase takes, of whoever flies and of whoever pays. */
export const nameRules = {
  givenNames: address.shape.firstName.check(
    translatedCheck("regex.givenNames", (names) => !names.includes("  ")),
  ),
  lastName: address.shape.lastName,
};

/** What is wrong with a name that is being typed, in the passenger's words. */
export const findNameMistake = (rule: z.ZodString, typed: string): string | undefined => {
  const name = typed.trim();
  return name === "" ? undefined : rule.safeParse(name).error?.issues[0]?.message;
};
