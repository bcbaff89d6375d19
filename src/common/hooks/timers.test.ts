/*
 * Checks the two interval hooks with Jest's fake clock, which moves only when a test advances it.
 * Each test compares the calls made with the time that has passed, across rerenders and
 * unmounting.
 */
import { act, renderHook } from "@testing-library/react-native";

import { wait } from "../wait";
import { useFibonacciInterval } from "./useFibonacciInterval";
import { useInterval } from "./useInterval";

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

/**
 * The asynchronous variant lets promises settle between timers, which callbacks that are awaited
 * need before the next delay is planned.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

it("calls the newest callback in the current rhythm until it is unmounted", async () => {
  const calls: string[] = [];
  const { rerender, unmount } = await renderHook(
    ({ name, delay }: { name: string; delay: number | null }) =>
      useInterval(() => calls.push(name), delay),
    { initialProps: { name: "first", delay: 100 } },
  );
  await pass(60);
  // The new callback must not restart the timer: after 60 + 150 ms the calls fall at 100 and 200,
  // both with the newer name.
  await rerender({ name: "second", delay: 100 });
  await pass(150);
  expect(calls).toEqual(["second", "second"]);

  // A null delay stops the rhythm, so "third" is never recorded; the next delay counts from its
  // own render.
  await rerender({ name: "third", delay: null });
  await pass(1000);
  await rerender({ name: "fourth", delay: 500 });
  await pass(500);
  await unmount();
  await pass(1000);
  expect(calls).toEqual(["second", "second", "fourth"]);
});

describe("growing delays", () => {
  const start = (callback: () => unknown, maximum: number | null) =>
    renderHook(
      (props: { callback: () => unknown; maximum: number | null }) =>
        useFibonacciInterval(props.callback, 5000, props.maximum),
      { initialProps: { callback, maximum } },
    );

  it("end when the running time is over", async () => {
    const startedAt = Date.now();
    const seconds: number[] = [];
    await start(() => {
      // Rounding hides the millisecond that each call takes.
      seconds.push(Math.round((Date.now() - startedAt) / 1000));
      return wait(1);
    }, 60000);
    await pass(300000);
    // The delays are 5, 5, 10, 15 and 25 seconds. The maximum is checked before a call is planned,
    // so the one planned at 35 still runs at 60, and none follows.
    expect(seconds).toEqual([5, 10, 20, 35, 60]);
  });

  it("are counted from the end of a call", async () => {
    const callback = jest.fn(() => wait(7000));
    const { unmount } = await start(callback, 60000);
    // The first call runs from 5000 to 12000, and the second delay of 5000 starts only then: the
    // next call is due at 17000.
    await pass(16999);
    expect(callback).toHaveBeenCalledTimes(1);
    await pass(1);
    expect(callback).toHaveBeenCalledTimes(2);
    // Unmounting while the second call is still running must keep it from planning a third.
    await unmount();
    await pass(300000);
    expect(callback).toHaveBeenCalledTimes(2);
  });

  it("wait for a maximum", async () => {
    const callback = jest.fn();
    const { rerender } = await start(callback, null);
    await pass(60000);
    expect(callback).not.toHaveBeenCalled();
    await rerender({ callback, maximum: 60000 });
    await pass(5000);
    expect(callback).toHaveBeenCalledTimes(1);
  });
});
