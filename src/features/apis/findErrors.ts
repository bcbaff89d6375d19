import type { z } from "zod";

/** For each wrong field the message of the last rule that it breaks. Fields in lists have paths such as "0.email". */
export const findErrors = (schema: z.ZodType, values: unknown): Record<string, string> =>
  Object.fromEntries(
    (schema.safeParse(values).error?.issues ?? []).map(({ path, message }) => [
      path.join("."),
      message,
    ]),
  );
