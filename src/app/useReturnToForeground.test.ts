import { focusManager } from "@tanstack/react-query";
import { renderHook } from "@testing-library/react-native";
import { AppState } from "react-native";
import { store } from "@/state/store";
import { useReturnToForeground } from "./useReturnToForeground";

test("every return refreshes the bookings, unless a refresh runs, and wakes the queries", async () => {
  let report = (_state: string) => {};
  AppState.currentState = "active";
  jest.spyOn(AppState, "addEventListener").mockImplementation((_event, listener) => {
    report = listener as typeof report;
    return { remove: () => {} };
  });
  let timesWoken = 0;
  focusManager.subscribe(() => {
    timesWoken += 1;
  });
  const getRefreshTime = () => store.getState().bookings.lastUpdatedAll;
  await renderHook(useReturnToForeground);

  for (const state of ["active", "inactive", "background"]) report(state);
  expect(store.getState().bookings.isFetchingAll).toBe(false);
  report("active");
  expect(store.getState().bookings.isFetchingAll).toBe(true);
  report("background");
  report("active");
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(getRefreshTime()).toBeDefined();
  expect(timesWoken).toBe(2);
});
