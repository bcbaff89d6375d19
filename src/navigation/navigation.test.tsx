/*
 * Drives the real stack, tabs and container with stub screens, to check feature switches, the
 * inbox count, tab presses and failing screens. setSwitches feeds remote config through a faked
 * fetch, renderApp mounts the app on a fresh store, and open dispatches through the shared
 * navigationRef, so a test has to render before it opens anything. Dialogs are observed through a
 * spy on Alert.
 */
import { CommonActions, useRoute } from "@react-navigation/native";
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Alert, Text } from "react-native";
import { Provider } from "react-redux";
import { remoteConfig } from "@/config/remoteConfig";
import type { InboxEntry } from "@/features/inbox";
import { i18n, languageReady } from "@/i18n/i18n";
import { rootReducer } from "@/state/rootReducer";
import { AnalyticsScreenProvider } from "@/ui/components/tracking";
import { NavContainer } from "@/ui/navigation/NavContainer";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { handleUnhandledAction } from "./handleUnhandledAction";
import { StackScreen, TabScreen } from "./routeNames";
import { StackNavigation } from "./StackNavigation";

/**
 * Read at each render, so a test can break a screen by name and mend it again without mounting
 * anew.
 */
let mockBrokenScreen: string | undefined;

function MockScreen() {
  if (useRoute().name === mockBrokenScreen) throw new Error("broken");
  return <Text>{`open ${useRoute().name}`}</Text>;
}
/**
 * jest.mock calls are hoisted above the imports, so their factories run before any const here has
 * a value. A function declaration is hoisted too, and the "mock" prefix is what Jest demands of
 * outer names used in a factory.
 */
function mockRow(name: string) {
  return { name, component: MockScreen };
}

jest.mock("./rootScreens", () => ({
  // These rows are returned whatever the switches say, so hiding them is left to the code under
  // test.
  getApisStackScreens: () => [mockRow("apis>entry"), mockRow("apis>contact-detail")],
  getOtherStackScreens: () => [mockRow("booking-detail>legacy-online-checkin")],
  ModalNavigators: [],
  ModalScreens: [mockRow("general-message")],
}));
jest.mock("./TabStackScreens", () => ({
  TabStackScreens: {
    home: [],
    travel: [mockRow("booking-detail"), mockRow("booking-detail>flight-details")],
    book: [],
    inbox: [],
    more: [],
  },
}));

/**
 * The switches are JSON inside JSON: { apis: false } is sent as a text under feature_switches.
 * Each fetch gets a new Response, because a body can be read only once. act lets mounted
 * components take in the new values before the test goes on.
 */
const setSwitches = (switches: object) => {
  jest
    .spyOn(globalThis, "fetch")
    .mockImplementation(async () => Response.json({ feature_switches: JSON.stringify(switches) }));
  return act(() => remoteConfig.fetchAndActivate());
};

/**
 * Unread and not deleted by default; marks are spread last, so they win.
 */
const entry = (id: number, marks: Partial<InboxEntry>): InboxEntry => ({
  id,
  messageIsFromServer: true,
  type: "info-message",
  title: "",
  message: "",
  read: false,
  timestamp: "",
  bookingRef: "",
  ...marks,
});

/**
 * An action that no reducer is expected to handle yields the initial state, which preloadedState
 * needs in full when only the inbox is replaced.
 */
const initialState = rootReducer(undefined, { type: "test" });

const renderApp = (entries: InboxEntry[] = []) =>
  render(
    <Provider
      store={configureStore({
        reducer: rootReducer,
        preloadedState: { ...initialState, inbox: { entries, loading: false } },
      })}
    >
      <NavContainer onUnhandledAction={handleUnhandledAction}>
        <AnalyticsScreenProvider>
          <StackNavigation />
        </AnalyticsScreenProvider>
      </NavContainer>
    </Provider>,
  );

const open = (routeName: string, params?: object) =>
  act(() => navigationRef.dispatch(CommonActions.navigate(routeName, params)));
/**
 * With initial: false the tab's first screen stays beneath the booking, which gives the second tab
 * press something to return to.
 */
const openBooking = () =>
  open(TabScreen.TRAVEL, { screen: StackScreen.BookingOverviewDetails, initial: false });

beforeAll(() => languageReady);
beforeEach(() => jest.spyOn(Alert, "alert").mockReturnValue());
afterEach(() => jest.restoreAllMocks());

test.each([
  ["de-DE", "apis>contact-detail", "Aktuell können keine Passagierdaten eingegeben werden."],
  ["en-GB", "apis>entry", "No passenger information can be entered at this time."],
  ["de-DE", "booking-detail>flight-details", "Aktuell können keine Buchungen geändert werden."],
  ["en-GB", "booking-detail>legacy-online-checkin", "The online check-in service is currently"],
])("switched off, %s: %s opens nothing and says why", async (language, route, message) => {
  // One switch comes as the text "false", so that form is covered beside the boolean.
  await setSwitches({ apis: false, mmb: false, oci: "false" });
  await i18n.changeLanguage(language);
  await renderApp();
  // Puts a known screen on top, to prove below that the refused navigation left it in place.
  await openBooking();
  await open(route);

  expect(screen.getByText("open booking-detail")).toBeOnTheScreen();
  expect(screen.queryByText(`open ${route}`)).toBeNull();
  // Comparing the whole list of calls also fails when a second dialog appears.
  expect(jest.mocked(Alert.alert).mock.calls).toEqual([
    [i18n.t("general:alert"), expect.stringContaining(message), undefined],
  ]);
});

test("screens come back with the switches; a name without a screen is ignored", async () => {
  await setSwitches({ apis: false, mmb: false, oci: false });
  await renderApp();
  await openBooking();
  // Changes the switches after mounting, so the running navigator has to pick up the screens
  // without a restart.
  await setSwitches({});

  for (const route of ["booking-detail>flight-details", "apis>contact-detail", "general-message"]) {
    await open(route);
    expect(screen.getByText(`open ${route}`)).toBeOnTheScreen();
  }
  // This name has no screen and belongs to no switched feature, so the handler returns before
  // showing a dialog.
  await open(StackScreen.Web);
  expect(Alert.alert).not.toHaveBeenCalled();
});

test("the inbox tab counts what is neither read nor deleted", async () => {
  const { unmount } = await renderApp([entry(1, { read: true }), entry(2, { deleted: true })]);
  expect(screen.queryByText("1")).toBeNull();
  await unmount();

  // Of three entries one is read and one deleted, which leaves 1. Overlooking either mark would
  // give 2.
  await renderApp([entry(1, {}), entry(2, { read: true }), entry(3, { deleted: true })]);
  expect(screen.getByText("1")).toBeOnTheScreen();
});

test("a tab keeps its place; pressed again, it returns to its first screen", async () => {
  await renderApp();
  await openBooking();
  const press = (tab: TabScreen) =>
    fireEvent.press(screen.getByTestId(new RegExp(`tab_bar_button_${tab}$`)));
  await press(TabScreen.HOME);
  await press(TabScreen.TRAVEL);
  expect(screen.getByText("open booking-detail")).toBeOnTheScreen();

  await press(TabScreen.TRAVEL);
  // The stack goes back to its first screen in an animation frame after the press, so the check
  // has to wait for one.
  await act(() => new Promise(requestAnimationFrame));
  expect(screen.queryByText("open booking-detail")).toBeNull();
});

test("a screen that can't be drawn leaves its header, the tabs and all others usable", async () => {
  // React reports render errors on the console even when a boundary catches them.
  jest.spyOn(console, "error").mockReturnValue();
  await i18n.changeLanguage("en-GB");
  await renderApp();
  // One screen lies inside a tab, the other is a modal above the tabs.
  for (const route of ["booking-detail", "general-message"]) {
    mockBrokenScreen = route;
    await (route === "booking-detail" ? openBooking() : open(route));
    expect(screen.getByText("Something went wrong")).toBeOnTheScreen();
    // Under the modal the tabs may be hidden from accessibility, yet they must still be mounted.
    const tab = screen.getByText("Travel", { includeHiddenElements: true });
    expect(tab).toBeOnTheScreen();

    // Has to come before the press, or the retry would throw again.
    mockBrokenScreen = undefined;
    await fireEvent.press(screen.getByRole("button", { name: "Try again" }));
    expect(screen.getByText(`open ${route}`)).toBeOnTheScreen();
  }
});
