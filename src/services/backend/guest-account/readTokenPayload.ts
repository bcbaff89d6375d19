import { decode } from "base-64";
import { z } from "zod";

const payloadSchema = z.object({
  /** Seconds since 1970. */
  exp: z.number().optional(),
});

/** What a signed token says, unverified; undefined when it can't be decoded. */
export function readTokenPayload(token: string): z.infer<typeof payloadSchema> | undefined {
  try {
    const [, payload = ""] = token.split(".");
    return payloadSchema.parse(JSON.parse(decode(payload.replace(/-/g, "+").replace(/_/g, "/"))));
  } catch {
    return undefined;
  }
}
