import { createAndSaveNewOAuthUser } from "./createAndSaveNewOAuthUser";
import type { GuestCredentials } from "./credentials";
import type { PoolTokens } from "./identity-pool/connectIdentityPool";
import { IdentityPoolError } from "./identity-pool/IdentityPoolError";
import { signInOAuth } from "./signInOAuth";

let areNewAccountsRefused = false;

/**
 * An account that the pool doesn't know any more is replaced: otherwise this installation could
 * never buy anything again. When the pool refuses the new account as well, no further ones are made.
 */
export async function signInWithStoredAccount(credentials: GuestCredentials): Promise<PoolTokens> {
  try {
    return await signInOAuth(credentials);
  } catch (error) {
    if (!isUnknownAccount(error) || areNewAccountsRefused) {
      throw error;
    }
  }
  try {
    return await createAndSaveNewOAuthUser();
  } catch (error) {
    areNewAccountsRefused = isUnknownAccount(error);
    throw error;
  }
}

const isUnknownAccount = (error: unknown) =>
  error instanceof IdentityPoolError && error.isUnknownAccount;
