/*
 * Tests the query and mutation hooks with a real client, a small store and a sandbox that plays
 * the service. The main subjects are how a failure is classed as timeout, offline or other, and
 * what a retry by hand shows while it runs and after it ends. The query client, the store and the
 * notice mock are shared by all tests, so each test starts online with no recorded calls or
 * requests, and the cache is emptied after it.
 */
import { configureStore } from "@reduxjs/toolkit";
import { onlineManager, QueryClientProvider } from "@tanstack/react-query";
import { act, cleanup, renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { z } from "zod";

import { connectBackend } from "../connections";
import { queryClient } from "../queryClient";
import { connectSandbox } from "../testing/connectSandbox";
import { createBackendService } from "../typed-client/createBackendService";
import { defineEndpoints } from "../typed-client/defineEndpoints";
import { useMutationWithExtensions } from "./useMutationWithExtensions";
import { retryTogether, useQueryWithExtensions } from "./useQueryWithExtensions";

// With the limit at 50 ms, an answer delayed by 200 ms times out without slowing the tests. The
// other constants keep their real values.
jest.mock("@/common/constants", () => ({
  ...jest.requireActual("@/common/constants"),
  REQUEST_TIMEOUT: 50,
}));

const { hooks } = createBackendService({
  cacheName: "api.baskets",
  endpoints: defineEndpoints({
    getBaskets: { method: "get", path: "/baskets", response: z.array(z.string()) },
    createBasket: { method: "post", path: "/baskets", body: z.string(), response: z.string() },
  }),
});
const showRetryFailedNotice = jest.fn();

let isOffline = false;
/**
 * The reducer ignores its state and its action and reads the variable, so a change becomes visible
 * at the next dispatch.
 */
const store = configureStore({ reducer: { system: () => ({ isOffline }) } });
/**
 * The store and React Query each keep their own idea of the connection, so both are told. The
 * variable must be set before the dispatch, or the reducer would return the old value.
 */
const setOffline = (value: boolean) => {
  isOffline = value;
  store.dispatch({ type: "network" });
  onlineManager.setOnline(!value);
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);
const renderQuery = () =>
  renderHook(() => useQueryWithExtensions(hooks, "getBaskets"), { wrapper });
const renderMutation = () =>
  renderHook(() => useMutationWithExtensions(hooks, "createBasket"), { wrapper });

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
  // Registered once for the whole run, which is why the mock is cleared between tests and not
  // replaced.
  connectBackend({ showRetryFailedNotice });
});
beforeEach(async () => {
  setOffline(false);
  showRetryFailedNotice.mockClear();
  await sandbox.takeRequests();
});
afterEach(async () => {
  // Unmounting comes first, so that no mounted hook is still watching the cache when it is
  // emptied.
  await cleanup();
  queryClient.clear();
});

// The last two rows arrive in time and without an error status, but their bodies don't fit a list
// of strings, which counts as "other".
test.each([
  ["timeout", { delayMs: 200 }],
  ["other", { status: 500, body: { message: "down" } }],
  ["other", { body: "<html>Down</html>" }],
  ["other", { body: [1] }],
])("a query fails as %s when the service answers %j", async (errorCode, answer) => {
  await sandbox.scriptAnswers({ path: "/services", ...answer });
  const { result } = await renderQuery();

  await waitFor(() => expect(result.current.isError).toBe(true));

  expect(result.current.errorCode).toBe(errorCode);
  // A single request shows that a failure isn't retried automatically. The notice stays silent
  // because it belongs to retries by hand.
  expect(await sandbox.takeRequests()).toHaveLength(1);
  expect(showRetryFailedNotice).not.toHaveBeenCalled();
});

test("a first request without a connection is offline, a failed one keeps its class", async () => {
  await sandbox.scriptAnswers({ path: "/services", status: 500 });
  const failed = await renderQuery();
  await waitFor(() => expect(failed.result.current.errorCode).toBe("other"));
  await act(async () => setOffline(true));
  // Losing the connection afterwards doesn't turn an existing failure into "offline".
  expect(failed.result.current.errorCode).toBe("other");
  await failed.unmount();
  // Without this the second render would find the failed query in the cache and not be a first
  // request.
  queryClient.clear();

  const waiting = await renderQuery();
  expect(waiting.result.current).toMatchObject({
    errorCode: "offline",
    isManuallyRefetching: false,
  });
  expect(waiting.result.current.error?.message).toBe("No internet connection");

  await sandbox.scriptAnswers({ path: "/services", body: ["a"] });
  // The waiting query resumes by itself once the connection is back; nothing calls
  // `manuallyRefetch`.
  await act(async () => setOffline(false));
  await waitFor(() => expect(waiting.result.current.data).toEqual(["a"]));
  expect(waiting.result.current.errorCode).toBeUndefined();
});

test("a retry by hand keeps the failure in sight, tells of another one and ends with the answer", async () => {
  await sandbox.scriptAnswers({ path: "/services", status: 503 });
  const { result } = await renderQuery();
  await waitFor(() => expect(result.current.isError).toBe(true));

  let retry: Promise<void> | undefined;
  // The promise is stored and not returned, so `act` doesn't wait for it and the state during the
  // retry can be checked.
  await act(async () => {
    retry = result.current.manuallyRefetch();
  });
  expect(result.current).toMatchObject({ isError: true, errorCode: "other" });
  await act(() => retry);
  expect(showRetryFailedNotice).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ isError: true, isManuallyRefetching: false });

  // The delay of 20 ms keeps the retry running long enough to be seen, yet stays under the limit
  // of 50 ms.
  await sandbox.scriptAnswers({ path: "/services", body: ["a"], delayMs: 20 });
  await act(async () => {
    retry = result.current.manuallyRefetch();
  });
  expect(result.current).toMatchObject({ isError: true, isManuallyRefetching: true });
  await act(() => retry);
  // Still the one call from the failed retry: success adds no notice.
  expect(showRetryFailedNotice).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({
    data: ["a"],
    isError: false,
    isManuallyRefetching: false,
  });
  expect(result.current.errorCode).toBeUndefined();
});

// `retry` resolves to true when it has failed. Two failures in one joint retry still give one
// notice, and none is given when all succeed.
test.each([
  [[true, true], 1],
  [[false, true], 1],
  [[false, false], 0],
])("of failures %j in one retry the passenger hears %i times", async (failures, notices) => {
  await retryTogether(failures.map((hasFailed) => ({ retry: async () => hasFailed })));
  expect(showRetryFailedNotice).toHaveBeenCalledTimes(notices);
});

test("a mutation is sent again by hand with its last body and handlers", async () => {
  const { result } = await renderMutation();
  // Nothing has been sent yet, so there is no body to repeat and the call sends no request.
  await act(async () => result.current.manuallyRefetch());
  expect(await sandbox.takeRequests()).toEqual([]);

  await sandbox.scriptAnswers({ path: "/services", status: 409 });
  const onSuccess = jest.fn();
  const onError = jest.fn();
  await act(async () => result.current.mutate("first", { onSuccess, onError }));
  await waitFor(() => expect(result.current.errorCode).toBe("other"));
  await act(async () => result.current.manuallyRefetch());
  await waitFor(() => expect(showRetryFailedNotice).toHaveBeenCalledTimes(1));
  // One call comes from `mutate` and one from the retry, which was given no handlers and used the
  // earlier ones.
  expect(onError).toHaveBeenCalledTimes(2);

  await sandbox.scriptAnswers({ path: "/services", body: "done" });
  // A body passed here takes the place of the remembered "first", while the handlers from `mutate`
  // remain in use.
  await act(async () => result.current.manuallyRefetch("second"));
  await waitFor(() => expect(result.current.data).toBe("done"));

  expect(result.current).toMatchObject({ isError: false, isManuallyRefetching: false });
  expect(onSuccess.mock.calls[0]?.[0]).toBe("done");
  const bodies = (await sandbox.takeRequests()).map(({ body }) => body);
  // The first send, the retry without an argument and the retry with a new body, in that order.
  expect(bodies).toEqual(["first", "first", "second"]);
});

test("an unknown endpoint is a programming error", async () => {
  // The cast gets an alias past the type check that the service doesn't define, so that the check
  // at run time is reached.
  const render = () =>
    renderHook(() => useQueryWithExtensions(hooks, "getNothing" as "getBaskets"), { wrapper });
  await expect(render).rejects.toThrow("Hook useGetNothing is not a function");
});
