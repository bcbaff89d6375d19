/*
 * Runs the hook against the app's real store and reads the calendar's months back from it. The
 * device's first weekday and the hook for the app's activity are mocked, so that the first test
 * can change the weekday and play the return to the app by hand. The second test moves a fake
 * clock over the end of a month instead.
 */
import { act, renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { deviceLocalDateToDateOnly } from "@/common/dates";
import { useAppIsActive } from "@/services/platform/appState";
import { getFirstDayOfWeek } from "@/services/platform/deviceLocale";
import { store } from "@/state/store";
import { useMonthMatrix } from "./useMonthMatrix";

jest.mock("@/services/platform/appState", () => ({
  ...jest.requireActual("@/services/platform/appState"),
  useAppIsActive: jest.fn(),
}));
jest.mock("@/services/platform/deviceLocale", () => ({
  ...jest.requireActual("@/services/platform/deviceLocale"),
  getFirstDayOfWeek: jest.fn(),
}));

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

/** The weekdays on which the weeks of the stored months begin. */
const getWeekStarts = () => {
  const weeks = Object.values(store.getState().flightSearch.monthMatrix ?? {}).flat();
  // Weeks that begin with an empty cell are left out. Noon keeps the weekday clear of clock
  // changes around midnight.
  return new Set(weeks.flatMap(([day]) => (day ? [new Date(`${day}T12:00:00`).getDay()] : [])));
};

test("two years of months are ready, and follow the device's first day of the week", async () => {
  jest.mocked(getFirstDayOfWeek).mockResolvedValue(1);
  await renderHook(useMonthMatrix, { wrapper });
  const months = Object.keys(store.getState().flightSearch.monthMatrix ?? {});
  expect(months).toHaveLength(24);
  expect(months[0]).toBe(`${deviceLocalDateToDateOnly(new Date()).slice(0, 7)}-01`);
  expect(getWeekStarts()).toEqual(new Set([1]));

  jest.mocked(getFirstDayOfWeek).mockResolvedValue(0);
  // Calls what was last handed to the mocked useAppIsActive, as if the app had become active, so
  // that the weekday is read again.
  await act(async () => jest.mocked(useAppIsActive).mock.lastCall?.[0]());
  await waitFor(() => expect(getWeekStarts()).toEqual(new Set([0])));
});

test("an app left open at the end of a month goes on with the next one", async () => {
  // Month 4 is May: the clock starts 30 seconds before June, and the 60 seconds below carry it
  // past midnight.
  jest.useFakeTimers({ now: new Date(2030, 4, 31, 23, 59, 30) });
  await renderHook(useMonthMatrix, { wrapper });
  const getMonths = () => Object.keys(store.getState().flightSearch.monthMatrix ?? {});
  expect(getMonths()[0]).toBe("2030-05-01");
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  jest.useRealTimers();
  expect(getMonths()[0]).toBe("2030-06-01");
  expect(getMonths()).toHaveLength(24);
});
