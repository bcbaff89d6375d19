/*
 * Checks when an update is forced or recommended, and which store link is opened. Versions are
 * served through a mocked fetch and the real remote configuration, so the hooks are tested
 * together with the comparison of versions. The app's own version is 3.2.0 throughout.
 */
import { act, renderHook } from "@testing-library/react-native";
import { Alert, Linking } from "react-native";
import { getAppVersion } from "@/common/appVersion";
import { remoteConfig } from "@/config/remoteConfig";
import { languageReady } from "@/i18n/i18n";
import { useForceUpdate, useNotifyUpdate } from ".";
import { openAppStore } from "./openAppStore";

let mockIsIOS = false;
jest.mock("@/services/platform/platform", () =>
  Object.defineProperty({ ...jest.requireActual("@/services/platform/platform") }, "isIOS", {
    // A getter is asked at each reading, so a test can change the platform after the module has
    // been loaded.
    get: () => mockIsIOS,
  }),
);
jest.mock("@/common/appVersion", () => ({ getAppVersion: jest.fn() }));
jest.mock("@/common/constants", () => ({
  ...jest.requireActual("@/common/constants"),
  URL_IOS_STORE_DIRECT: "itms-apps://store/app",
  URL_IOS_STORE_LINK: "https://store.example/ios",
  URL_ANDROID_STORE_LINK: "https://store.example/android",
}));

const serve = (update_force_version: string, update_notify_version: string) => {
  jest
    .spyOn(globalThis, "fetch")
    .mockImplementation(async () => Response.json({ update_force_version, update_notify_version }));
  // Activating the values may redraw mounted hooks, which React's tests want inside act.
  return act(() => remoteConfig.fetchAndActivate());
};

const useUpdates = () => {
  // The answer about force goes into the notice, which has to keep quiet when an update is forced
  // anyway.
  const { shouldForceUpdate } = useForceUpdate();
  const { shouldNotifyUpdate, triggerNotification } = useNotifyUpdate(shouldForceUpdate);
  return { answer: [shouldForceUpdate, shouldNotifyUpdate], triggerNotification };
};

beforeAll(() => languageReady);
beforeEach(() => {
  mockIsIOS = false;
  jest.mocked(getAppVersion).mockReturnValue("3.2.0");
  jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
});
afterEach(() => jest.restoreAllMocks());

// Versions are compared by their numbers: 3.10.0 is above 3.2.0, though as plain text it would
// come before it. A beta of 3.2.0 is below 3.2.0 and asks for nothing, nor does an empty or
// unreadable value.
test.each([
  ["3.10.0", "", [true, false]],
  ["3.2.0", "3.2.1", [false, true]],
  ["3.10.0", "3.10.0", [true, false]],
  ["3.2.0-beta", "3.1.9", [false, false]],
  ["", "", [false, false]],
  ["soon", "3.x", [false, false]],
])("version 3.2.0 with %j forced and %j recommended", async (forced, recommended, expected) => {
  // Drawn before the values are served, so the hooks have to follow a change while they are
  // mounted.
  const { result } = await renderHook(useUpdates);
  await serve(forced, recommended);
  expect(result.current.answer).toEqual(expected);
});

test("the notice opens the store only on request", async () => {
  const alert = jest.spyOn(Alert, "alert").mockReturnValue();
  await serve("", "4.0.0");
  const { result } = await renderHook(useUpdates);
  result.current.triggerNotification();
  // The third argument of Alert.alert is the list of buttons.
  const [later, update] = alert.mock.lastCall?.[2] ?? [];

  // A button without a handler only closes the alert.
  expect(later?.onPress).toBeUndefined();
  update?.onPress?.();
  expect(Linking.openURL).toHaveBeenLastCalledWith("https://store.example/android");

  // With no recommended version left, the same trigger has to do nothing, so the count stays at
  // one.
  await serve("", "");
  result.current.triggerNotification();
  expect(alert).toHaveBeenCalledTimes(1);
});

// A check that fails counts as a no and leads to the web link.
test.each([
  ["can open", async () => true, "itms-apps://store/app"],
  ["can't open", async () => false, "https://store.example/ios"],
  ["doesn't know", () => Promise.reject(new Error("no answer")), "https://store.example/ios"],
])("a device that %s the store's own links", async (_case, canOpenURL, expected) => {
  mockIsIOS = true;
  jest.spyOn(Linking, "canOpenURL").mockImplementation(canOpenURL);
  await openAppStore();
  expect(Linking.openURL).toHaveBeenLastCalledWith(expected);
});
