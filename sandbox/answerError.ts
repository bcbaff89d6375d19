import type { Context } from "hono";
import { HTTPException } from "hono/http-exception";

/** Thrown where the sandbox cuts a connection instead of answering. */
export class ConnectionCut extends Error {
  constructor() {
    super("The connection was cut.");
  }
}

export const answerError = (error: Error, c: Context) => {
  if (error instanceof ConnectionCut) throw error;
  if (error instanceof HTTPException) return c.json({ message: error.message }, error.status);
  console.error(error);
  return c.json({ message: error.message }, 500);
};
