import { act, renderHook } from "@testing-library/react-native";
import { restart } from "@/services/platform/restart";
import { getSettingsStore } from "@/services/platform/settings";
import { FEATURE, getFeatureToggle, useFeatureToggle } from "./featureToggles";

jest.mock("@/services/platform/restart", () => ({ restart: jest.fn() }));

test("a toggle is off until it is set, and follows its default again when it is set back", async () => {
  const { result } = await renderHook(() => useFeatureToggle(FEATURE.book));
  expect(result.current[0]).toBe(false);

  await act(() => result.current[1](true));
  expect(result.current[0]).toBe(true);
  expect(getFeatureToggle(FEATURE.book)).toBe(true);

  await act(() => result.current[1](false));
  expect(result.current[0]).toBe(false);
  expect(getSettingsStore("global").getBoolean(FEATURE.book)).toBeUndefined();
  expect(restart).not.toHaveBeenCalled();
});

test("a toggle that is read once at start restarts the app, also when set to its default", async () => {
  const { result } = await renderHook(() => useFeatureToggle(FEATURE.dynamicButtonHeight));

  await act(() => result.current[1](false));
  expect(restart).toHaveBeenCalledTimes(1);
});
