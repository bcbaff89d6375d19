import type { Context } from "hono";
import { HTTPException } from "hono/http-exception";
import { z } from "zod";

/** The request's JSON body; one that doesn't fit is answered with status 400 and the reasons. */
export const readBody = async <Schema extends z.ZodType>(
  c: Context,
  schema: Schema,
): Promise<z.output<Schema>> => {
  const body: unknown = await c.req.json().catch(() => undefined);
  const result = schema.safeParse(body);
  if (!result.success) throw new HTTPException(400, { message: z.prettifyError(result.error) });
  return result.data;
};
