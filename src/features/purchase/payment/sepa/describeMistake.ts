import type { z } from "zod";
import { i18n } from "@/i18n/i18n";

/** The service's own rules bring no messages for passengers. */
export const describeMistake: z.core.$ZodErrorMap = ({ code, input }) => {
  if (input === undefined || input === "") return i18n.t("general:msg_please_enter");
  return code === "invalid_format" ? i18n.t("validation:regex.outerBlanks") : undefined;
};
