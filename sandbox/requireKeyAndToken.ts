import type { Context, MiddlewareHandler } from "hono";
import { HTTPException } from "hono/http-exception";

const readToken = (c: Context) => /^Bearer (\S+)/.exec(c.req.header("Authorization") ?? "")?.[1];

/** What the typed services ask of everybody who calls them. */
export const requireKeyAndToken: MiddlewareHandler = async (c, next) => {
  if (!c.req.header("X-API-KEY")) throw new HTTPException(403, { message: "The key is missing." });
  if (!readToken(c)) throw new HTTPException(401, { message: "The token is missing." });
  await next();
};

/** Tests may use any text for a token; it then stands for a guest of its own. */
export const nameGuest = (token: string): string => {
  try {
    const [, payload = ""] = token.split(".");
    return JSON.parse(Buffer.from(payload, "base64url").toString()).username ?? token;
  } catch {
    return token;
  }
};

/** Whose token a request carries. Tokens change with every refresh, the guest's name stays. */
export const getGuest = (c: Context): string => nameGuest(readToken(c) ?? "");
