import { convertTimeObjectToMilliseconds } from "@/common/durations";

import { readTokenPayload } from "./readTokenPayload";
import { refreshOAuth } from "./refreshOAuth";
import { signInOrSignUp } from "./signInOrSignUp";
import { readAccessToken } from "./tokens";

const EXPIRY_MARGIN = convertTimeObjectToMilliseconds({ minutes: 1 });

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
