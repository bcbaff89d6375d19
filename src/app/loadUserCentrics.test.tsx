/*
 * Runs loadUserCentrics with the app's own store and a drawn consent layer, answers by pressing
 * buttons, and checks tracking, crash records and the callback. Consents and the settled list are
 * cleared before each test, while the store is shared and keeps what an earlier test has left in
 * it.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { getLocales } from "expo-localization";
import { remoteConfig } from "@/config/remoteConfig";
import { languageReady } from "@/i18n/i18n";
import { clearConsents, getUserSessionData, showSecondLayer } from "@/services/platform/consent";
import { isCrashCollectionEnabled } from "@/services/platform/records/collectionSwitches";
import { store } from "@/state/store";
import { asyncSystemActions } from "@/state/system/asyncSystemActions";
import { systemSlice } from "@/state/system/systemSlice";
import { ConsentLayer, getBannerSettings } from "@/ui/components/consent";
import { DEFAULT_LIGHT_THEME } from "@/ui/design-system/theme";
import { loadUserCentrics } from "./loadUserCentrics";

// The rest of the module stays real, and getLocales answers as usual until a test gives it a
// country.
jest.mock("expo-localization", () => {
  const actual = jest.requireActual("expo-localization");
  return { ...actual, getLocales: jest.fn(actual.getLocales) };
});

const isTracking = () => store.getState().system.allowTracking;
/** Whether the passenger was tracked each time that consent was settled. */
const settled: boolean[] = [];
/**
 * Tracking is read inside the callback, so settling before the consents were applied would record
 * the old value.
 */
const start = () =>
  act(() => loadUserCentrics(() => void settled.push(isTracking()), DEFAULT_LIGHT_THEME));
const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

beforeEach(async () => {
  await languageReady;
  // A settings ID is answered with the name of its own key, which lets the country test read back
  // which one was chosen.
  jest
    .spyOn(remoteConfig, "getString")
    .mockImplementation((key) => (key.startsWith("usercentrics_id") ? key : ""));
  await clearConsents();
  settled.length = 0;
});

test("tracking and crash records follow the first answer and every later one", async () => {
  // Begins with tracking on, so that the false below must come from loadUserCentrics, which turns
  // it off until there is an answer.
  store.dispatch(systemSlice.actions.setTrackingEnabled(true));
  await render(<ConsentLayer />);
  await start();
  expect(isTracking()).toBe(false);
  expect(settled).toEqual([]);

  await press("Accept");
  await waitFor(() => expect(settled).toEqual([true]));
  expect(isCrashCollectionEnabled()).toBe(true);

  // A later change arrives through the subscription made by the first start. That applies the
  // consents but doesn't run the callback, so the settled list doesn't grow here.
  await act(async () => void showSecondLayer(getBannerSettings(DEFAULT_LIGHT_THEME)));
  await fireEvent.press(screen.getByRole("switch", { name: "Usage analytics" }));
  await press("Save");
  await waitFor(() => expect(isTracking()).toBe(false));
  // Only the analytics switch was touched, so crash records stay on.
  expect(isCrashCollectionEnabled()).toBe(true);

  // The answer is known by now: this start asks nothing, settles at once and adds false to the
  // earlier true.
  await start();
  expect(settled).toEqual([true, false]);
  await store.dispatch(asyncSystemActions.checkIfAttEnabled());
  expect(isTracking()).toBe(false);
});

test("leaving the choice per service leads back to the question, which stays until it is answered", async () => {
  await render(<ConsentLayer />);
  await start();
  await press("Choose for yourself");
  // Closing is no answer. The next press finds its button only if the first question is back.
  await press("Close");
  await press("Refuse");
  await waitFor(() => expect(settled).toEqual([false]));
  expect(isCrashCollectionEnabled()).toBe(false);
});

test.each([
  ["US", "usercentrics_id_usa"],
  ["DE", "usercentrics_id_global"],
  [null, "usercentrics_id_global"],
])("a device of the country %s uses %s", async (regionCode, settingsId) => {
  // Only "US" picks the ID for the USA; a device that names no country falls to the global one.
  jest
    .mocked(getLocales)
    .mockReturnValue([{ regionCode }] as unknown as ReturnType<typeof getLocales>);
  await render(<ConsentLayer />);
  await start();
  await press("Refuse");
  await waitFor(() => expect(settled).toHaveLength(1));
  expect(JSON.parse(await getUserSessionData()).settingsId).toBe(settingsId);
});

test("without a configuration nobody is asked and nothing is settled", async () => {
  jest.mocked(remoteConfig.getString).mockReturnValue("");
  await render(<ConsentLayer />);
  await start();
  expect(screen.queryByRole("button")).toBeNull();
  expect(settled).toEqual([]);
});
