/*
 * Hands out one shared connection to the identity pool, built from the configuration at the first
 * call.
 */
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";

import { getBackendConnections } from "../../connections";
import { connectIdentityPool, type IdentityPool } from "./connectIdentityPool";

let identityPool: IdentityPool | undefined;

/** Its ids are read for the first use; ids that change later wait for a restart. */
export async function getIdentityPool(): Promise<IdentityPool> {
  // Must come first: the ids are read right after it.
  await getBackendConnections().waitForConfiguration();
  // If an id is missing, readId throws before the assignment, so the next call tries again.
  identityPool ??= connectIdentityPool({
    poolId: readId(ConfigValues.OAUTH_USERPOOL_ID),
    clientId: readId(ConfigValues.OAUTH_CLIENT_ID),
  });
  return identityPool;
}

function readId(key: typeof ConfigValues.OAUTH_USERPOOL_ID | typeof ConfigValues.OAUTH_CLIENT_ID) {
  const id = getConfigValue(key);
  if (!id) {
    throw new Error(`The configuration lacks ${key}`);
  }
  return id;
}
