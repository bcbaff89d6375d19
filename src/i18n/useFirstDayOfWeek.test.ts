/*
 * Checks that the device's answer reaches both the hook's result and the week start that date-fns
 * shares across the program. The steps build on each other, since that default outlives each
 * render.
 */
import { act, renderHook, waitFor } from "@testing-library/react-native";
import { setDefaultOptions, startOfWeek } from "date-fns";
import { enUS } from "date-fns/locale/en-US";
import { useAppIsActive } from "@/services/platform/appState";
import { getFirstDayOfWeek } from "@/services/platform/deviceLocale";
import { useFirstDayOfWeek } from "./useFirstDayOfWeek";

jest.mock("@/services/platform/appState", () => ({ useAppIsActive: jest.fn() }));
jest.mock("@/services/platform/deviceLocale", () => ({ getFirstDayOfWeek: jest.fn() }));

const getStartOfWeek = () => startOfWeek(new Date()).getDay();

test("the date library's weeks start as the device's do, whatever the language's usually do", async () => {
  setDefaultOptions({ locale: enUS });
  expect(getStartOfWeek()).toBe(0);

  jest.mocked(getFirstDayOfWeek).mockResolvedValue(1);
  const { result } = await renderHook(useFirstDayOfWeek);
  expect(result.current).toBe(1);
  expect(getStartOfWeek()).toBe(1);

  jest.mocked(getFirstDayOfWeek).mockResolvedValue(6);
  // The mocked hook never calls back by itself, so the test runs the callback it was last given.
  await act(async () => jest.mocked(useAppIsActive).mock.lastCall?.[0]());
  expect(result.current).toBe(6);
  expect(getStartOfWeek()).toBe(6);

  // A second caller starts from the stored 6, not from Monday, and the mock still answers 6.
  const later = await renderHook(useFirstDayOfWeek);
  await waitFor(() => expect(later.result.current).toBe(6));
  expect(getStartOfWeek()).toBe(6);
});
