/*
 * Runs the calendar flow against a mocked calendar and counts what it leads to: requests for
 * permission, added events and alerts. The dialogs are watched where they end up, at React
 * Native's Alert, so texts and buttons are checked as the user gets them.
 */
import { Alert, Linking } from "react-native";
import { languageReady } from "@/i18n/i18n";
import { calendar } from "@/services/platform/calendar";
import type { PermissionResult } from "@/services/platform/permissions";
import { addEventToCalendar } from "./addEventToCalendar";

jest.mock("@/services/platform/calendar", () => ({
  calendar: { permission: { check: jest.fn(), request: jest.fn() }, addEvents: jest.fn() },
}));
/**
 * The option only concerns the types: it makes the nested functions count as mocks too.
 */
const { permission, addEvents } = jest.mocked(calendar, { shallow: false });
const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});

const event = { title: "", description: "", startDate: "", endDate: "" };

beforeAll(() => languageReady);
// Clears the recorded calls but keeps the set answers, so each test sets the permission it needs.
beforeEach(() => jest.clearAllMocks());

// Only "denied" leads to a request. "unavailable" doesn't stop the event from being added,
// "blocked" shows the way to the settings, and a fresh refusal ends quietly.
test.each<[PermissionResult, PermissionResult | undefined, added: number, alerts: number]>([
  ["granted", undefined, 1, 0],
  ["unavailable", undefined, 1, 0],
  ["blocked", undefined, 0, 1],
  ["denied", "granted", 1, 0],
  ["denied", "denied", 0, 0],
  ["denied", "blocked", 0, 1],
])("permission %s, after asking %s", async (checked, answer, added, alerts) => {
  permission.check.mockResolvedValue(checked);
  if (answer) permission.request.mockResolvedValue(answer);
  await addEventToCalendar(event);
  expect(permission.request).toHaveBeenCalledTimes(answer ? 1 : 0);
  expect(addEvents).toHaveBeenCalledTimes(added);
  expect(alert).toHaveBeenCalledTimes(alerts);
});

test("the alert leads to the settings", async () => {
  const openSettings = jest.spyOn(Linking, "openSettings").mockResolvedValue();
  permission.check.mockResolvedValue("blocked");
  await addEventToCalendar(event);
  const [title, , buttons] = alert.mock.calls[0] ?? [];
  expect(title).toBe("Add to calendar");
  buttons?.find(({ text }) => text === "Open settings")?.onPress?.();
  expect(openSettings).toHaveBeenCalled();
});

test("a failure is told to the user, one of the permission to the caller", async () => {
  permission.check.mockResolvedValue("granted");
  // Fails once only, so the rejection doesn't leak into later calls.
  addEvents.mockRejectedValueOnce(new Error("no calendar"));
  await addEventToCalendar(event);
  // The last argument is undefined because this dialog names no buttons.
  expect(alert).toHaveBeenCalledWith("Add to calendar", "Error adding to calendar", undefined);

  // The permission is found out before the try block, so this error reaches the caller and no
  // alert is shown.
  permission.check.mockRejectedValue(new Error("no answer"));
  await expect(addEventToCalendar(event)).rejects.toThrow("no answer");
});
