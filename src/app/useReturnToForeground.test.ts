/*
 * Plays the app's state changes by hand and checks what a return to the foreground sets off. The
 * spy on addEventListener catches the listener that the hook registers, and report sets
 * currentState before it calls that listener, so both ways of learning the state agree. The hook's
 * module remembers the last state beyond a test and beyond an unmount, so each case starts from
 * what the previous one reported last.
 */
import { focusManager } from "@tanstack/react-query";
import { renderHook, waitFor } from "@testing-library/react-native";
import { AppState, type AppStateStatus } from "react-native";
import { followSystemLanguage } from "@/i18n/followSystemLanguage";
import { i18n, languageReady } from "@/i18n/i18n";
import { getPreferredLanguageTags } from "@/services/platform/deviceLocale";
import { store } from "@/state/store";
import { useReturnToForeground } from "./useReturnToForeground";

jest.mock("@/services/platform/deviceLocale", () => ({
  ...jest.requireActual("@/services/platform/deviceLocale"),
  getPreferredLanguageTags: jest.fn(() => ["de-DE"]),
  hasLanguagePerApp: () => true,
}));

/**
 * Does nothing before a subscription and after its removal, so a state reported while the views
 * are closed reaches nobody.
 */
let listener = (_state: AppStateStatus) => {};
const report = (state: AppStateStatus) => {
  AppState.currentState = state;
  listener(state);
};

beforeEach(() => {
  AppState.currentState = "active";
  jest.spyOn(AppState, "addEventListener").mockImplementation((_event, onChange) => {
    listener = onChange as typeof listener;
    return {
      remove: () => {
        listener = () => {};
      },
    };
  });
});

test("every return refreshes the bookings, unless a refresh runs, and wakes the queries", async () => {
  let timesWoken = 0;
  focusManager.subscribe(() => {
    timesWoken += 1;
  });
  const getRefreshTime = () => store.getState().bookings.lastUpdatedAll;
  await renderHook(useReturnToForeground);

  // Active to active is no return, nor are the steps away from the app, so no refresh may have
  // begun yet.
  for (const state of ["active", "inactive", "background"] as const) report(state);
  expect(store.getState().bookings.isFetchingAll).toBe(false);
  report("active");
  expect(store.getState().bookings.isFetchingAll).toBe(true);
  // The second return meets the refresh that still runs: no other one starts, but the queries are
  // woken again, hence the 2 below.
  report("background");
  report("active");
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(getRefreshTime()).toBeDefined();
  expect(timesWoken).toBe(2);
});

describe("a language chosen in the system's settings", () => {
  const choose = (tag: string) => jest.mocked(getPreferredLanguageTags).mockReturnValue([tag]);

  beforeEach(async () => {
    await languageReady;
    await i18n.changeLanguage("de-DE");
    choose("de-DE");
  });

  test("isn't asked for at the start, also when the app is drawn before it is active", async () => {
    jest.mocked(getPreferredLanguageTags).mockClear();
    // The last state reported was "active", so the "active" below isn't a return although the app
    // is drawn in the background.
    AppState.currentState = "background";
    await renderHook(useReturnToForeground);
    report("active");
    expect(getPreferredLanguageTags).not.toHaveBeenCalled();
  });

  test.each([
    ["keeps the screens", ["background", "active"]],
    ["builds them anew before the app is active", ["background", "rebuilt", "active"]],
    ["builds them anew afterwards", ["background", "closed", "active", "rebuilt"]],
  ] as const)("holds on return when Android %s", async (_case, moments) => {
    let { unmount } = await renderHook(useReturnToForeground);
    choose("en-CA");
    // With "closed", the state "active" is reported to nobody. The hook then notices the return
    // when it is mounted again, because it finds the app active while the remembered state is
    // still "background".
    for (const moment of moments) {
      if (moment === "closed") await unmount();
      else if (moment === "rebuilt") {
        await unmount();
        ({ unmount } = await renderHook(useReturnToForeground));
      } else report(moment);
    }
    await waitFor(() => expect(i18n.language).toBe("en-CA"));
  });

  test("is the last one after a quick change back", async () => {
    choose("en-GB");
    // Not awaited, so that the second call starts while the first change may still be under way.
    const change = followSystemLanguage();
    choose("de-DE");
    await Promise.all([change, followSystemLanguage()]);
    expect(i18n.language).toBe("de-DE");
  });
});
