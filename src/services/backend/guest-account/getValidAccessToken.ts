import { z } from "zod";

import { decodeToken } from "@/common/decodeToken";
import { convertTimeObjectToMilliseconds } from "@/common/durations";

import { refreshOAuth } from "./refreshOAuth";
import { signInOrSignUp } from "./signInOrSignUp";
import { readAccessToken } from "./tokens";

const EXPIRY_MARGIN = convertTimeObjectToMilliseconds({ minutes: 1 });

const payloadSchema = z.object({
  /** Seconds since 1970. */
  exp: z.number().optional(),
});

/** What the app uses of an access token; undefined when it can't be decoded. */
export const readTokenPayload = (token: string): z.infer<typeof payloadSchema> | undefined =>
  payloadSchema.safeParse(decodeToken(token)).data;

/**
 * An access token that is valid for at least one more minute. Without one it waits for the sign-in
 * that runs or starts it, and rejects only when that fails.
 */
export async function getValidAccessToken(forcesRefresh = false): Promise<string> {
  const storedToken = await readAccessToken();
  const payload = storedToken ? readTokenPayload(storedToken) : undefined;
  if (!storedToken || !payload) {
    return (await signInOrSignUp()).accessToken;
  }
  const { exp: expiry } = payload;
  const isExpiring = expiry !== undefined && Date.now() + EXPIRY_MARGIN > expiry * 1000;
  return isExpiring || forcesRefresh ? (await refreshOAuth()).accessToken : storedToken;
}
