import type { Context } from "hono";
import type { ContentfulStatusCode } from "hono/utils/http-status";

/** The form in which the booking service answers everything. */
export const answerEnvelope = (c: Context, data: unknown) =>
  c.json({ code: "200", message: "OK", data });

export const refuse = (c: Context, status: ContentfulStatusCode, code: string, message: string) =>
  c.json({ code, message, data: [] }, status);
