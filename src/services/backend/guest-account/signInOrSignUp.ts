import { createAndSaveNewOAuthUser } from "./createAndSaveNewOAuthUser";
import { readCredentials } from "./credentials";
import type { PoolTokens } from "./identity-pool/connectIdentityPool";
import { shareTokenRun } from "./shareTokenRun";
import { signInWithStoredAccount } from "./signInWithStoredAccount";

/** Starts what is missing for new tokens: an account, or a sign-in with the stored one. */
export const signInOrSignUp = (): Promise<PoolTokens> =>
  shareTokenRun(async () => {
    const credentials = await readCredentials();
    return credentials ? signInWithStoredAccount(credentials) : createAndSaveNewOAuthUser();
  });
