import { hashKey, keepPreviousData, type Query } from "@tanstack/react-query";

import { convertTimeObjectToMilliseconds } from "@/common/durations";

import { queryClient } from "../queryClient";
import type { ClientPlugin } from "./ClientPlugin";
import type { ServiceHooks } from "./createServiceHooks";
import type { Endpoints } from "./defineEndpoints";

const freshTimes = new Map<string, number>();

/** The cache applies a key's defaults to every narrower key, too; freshness belongs to one answer. */
const getFreshTime = ({ queryHash }: Pick<Query, "queryHash">) => freshTimes.get(queryHash) ?? 0;

/** Lets an answer count as fresh for as long as the service says in "Cache-Control". */
export function createMaxAgeStaleTimePlugin<E extends Endpoints>({
  hooks,
}: {
  hooks: Pick<ServiceHooks<E>, "getKeyByPath">;
}): ClientPlugin {
  return {
    name: "MaxAgeStaleTimePlugin",
    onResponse: ({ headers }, { endpoint, config }) => {
      const seconds = readMaxAge(headers["cache-control"]);
      if (!seconds) {
        return;
      }
      const key = hooks.getKeyByPath(endpoint.method, endpoint.path, config);
      freshTimes.set(hashKey(key), convertTimeObjectToMilliseconds({ seconds }));
      queryClient.setQueryDefaults(key, {
        staleTime: getFreshTime,
        retry: false,
        placeholderData: keepPreviousData,
      });
    },
  };
}

/** "s-maxage" is for shared caches and doesn't count. */
function readMaxAge(cacheControl: unknown): number {
  return Number(/max-age=(\d+)/i.exec(String(cacheControl ?? ""))?.[1] ?? 0);
}
