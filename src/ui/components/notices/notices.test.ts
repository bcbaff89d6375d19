/*
 * Runs both kinds of notice against mocked native modules: the toast and dialog calls are compared
 * with what each platform should show, and the settings question is answered by calling its
 * buttons' handlers directly.
 */
import { Alert, Linking } from "react-native";
import { languageReady } from "@/i18n/i18n";
import type * as notice from "@/services/platform/notice";
import { openSettingsAlert, SettingsType } from "./openSettingsAlert";
import { showToastOrAlert } from "./showToastOrAlert";

const mockShowToast = jest.fn();
// Jest lifts this call above the imports, so `show` wraps the mock in a function that reads
// `mockShowToast` only once a toast is shown.
jest.mock("react-native/Libraries/Components/ToastAndroid/ToastAndroid", () => ({
  __esModule: true,
  default: { SHORT: 0, LONG: 1, show: (...toast: unknown[]) => mockShowToast(...toast) },
}));

beforeEach(() => languageReady);
afterEach(() => jest.restoreAllMocks());

test("Android shows a toast, iOS a dialog that has a title in any case", () => {
  const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  showToastOrAlert({ message: "Saved" });
  showToastOrAlert({ message: "Not saved", title: "Sorry", duration: "long" });
  expect(mockShowToast.mock.calls).toEqual([
    ["Saved", 0],
    ["Not saved", 1],
  ]);

  // The full file name picks the plain `notice.ts`, which shows a dialog, while the import above
  // led to the toast.
  const iOS: typeof notice = jest.requireActual("../../../services/platform/notice.ts");
  iOS.showNotice({ message: "Saved", title: "Alert" });
  expect(alert).toHaveBeenCalledWith("Alert", "Saved", undefined);
});

test("the question about the settings tells its caller the answer", () => {
  const openSettings = jest.spyOn(Linking, "openSettings").mockResolvedValue(undefined);
  const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  const answers: string[] = [];
  openSettingsAlert(
    SettingsType.Language,
    () => answers.push("settings"),
    () => answers.push("cancel"),
  );

  const [title, , buttons] = alert.mock.lastCall ?? [];
  expect(title).toBe("Change language");
  // Cancel comes first in the list, so the answers arrive as "cancel", then "settings".
  buttons?.[0]?.onPress?.();
  expect(openSettings).not.toHaveBeenCalled();
  buttons?.[1]?.onPress?.();
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(answers).toEqual(["cancel", "settings"]);
});
