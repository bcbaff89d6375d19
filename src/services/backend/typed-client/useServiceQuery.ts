/*
 * Runs a query under a given key and returns its state with the key and a way to invalidate it.
 */
import {
  type QueryKey,
  type UseQueryOptions,
  type UseQueryResult,
  useQuery,
  useQueryClient,
} from "@tanstack/react-query";

export type ServiceQueryOptions<Answer, Data> = Omit<
  UseQueryOptions<Answer, Error, Data>,
  "queryKey" | "queryFn"
>;

export type ServiceQueryResult<Data> = UseQueryResult<Data, Error> & {
  key: QueryKey;
  /** Marks the query's answer as stale. */
  invalidate: () => Promise<void>;
};

export function useServiceQuery<Answer, Data = Answer>(
  key: QueryKey,
  send: () => Promise<Answer>,
  options?: ServiceQueryOptions<Answer, Data>,
): ServiceQueryResult<Data> {
  const queryClient = useQueryClient();
  // Key and function come after the options, so these can't replace them.
  const query = useQuery({ ...options, queryKey: key, queryFn: send });
  return {
    ...query,
    key,
    // Without `exact`, longer keys that begin with this one would go stale too.
    invalidate: () => queryClient.invalidateQueries({ queryKey: key, exact: true }),
  };
}
