import { getBuildVariable } from "@/common/buildVariables";

/** A build may name an address of its own; every other reaches the pool in the region that its id begins with. */
export function getPoolAddress(poolId: string): string {
  const [region] = poolId.split("_");
  return getBuildVariable("IDENTITY_POOL_URL") || `https://cognito-idp.${region}.amazonaws.com/`;
}
