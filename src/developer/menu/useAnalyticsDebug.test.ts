/*
 * Checks that toggling starts from the stored flag and not from the hook's state, and that events
 * are recorded or dropped accordingly.
 */
import { act, renderHook } from "@testing-library/react-native";
import { applicationSettings } from "@/services/platform/applicationSettings";
import { recordEvent } from "@/services/platform/records";
import { collectRecords } from "@/services/platform/records/testing/collectRecords";
import { useAnalyticsDebug } from "./useAnalyticsDebug";

test("the flag in the system's settings decides, and events leave only while it is on", async () => {
  jest.useFakeTimers();
  // A number on purpose of the check below: 0 has to read as off.
  let stored: unknown = 0;
  jest.spyOn(applicationSettings, "get").mockImplementation(() => stored);
  jest.spyOn(applicationSettings, "set").mockImplementation((_key, value) => {
    stored = value;
  });
  const takeRecords = collectRecords();
  const { result } = await renderHook(useAnalyticsDebug);
  expect(result.current.isAnalyticsDebug).toBe(false);

  // Changes the flag behind the hook's back, whose state still says false.
  stored = true;
  // Reads true and so switches off, which drops "lost"; the next toggle switches on and lets
  // "sent" through. Starting from the hook's state would give the opposite result.
  await act(() => result.current.toggleAnalyticsDebug());
  recordEvent("lost");
  await act(() => result.current.toggleAnalyticsDebug());
  recordEvent("sent");
  expect(result.current.isAnalyticsDebug).toBe(true);
  expect((await takeRecords()).map(({ name }) => name)).toEqual(["sent"]);
});
