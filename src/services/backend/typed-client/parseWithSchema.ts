import type { z } from "zod";

import { TypedClientError } from "./TypedClientError";

const REPORTED_FIELDS = 5;

/** `what` opens the message and the place of every wrong field. */
export function parseWithSchema(schema: z.ZodType, value: unknown, what: string): unknown {
  const result = schema.safeParse(value);
  if (result.success) {
    return result.data;
  }
  const wrongFields = result.error.issues
    .slice(0, REPORTED_FIELDS)
    .map(({ path, code }) => `${path.map(String).join(".") || "whole value"} (${code})`);
  throw new TypedClientError(`Wrong ${what}`, wrongFields);
}
