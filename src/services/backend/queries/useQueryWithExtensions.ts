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

  async function manuallyRefetch() {
    startRetry();
    const { isError } = await query.refetch();
    if (isError) {
      getBackendConnections().showRetryFailedNotice();
    }
    endRetry();
  }

  return { ...query, ...failure, manuallyRefetch };
}
