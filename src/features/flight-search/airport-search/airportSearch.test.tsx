/*
 * Runs the airport search inside the real navigation and store, against a sandbox that answers in
 * place of the backend. Dialogs, notices, location, permissions and event records are mocked, so a
 * test decides what the device answers and reads what the app asked of it. Most tests set the
 * permission first, open the search through openOrigins and then follow the screen by its texts.
 * Mocks, cached queries and scripted answers are reset around each test, because they are shared
 * by the whole file.
 */
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { AppState } from "react-native";
import { wait } from "@/common/wait";
import { i18n, languageReady } from "@/i18n/i18n";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { askToLeave, showDialog } from "@/services/platform/dialog";
import { getUserLocation } from "@/services/platform/location";
import { showNotice } from "@/services/platform/notice";
import { locationPermission, type PermissionResult } from "@/services/platform/permissions";
import { recordEvent } from "@/services/platform/records";
import { uiSlice } from "@/state/ui/uiSlice";
import { navigate, navigationRef } from "@/ui/navigation/navigationRef";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { openBookTab } from "../testing/openBookTab";

// No dialog appears in a test. The buttons are taken from the recorded call and pressed by calling
// their onPress.
jest.mock("@/services/platform/dialog", () => ({ askToLeave: jest.fn(), showDialog: jest.fn() }));
jest.mock("@/services/platform/notice", () => ({ showNotice: jest.fn() }));
jest.mock("@/services/platform/location", () => ({ getUserLocation: jest.fn() }));
// Only the check and the request are replaced; the rest of the module stays real.
jest.mock("@/services/platform/permissions", () => ({
  ...jest.requireActual("@/services/platform/permissions"),
  locationPermission: { check: jest.fn(), request: jest.fn() },
}));
jest.mock("@/services/platform/records", () => ({
  ...jest.requireActual("@/services/platform/records"),
  recordEvent: jest.fn(),
}));

const airportsPath = "/services/airports";
/** Placeholders stay as long. */
const OPENING_TIME = 600;
/**
 * A position near which the sandbox knows airports.
 */
const kassel = { latitude: 51.3, longitude: 9.5 };

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
// The texts looked for below are English, so the language has to be ready and switched before the
// first render.
beforeAll(async () => {
  sandbox = await connectSandbox();
  await languageReady;
  await i18n.changeLanguage("en-GB");
});
// Clearing forgets the calls but keeps the implementations, so the permission is set back to
// "denied" by hand.
beforeEach(() => {
  jest.clearAllMocks();
  answerPermission("denied");
});
// Unmounting comes first, so no screen is left to ask again once the cache is empty. Then the
// scripted answers are lifted and the recorded requests taken, which leaves none for the next
// test.
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  await sandbox.scriptAnswers();
  await sandbox.takeRequests();
});

/**
 * With one argument the request gives the same answer as the check, so "granted" stays granted.
 */
const answerPermission = (before: PermissionResult, after = before) => {
  jest.mocked(locationPermission.check).mockResolvedValue(before);
  jest.mocked(locationPermission.request).mockResolvedValue(after);
};
/**
 * Waits for the search box, and then until the placeholders have had their minimum time. It
 * therefore can't be used where the error takes the whole screen and there is no box.
 */
const openModal = async () => {
  await act(() => navigate(ModalScreen.FlightSearchAndBook));
  await screen.findByPlaceholderText("From where?");
  await act(() => wait(OPENING_TIME));
};
const openOrigins = async () => {
  const store = await openBookTab();
  await openModal();
  return store;
};
/**
 * The pattern fits both "From where?" and "To where?", so it works on either screen.
 */
const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText(/where\?/), text);
/**
 * Waits for the code to appear, since the list may still be loading or changing.
 */
const choose = async (code: string) => fireEvent.press(await screen.findByText(code));
/**
 * The category is read from the second argument of each recorded event; events without one give
 * undefined.
 */
const getCategories = () =>
  jest
    .mocked(recordEvent)
    .mock.calls.map(([, params]) => (params as { CATEGORY?: string }).CATEGORY);
/** Its description beside it bears the same name. */
const getSwitch = () => screen.getAllByLabelText("Search in the current vicinity")[1] as never;
const isOn = () => (getSwitch() as ReturnType<typeof screen.getByText>).props.on;
const turnOn = () => fireEvent(getSwitch(), "valueChange", true);

// HAM is served but not among the airports offered first, so it has to be found by typing.
test("from the airport of departure to the one of arrival and on to the days", async () => {
  const store = await openOrigins();
  await screen.findByText("Airports in Germany");
  await screen.findByText("FRA");
  expect(screen.queryByText("HAM")).toBeNull();

  // Blanks alone are no search: the title of the preselection stays.
  await type("  ");
  expect(screen.getByText("Airports in Germany")).toBeOnTheScreen();
  // Without a result the text itself is shown in the banner.
  await type("nowhere");
  expect(screen.getByText("nowhere")).toBeOnTheScreen();
  // The space at the end must not keep the airport from being found.
  await type("hambu ");
  await choose("HAM");
  expect(getCategories()).toEqual(expect.arrayContaining(["search_based_airport", "search_bar"]));

  // The second airport is tapped without typing, and so is logged as preselected.
  await screen.findByText("Top destinations");
  await choose("FUE");
  expect(getCategories()).toContain("pre_selected_airport");
  await act(() => wait(OPENING_TIME));
  expect(navigationRef.getCurrentRoute()?.name).toBe(StackScreen.FlightSearchDate);
  expect(store.getState().flightSearch.selectedData).toMatchObject({
    origins: ["HAM"],
    destinations: ["FUE"],
    outboundDate: null,
  });
});

test("a search that has begun is only closed after a yes, and then forgotten", async () => {
  const store = await openOrigins();
  // Nothing has been chosen yet, so going back closes the search without a question.
  await act(async () => navigationRef.goBack());
  expect(askToLeave).not.toHaveBeenCalled();

  await openModal();
  const cart = { id: "cart-1" } as never;
  // The cart has to be in the store before the next screen is pushed, as the screen takes the id
  // into its params at that moment.
  await act(async () => store.dispatch(flightSearchSlice.actions.updateSelectedData({ cart })));
  await choose("FRA");
  await screen.findByPlaceholderText("To where?");
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ cartId: "cart-1" });
  // With pop the navigation returns to the tabs already below the search instead of putting new
  // ones on top.
  const leaveModal = () =>
    act(async () =>
      navigationRef.navigate(StackScreen.TabNavigation, undefined as never, { pop: true }),
    );
  await leaveModal();
  // The question is still open, so the search has to be intact.
  expect(store.getState().flightSearch.selectedData.origins).toEqual(["FRA"]);
  const question = jest.mocked(askToLeave).mock.lastCall?.[0];
  expect(question).toMatchObject({
    title: "Close the flight search?",
    message: "Do you really want to close the flight search? All your entries will be removed.",
    buttons: [{ text: "Continue" }, { text: "Close" }],
  });

  // The second button is "Close". It leads back to the tabs, and the unmounting of the navigator
  // empties the search.
  await act(async () => question?.buttons[1]?.onPress?.());
  expect(navigationRef.getCurrentRoute()?.name).toBe(StackScreen.TabNavigation);
  expect(store.getState().flightSearch.selectedData.origins).toEqual([]);

  // Set before the search is opened, a finished booking must not count for the new search: the
  // question comes a second time.
  await act(async () => store.dispatch(uiSlice.actions.setFinishedBooking(true)));
  await openModal();
  await choose("FRA");
  await screen.findByPlaceholderText("To where?");
  await leaveModal();
  expect(askToLeave).toHaveBeenCalledTimes(2);
  // Set while the search is open, it lets the passenger leave at once, so the count stays at two.
  await act(async () => store.dispatch(uiSlice.actions.setFinishedBooking(true)));
  await leaveModal();
  expect(askToLeave).toHaveBeenCalledTimes(2);
  expect(navigationRef.getCurrentRoute()?.name).toBe(StackScreen.TabNavigation);
});

test("airports that can't be loaded are asked for again by hand", async () => {
  // Scripted before the search is opened, so the very first request fails. With no airport to
  // show, the error takes the whole screen.
  await sandbox.scriptAnswers({ path: airportsPath, status: 503 });
  await openBookTab();
  await act(() => navigate(ModalScreen.FlightSearchAndBook));
  await screen.findByText(/loading departure airports/);
  // The answers are normal again before the button is pressed, so the retry succeeds.
  await sandbox.scriptAnswers();
  await fireEvent.press(screen.getByRole("button", { name: "Try again" }));
  await screen.findByText("FRA");
});

test("with the permission the nearest airports are offered at once", async () => {
  answerPermission("granted");
  jest.mocked(getUserLocation).mockResolvedValue(kassel);
  await openOrigins();
  await screen.findByText("Nearby airports");
  expect(screen.queryByText("Search in the current vicinity")).toBeNull();
  // The airports of the route are asked for as well, so the request is picked by its position.
  const asked = (await sandbox.takeRequests()).find(({ query }) => "geoLocation" in query);
  // Query values arrive as text, and the position is written with six decimals: 51.3 becomes
  // "51.300000".
  expect(asked?.query).toEqual({
    geoLocation: "51.300000,9.500000",
    geoLocationRadius: "250",
    limit: "3",
  });
  expect(getCategories()).toContain("location_access_granted");
});

test("nearby airports stay while those of another position can't be loaded", async () => {
  const onFocus: (() => void)[] = [];
  // Keeps the focus listeners, so the test can bring the app to the foreground itself. The object
  // returned has a remove, which is called on unmounting.
  jest.spyOn(AppState, "addEventListener").mockImplementation((event, listener) => {
    if (event === "focus") onFocus.push(listener as () => void);
    return { remove() {} };
  });
  answerPermission("granted");
  // Valid for one lookup only; the next one gets the position set further down.
  jest.mocked(getUserLocation).mockResolvedValueOnce(kassel);
  await openOrigins();
  await screen.findByText("Nearby airports");

  await sandbox.scriptAnswers({ path: airportsPath, status: 503 });
  jest.mocked(getUserLocation).mockResolvedValue({ latitude: 48, longitude: 11 });
  // Coming back to the app makes it read the position again, and the new position needs a request
  // that now fails.
  await act(async () => {
    for (const report of onFocus) report();
  });
  await screen.findByText(/loading nearby airports/);
  // The title shows that the ids of the first position are still in use beside the error.
  expect(screen.getByText("Nearby airports")).toBeOnTheScreen();
  jest.restoreAllMocks();
});

test("nearby airports that can't be loaded are looked for again by hand", async () => {
  await openOrigins();
  await screen.findByText("FRA");
  // The airports of departure are loaded by now, so only the request for nearby ones fails and the
  // list stays.
  await sandbox.scriptAnswers({ path: airportsPath, status: 503 });
  answerPermission("granted");
  jest.mocked(getUserLocation).mockResolvedValue(kassel);
  await turnOn();
  await screen.findByText(/loading nearby airports/);
  expect(screen.getByText("Airports in Germany")).toBeOnTheScreen();

  await sandbox.scriptAnswers();
  await fireEvent.press(screen.getByRole("button", { name: "Try again" }));
  await screen.findByText("Nearby airports");
  // Once for the switch and once for the retry, which reads the position anew.
  expect(getUserLocation).toHaveBeenCalledTimes(2);
});

test("a position that can't be read is told, and the switch is off again", async () => {
  await openOrigins();
  // Granted only after opening. Had it been so before, the switch wouldn't be there to turn on.
  answerPermission("granted");
  jest.mocked(getUserLocation).mockRejectedValue(new Error("no signal"));
  await turnOn();
  await waitFor(() => expect(showNotice).toHaveBeenCalledTimes(1));
  expect(isOn()).toBe(false);
});

test("far from every airport the usual ones are offered", async () => {
  answerPermission("granted");
  // A point in the Atlantic, with no airport inside the radius. The empty answer brings the banner
  // and leaves the usual list.
  jest.mocked(getUserLocation).mockResolvedValue({ latitude: 0, longitude: -30 });
  await openOrigins();
  await screen.findByText(/no airports within a 250 km radius/);
  await screen.findByText("Airports in Germany");
});

// The time tells a refusal by hand from one without a question. Going from denied to blocked after
// 900 ms brings no dialog, while the same change after 0 ms does. A permission blocked from the
// start brings it even after 900 ms.
test.each<[PermissionResult, PermissionResult, number, asks: boolean]>([
  ["denied", "denied", 0, false],
  ["denied", "blocked", 900, false],
  ["denied", "blocked", 0, true],
  ["blocked", "blocked", 900, true],
])("%s before, %s after %i ms: the settings are offered: %s", async (before, after, time, asks) => {
  answerPermission(before);
  await openOrigins();
  expect(getCategories()).toContain("location_access_deny");
  const start = performance.now();
  // The clock moves on by the time of the case while the request runs, so the test measures it
  // without really waiting.
  jest.mocked(locationPermission.request).mockImplementation(async () => {
    jest.spyOn(performance, "now").mockReturnValue(start + 10_000 + time);
    return after;
  });
  // Holds the clock still from before the switch is turned, so the request alone accounts for the
  // difference.
  jest.spyOn(performance, "now").mockReturnValue(start + 10_000);
  await turnOn();
  await waitFor(() => expect(locationPermission.request).toHaveBeenCalled());
  // Gives back the real clock before the results are looked at.
  jest.restoreAllMocks();

  expect(showDialog).toHaveBeenCalledTimes(asks ? 1 : 0);
  if (asks) {
    // While the dialog is open the switch stays on; its first button turns it off.
    expect(isOn()).toBe(true);
    await act(async () => jest.mocked(showDialog).mock.lastCall?.[0].buttons?.[0]?.onPress?.());
  }
  expect(isOn()).toBe(false);
  // Without a permission the position must not be read in any of the cases.
  expect(getUserLocation).not.toHaveBeenCalled();
});
