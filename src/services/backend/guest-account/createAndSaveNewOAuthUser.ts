import { recordFailure } from "@/services/platform/logging";
import { createRandomUuid } from "@/services/platform/randomness";

import { storeCredentials } from "./credentials";
import type { PoolTokens } from "./identity-pool/connectIdentityPool";
import { getIdentityPool } from "./identity-pool/getIdentityPool";
import { signInOAuth } from "./signInOAuth";

/** Credentials are kept before the first sign-in: when that fails, a later one uses the same account. */
export const createAndSaveNewOAuthUser = (): Promise<PoolTokens> =>
  recordFailure("signUpOAuth", async () => {
    const credentials = {
      userName: `KIVO-Guest-${createRandomUuid()}`,
      password: createRandomUuid(),
    };
    await (await getIdentityPool()).signUp(credentials);
    await storeCredentials(credentials);
    return signInOAuth(credentials);
  });
