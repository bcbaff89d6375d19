import type { PoolTokens } from "./identity-pool/connectIdentityPool";

let currentRun: Promise<PoolTokens> | undefined;

/**
 * Sign-up, sign-in and refresh all end with new tokens. Only one of them runs at a time, and
 * whoever needs tokens meanwhile waits for it.
 */
export function shareTokenRun(start: () => Promise<PoolTokens>): Promise<PoolTokens> {
  currentRun ??= start().finally(() => {
    currentRun = undefined;
  });
  return currentRun;
}
