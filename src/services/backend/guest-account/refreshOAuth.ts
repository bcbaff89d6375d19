import { logError } from "@/services/platform/logging";

import { readCredentials } from "./credentials";
import type { PoolTokens } from "./identity-pool/connectIdentityPool";
import { getIdentityPool } from "./identity-pool/getIdentityPool";
import { IdentityPoolError } from "./identity-pool/IdentityPoolError";
import { shareTokenRun } from "./shareTokenRun";
import { signInWithStoredAccount } from "./signInWithStoredAccount";
import { readRefreshToken, storeTokens } from "./tokens";

/**
 * Renews the tokens; when the pool refuses that, with a new sign-in. A silent pool isn't asked a second
 * time: whoever needs a token would wait twice as long for nothing.
 */
export const refreshOAuth = (): Promise<PoolTokens> =>
  shareTokenRun(async () => {
    const credentials = await readCredentials();
    if (!credentials) {
      throw new Error("No OAuth cognito credentials found");
    }
    try {
      const refreshToken = (await readRefreshToken()) ?? "";
      const tokens = await (await getIdentityPool()).refresh(refreshToken);
      await storeTokens(tokens);
      return tokens;
    } catch (error) {
      const isRefused = error instanceof IdentityPoolError;
      const additionalInfo = isRefused ? "trying signInOAuth next" : undefined;
      logError({ functionName: "refreshOAuth", error, additionalInfo });
      if (!isRefused) throw error;
      return signInWithStoredAccount(credentials);
    }
  });
