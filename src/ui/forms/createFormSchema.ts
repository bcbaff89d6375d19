import { z } from "zod";
import { getObjectEntries } from "@/common/objects";
import "./customErrorMap";

type FieldSchemas<Rules extends Record<string, z.ZodType>> = {
  [Name in keyof Rules]: z.ZodObject<{ value: Rules[Name]; error: z.ZodOptional<z.ZodString> }>;
};

/** The schema of a form state: every field is a pair of its value, which the rule checks, and its error. */
export const createFormSchema = <Rules extends Record<string, z.ZodType>>(rules: Rules) => {
  const fields = getObjectEntries(rules).map(([name, rule]) => [
    name,
    z.object({
      value: rule instanceof z.ZodString ? rule.trim() : rule,
      error: z.string().optional(),
    }),
  ]);
  return z.object(Object.fromEntries(fields) as FieldSchemas<Rules>);
};
