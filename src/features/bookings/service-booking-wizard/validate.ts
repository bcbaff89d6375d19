import type { z } from "zod";
import { formValuesToSchema } from "@/common/forms";
import { isKeyOfObject } from "@/common/objects";
import { logDebugInfo } from "@/services/platform/logging";

/** The key of the message for everything that is missing. */
export const PLEASE_ENTER = "msg_please_enter";

type Validation<Form, Values> =
  { valid: true; validatedValues: Form; values: Values } | { valid: false; validatedValues: Form };

/** Checks the plain values of a form; the validated ones carry the errors. */
export const validate = <Form extends object, Values>(
  schema: z.ZodType<Values>,
  form: Form,
): Validation<Form, Values> => {
  const result = schema.safeParse(formValuesToSchema(form));
  if (result.success) return { valid: true, validatedValues: form, values: result.data };

  const validatedValues = { ...form };
  for (const issue of result.error.issues) {
    void logDebugInfo("Error at key: ", issue);
    const [name] = issue.path;
    if (typeof name === "string" && isKeyOfObject(form, name)) {
      Object.assign(validatedValues, { [name]: { ...form[name], error: issue.message } });
    }
  }
  return { valid: false, validatedValues };
};
