/*
 * Follows the state of the refresh hook through a failed and a successful refresh, then through
 * the load at mount. The actions return promises that the tests settle by hand or never, so the
 * state in between can be seen.
 */
import { act, renderHook } from "@testing-library/react-native";

import { useRefreshing } from "./useRefreshing";

it("shows a refresh and its failure, which the next refresh forgets", async () => {
  const outcomes = [Promise.withResolvers<void>(), Promise.withResolvers<void>()];
  let calls = 0;
  // Each call takes the next promise of the list; false turns off the call at mount.
  const { result } = await renderHook(() =>
    useRefreshing(async () => outcomes[calls++]?.promise, false),
  );
  expect(calls).toBe(0);

  // The refresh is not awaited, because it stays pending until its outcome is settled below.
  await act(async () => void result.current.refresh());
  expect(result.current.isRefreshing).toBe(true);

  const failure = new Error("no answer");
  await act(async () => outcomes[0]?.reject(failure));
  expect(result.current).toMatchObject({ isRefreshing: false, error: failure });

  await act(async () => void result.current.refresh());
  expect(result.current).toMatchObject({ isRefreshing: true, error: undefined });
  await act(async () => outcomes[1]?.resolve());
  expect(result.current).toMatchObject({ isRefreshing: false, error: undefined });
});

it("loads once at mount without showing a refresh", async () => {
  const action = jest.fn(() => new Promise(() => {}));
  const { result, rerender } = await renderHook(() => useRefreshing(action));
  // The rerender must not load a second time.
  await rerender(undefined);
  expect(action).toHaveBeenCalledTimes(1);
  expect(result.current.isRefreshing).toBe(false);
});
