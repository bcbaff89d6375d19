import { getBackendConnections } from "../connections";
import type { ServiceHooks } from "../typed-client/createServiceHooks";
import type { Endpoints } from "../typed-client/defineEndpoints";
import type { ConfigArguments, QueryAlias, ResponseBody } from "../typed-client/requestTypes";
import type { ServiceQueryOptions, ServiceQueryResult } from "../typed-client/useServiceQuery";
import { getHook } from "./getHook";
import { useErrorDuringRetry } from "./useErrorDuringRetry";
import { useFailure } from "./useFailure";

/** A service's query with a retry by hand and the class of its failure. */
export function useQueryWithExtensions<
  const E extends Endpoints,
  Alias extends QueryAlias<E>,
  Data = ResponseBody<E[Alias]>,
>(
  hooks: ServiceHooks<E>,
  alias: Alias,
  ...args: ConfigArguments<E[Alias], [options?: ServiceQueryOptions<ResponseBody<E[Alias]>, Data>]>
) {
  const useServiceQuery = getHook(hooks, alias) as (...args: unknown[]) => ServiceQueryResult<Data>;
  const query = useServiceQuery(...args);
  const { startRetry, endRetry, ...shown } = useErrorDuringRetry(query.error);
  const failure = useFailure({ ...shown, isPending: query.isPending, isPaused: query.isPaused });

  /** Gives whether it has failed again, without a word to the passenger. */
  async function retry(): Promise<boolean> {
    startRetry();
    const { isError } = await query.refetch();
    endRetry();
    return isError;
  }

  return { ...query, ...failure, retry, manuallyRefetch: () => retryTogether([{ retry }]) };
}

/** One retry by hand for all that a screen lacks: of another failure it tells once. */
export async function retryTogether(
  queries: readonly { retry: () => Promise<boolean> }[],
): Promise<void> {
  const failures = await Promise.all(queries.map(({ retry }) => retry()));
  if (failures.includes(true)) getBackendConnections().showRetryFailedNotice();
}
