import { logError } from "@/services/platform/logging";

import { readCredentials } from "./credentials";
import type { PoolTokens } from "./identity-pool/connectIdentityPool";
import { getIdentityPool } from "./identity-pool/getIdentityPool";
import { shareTokenRun } from "./shareTokenRun";
import { signInWithStoredAccount } from "./signInWithStoredAccount";
import { readRefreshToken, storeTokens } from "./tokens";

/** Renews the tokens; when the pool refuses that, with a new sign-in. */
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
      const additionalInfo = "trying signInOAuth next";
      logError({ functionName: "refreshOAuth", error, additionalInfo });
      return signInWithStoredAccount(credentials);
    }
  });
