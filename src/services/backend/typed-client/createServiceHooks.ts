/*
 * Derives a React hook from each endpoint of a service client: a query for the reading methods, a
 * mutation for the others. Query hooks and `getKeyByPath` build their cache keys with the same
 * function, so code outside React can reach the answer that a hook has cached.
 */
import {
  type QueryKey,
  type UseMutationOptions,
  type UseMutationResult,
  useMutation,
} from "@tanstack/react-query";

import { removeEmptyObjects } from "@/common/objects";
import type { ServiceClient } from "./createServiceClient";
import type { Endpoint, Endpoints } from "./defineEndpoints";
import { getHookName, type HookName } from "./getHookName";
import {
  type AnyRequestConfig,
  type ConfigArguments,
  isReadingMethod,
  type MutationAlias,
  type QueryAlias,
  type RequestBody,
  type ResponseBody,
} from "./requestTypes";
import {
  type ServiceQueryOptions,
  type ServiceQueryResult,
  useServiceQuery,
} from "./useServiceQuery";

type QueryHook<E extends Endpoint> = <Data = ResponseBody<E>>(
  ...args: ConfigArguments<E, [options?: ServiceQueryOptions<ResponseBody<E>, Data>]>
) => ServiceQueryResult<Data>;

export type ServiceMutationOptions<Answer, Body> = Omit<
  UseMutationOptions<Answer, Error, Body>,
  "mutationFn"
>;

type MutationHook<E extends Endpoint> = (
  ...args: ConfigArguments<E, [options?: ServiceMutationOptions<ResponseBody<E>, RequestBody<E>>]>
) => UseMutationResult<ResponseBody<E>, Error, RequestBody<E>>;

export type ServiceHooks<E extends Endpoints> = {
  /**
   * The alias `getBasket` becomes the member `useGetBasket`, at run time through `getHookName`.
   */
  [Alias in QueryAlias<E> as HookName<Alias>]: QueryHook<E[Alias]>;
} & {
  [Alias in MutationAlias<E> as HookName<Alias>]: MutationHook<E[Alias]>;
} & {
  readonly endpoints: E;
  getKeyByPath: (method: Endpoint["method"], path: string, config?: AnyRequestConfig) => QueryKey;
};

/**
 * Aliases are only strings inside the loop below, so the exact signature of each call is given up
 * there and restored by the type of the result.
 */
type AnyCall = (...args: unknown[]) => Promise<unknown>;

/** `cacheName` opens every cache key of the service. */
export function createServiceHooks<const E extends Endpoints>(
  cacheName: string,
  api: ServiceClient<E>,
): ServiceHooks<E> {
  const endpoints: Endpoints = api.endpoints;

  /** Headers, bodies and empty parameters are no part of the key. */
  function getKey(path: string, { params, queries }: AnyRequestConfig = {}): QueryKey {
    // The path keeps its placeholders: baskets "a" and "b" share the first element with
    // "/baskets/:basketId" and differ in the second. The first element alone therefore matches all
    // cached answers of that path.
    return [{ api: cacheName, path }, removeEmptyObjects({ params, queries })];
  }

  function getKeyByPath(method: Endpoint["method"], path: string, config?: AnyRequestConfig) {
    // The path has to be written as it was declared. With "/baskets/:basketId" in the list,
    // "/baskets/a" throws instead of giving a key that no hook uses.
    const isKnown = Object.values(endpoints).some(
      (endpoint) => endpoint.method === method && endpoint.path === path,
    );
    if (!isKnown) {
      throw new Error(`${cacheName} has no endpoint ${method} ${path}`);
    }
    return getKey(path, config);
  }

  // Runs once per service. Whether a hook is a query or a mutation is settled by its endpoint
  // here, so it calls the same React hook on each render.
  const hooks = Object.entries(endpoints).map(([alias, { method, path }]) => {
    const call = api[alias] as unknown as AnyCall;
    return [
      getHookName(alias),
      isReadingMethod(method)
        ? (config?: AnyRequestConfig, options?: ServiceQueryOptions<unknown, unknown>) =>
            // The cache refuses undefined, the result of an answer without a body.
            useServiceQuery(getKey(path, config), async () => (await call(config)) ?? null, options)
        : (config?: AnyRequestConfig, options?: ServiceMutationOptions<unknown, unknown>) =>
            useMutation({ ...options, mutationFn: (body: unknown) => call(body, config) }),
    ];
  });
  return { ...Object.fromEntries(hooks), endpoints, getKeyByPath };
}
