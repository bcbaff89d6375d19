/*
 * Takes the query cache through a save, an emptied memory and a restore, then looks at which
 * entries came back.
 */
import {
  persistQueryClientRestore,
  persistQueryClientSave,
} from "@tanstack/react-query-persist-client";
import { waitFor } from "@testing-library/react-native";

import { persistentStorage } from "@/services/platform/storage";

import { QueryKeys } from "./QueryKeys";
import { queryClient, queryPersistOptions } from "./queryClient";

/**
 * The other two keys each meet one half of the condition: bundles has the right service, airports
 * the right word in its path.
 */
const topDestinations = [{ api: QueryKeys.Optimizely, path: "/api/topdestinations" }, {}];
const bundles = [{ api: QueryKeys.Optimizely, path: "/api/localization/bundles" }, {}];
const airports = [{ api: QueryKeys.Api.Masterdata, path: "/topdestinations" }, {}];

test("only the top destinations survive a restart, though their last request failed and no screen asks for them", async () => {
  for (const key of [topDestinations, bundles, airports]) {
    queryClient.setQueryData(key, ["kept"]);
  }
  // The failed fetch leaves the query in the error state with its earlier data still there.
  const failure = { queryKey: topDestinations, queryFn: () => Promise.reject(new Error("down")) };
  await expect(queryClient.fetchQuery(failure)).rejects.toThrow("down");

  await persistQueryClientSave({ queryClient, ...queryPersistOptions });
  // The persister throttles its writes, so the storage itself is watched.
  await waitFor(async () =>
    expect(await persistentStorage.getItem("REACT_QUERY_OFFLINE_CACHE")).toBeTruthy(),
  );
  queryClient.clear();
  // Faked before the restore, so that timers for dropping unused queries would fall under the hour
  // below, well past the library's default of five minutes.
  jest.useFakeTimers();
  await persistQueryClientRestore({ queryClient, ...queryPersistOptions });
  await jest.advanceTimersByTimeAsync(3_600_000);
  jest.useRealTimers();

  const keys = queryClient
    .getQueryCache()
    .getAll()
    .map(({ queryKey }) => queryKey);
  expect(keys).toEqual([topDestinations]);
  expect(queryClient.getQueryData(topDestinations)).toEqual(["kept"]);
  queryClient.clear();
});
