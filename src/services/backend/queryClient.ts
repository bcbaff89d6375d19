import { createAsyncStoragePersister } from "@tanstack/query-async-storage-persister";
import { type Query, QueryClient, type QueryKey } from "@tanstack/react-query";

import { persistentStorage } from "@/services/platform/storage";

import { QueryKeys } from "./QueryKeys";

export const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });

export const queryCachePersister = createAsyncStoragePersister({ storage: persistentStorage });

/** Options of the query cache's provider. */
export const queryPersistOptions = {
  persister: queryCachePersister,
  // A query that leaves the cache leaves the device as well, though no screen has asked for it yet.
  hydrateOptions: { defaultOptions: { queries: { gcTime: Number.POSITIVE_INFINITY } } },
  dehydrateOptions: { shouldDehydrateQuery: isKeptOnDevice, shouldDehydrateMutation: () => false },
};

/** For another content service: the stored ones would be shown for as long as they count as fresh. */
export async function forgetTopDestinations(): Promise<void> {
  queryClient.removeQueries({ predicate: ({ queryKey }) => isTopDestinationsKey(queryKey) });
  await queryCachePersister.removeClient();
}

/** An answer stays on the device though a later request for it has failed. */
function isKeptOnDevice({ queryKey, state }: Query): boolean {
  return state.data !== undefined && isTopDestinationsKey(queryKey);
}

function isTopDestinationsKey([service]: QueryKey): boolean {
  const { api, path } = (service ?? {}) as { api?: unknown; path?: unknown };
  return api === QueryKeys.Optimizely && String(path).includes("topdestinations");
}
