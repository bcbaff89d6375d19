/*
 * Signs in with given credentials and stores the tokens before handing them on. It doesn't go
 * through shareTokenRun itself; its callers do that.
 */
import { recordFailure } from "@/services/platform/logging";

import type { GuestCredentials } from "./credentials";
import type { PoolTokens } from "./identity-pool/connectIdentityPool";
import { getIdentityPool } from "./identity-pool/getIdentityPool";
import { storeTokens } from "./tokens";

export const signInOAuth = (credentials: GuestCredentials): Promise<PoolTokens> =>
  recordFailure("signInOAuth", async () => {
    const tokens = await (await getIdentityPool()).signIn(credentials);
    await storeTokens(tokens);
    return tokens;
  });
