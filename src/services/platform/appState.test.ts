/*
 * Checks useAppIsActive against a simulated AppState: the test plays a run of states and a focus
 * event, then counts the calls of the first callback. Android expects one call more than iOS, for
 * the focus.
 */
import { renderHook } from "@testing-library/react-native";
import { AppState } from "react-native";

import { useAppIsActive } from "./appState";

let mockIsAndroid: boolean;

// The getter reads the variable only when the hook asks, so each case can set its platform after
// the imports have run.
jest.mock("./platform", () => ({
  get isAndroid() {
    return mockIsAndroid;
  },
}));

/** The system's side: what it reports reaches everybody who listens. */
function playSystem() {
  const listeners = new Map<(state: never) => void, string>();
  jest.spyOn(AppState, "addEventListener").mockImplementation((event, listener) => {
    listeners.set(listener, event);
    return { remove: () => listeners.delete(listener) };
  });
  return (event: string, state?: string) => {
    for (const [listener, listenedTo] of listeners) {
      if (listenedTo === event) {
        listener(state as never);
      }
    }
  };
}

afterEach(() => jest.restoreAllMocks());

it.each([
  ["Android", true, 3],
  ["iOS", false, 2],
])("hears of every return to the foreground on %s", async (_, android, expectedCalls) => {
  mockIsAndroid = android;
  AppState.currentState = "active";
  const report = playSystem();
  const first = jest.fn();
  const second = jest.fn();
  const { rerender, unmount } = await renderHook(useAppIsActive, { initialProps: first });
  await rerender(second);

  // Active after active is no return. The run that follows holds two returns, background to active
  // and inactive to active; the focus makes it three on Android.
  report("change", "active");
  expect(first).not.toHaveBeenCalled();
  for (const state of ["inactive", "background", "active", "inactive", "active"]) {
    report("change", state);
  }
  report("focus");
  expect(first).toHaveBeenCalledTimes(expectedCalls);

  // Unmounting has to end both subscriptions, so the same signals leave the count unchanged.
  await unmount();
  report("change", "background");
  report("change", "active");
  report("focus");
  expect(first).toHaveBeenCalledTimes(expectedCalls);
  expect(second).not.toHaveBeenCalled();
});
