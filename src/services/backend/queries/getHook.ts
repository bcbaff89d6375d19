/*
 * Finds an endpoint's hook by its alias, so "getBaskets" leads to `useGetBaskets`.
 */
import type { ServiceHooks } from "../typed-client/createServiceHooks";
import type { Endpoints } from "../typed-client/defineEndpoints";
import { getHookName } from "../typed-client/getHookName";

export function getHook<E extends Endpoints>(
  hooks: ServiceHooks<E> | undefined,
  alias: string,
): unknown {
  const name = getHookName(alias);
  // A missing `hooks` object gives undefined here and ends in the same error as an unknown alias.
  const hook = (hooks as Record<string, unknown> | undefined)?.[name];
  if (typeof hook !== "function") {
    throw new Error(`Hook ${name} is not a function`);
  }
  return hook;
}
