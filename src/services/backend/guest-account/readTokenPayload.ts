import { z } from "zod";

import { decodeToken } from "@/common/decodeToken";

const payloadSchema = z.object({
  /** Seconds since 1970. */
  exp: z.number().optional(),
});

/** What the app uses of an access token; undefined when it can't be decoded. */
export const readTokenPayload = (token: string): z.infer<typeof payloadSchema> | undefined =>
  payloadSchema.safeParse(decodeToken(token)).data;
