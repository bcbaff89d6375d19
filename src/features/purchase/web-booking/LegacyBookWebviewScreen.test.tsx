/*
 * Runs the booking screen in a store and navigator, with the web page replaced by a fake that only
 * keeps its props. A test opens the screen through open or openPage, then plays the website: say
 * delivers a message, visit a navigation state. What the app makes of it is read from the store,
 * the rendered texts and the mocked tracking and logging calls. The fake's last props and the
 * mocks are shared by the tests and reset before each one.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { configureStore } from "@reduxjs/toolkit";
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { boardingPassSlice } from "@/features/boarding-passes";
import { bookingHistorySlice, bookingsSlice } from "@/features/bookings";
import { connectTrips } from "@/features/bookings/testing/connectTrips";
import { flightSearchSlice } from "@/features/flight-search";
import { i18n, languageReady } from "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import { getValidAccessToken } from "@/services/backend/guest-account/getValidAccessToken";
import { createCart } from "@/services/backend/testing/createCart";
import { EventAction, trackFeatureUse } from "@/services/platform/analytics";
import { appShouldTrackUser } from "@/services/platform/consent";
import { logError } from "@/services/platform/logging";
import type { WebPageProps, WebPageState } from "@/services/platform/webPage";
import { systemSlice } from "@/state/system/systemSlice";
import { uiSlice } from "@/state/ui/uiSlice";
import { navigate } from "@/ui/navigation/navigationRef";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { LegacyBookWebviewScreen } from "./LegacyBookWebviewScreen";

jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: jest.fn(),
}));
jest.mock("@/services/platform/analytics", () => ({
  ...jest.requireActual("@/services/platform/analytics"),
  trackFeatureUse: jest.fn(),
}));
jest.mock("@/services/platform/consent", () => ({
  appShouldTrackUser: jest.fn(),
  getUserSessionData: async () => "",
}));
jest.mock("@/services/platform/logging", () => ({
  ...jest.requireActual("@/services/platform/logging"),
  logError: jest.fn(),
}));

jest.mock("react-native-webview", () => ({}));

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock".
 */
let mockPage: WebPageProps | undefined;
const mockGoBack = jest.fn();
jest.mock("@/services/platform/webPage", () => ({
  ...jest.requireActual("@/services/platform/webPage"),
  // Rendering nothing, it hands the tests its latest props and gives the screen a handle whose
  // goBack can be counted. React is required inside because the factory can't reach the file's
  // imports.
  WebPage: (props: WebPageProps) => {
    jest.requireActual("react").useImperativeHandle(props.ref, () => ({ goBack: mockGoBack }));
    mockPage = props;
    return null;
  },
}));

const Stack = createNativeStackNavigator();
const Travel = ({ route }: { route: { params?: object } }) => (
  <Text>{`Tabs ${JSON.stringify(route.params)}`}</Text>
);

let sandbox: Awaited<ReturnType<typeof connectTrips>>;
beforeAll(async () => {
  await languageReady;
  sandbox = await connectTrips();
});
beforeEach(async () => {
  await sandbox.configure({ search_and_book: "https://localhost/<market>/b/<market>" });
  await i18n.changeLanguage("en-GB");
  jest.mocked(getValidAccessToken).mockResolvedValue("a.b~c");
  jest.mocked(appShouldTrackUser).mockResolvedValue(true);
  // Forgets the recorded calls but keeps the answers set just above. Those are set anew for each
  // test because some tests replace them.
  jest.clearAllMocks();
  // Otherwise openPage would be content with the page of the test before.
  mockPage = undefined;
});
afterEach(cleanup);

const open = async () => {
  const flightSearch = flightSearchSlice.getInitialState();
  const selectedData = { ...flightSearch.selectedData, cart: createCart({ id: "cart 1" }) };
  const store = configureStore({
    reducer: {
      boardingpasses: boardingPassSlice.reducer,
      bookingHistory: bookingHistorySlice.reducer,
      bookings: bookingsSlice.reducer,
      flightSearch: flightSearchSlice.reducer,
      system: systemSlice.reducer,
      ui: uiSlice.reducer,
    },
    preloadedState: { flightSearch: { ...flightSearch, selectedData } },
  });
  await renderScreen(
    store,
    <Stack.Navigator>
      <Stack.Screen name={StackScreen.TabNavigation} component={Travel as never} />
      <Stack.Screen
        name={StackScreen.FlightSearchLegacyBookWebview}
        component={LegacyBookWebviewScreen}
      />
    </Stack.Navigator>,
  );
  await act(async () => navigate(StackScreen.FlightSearchLegacyBookWebview));
  return store;
};
const openPage = async () => {
  const store = await open();
  await waitFor(() => expect(mockPage).toBeDefined());
  return store;
};

/**
 * Strings go out as they stand, so that broken JSON can be sent too; anything else is serialised
 * first.
 */
const say = (message: unknown) =>
  act(async () =>
    mockPage?.onMessage?.(typeof message === "string" ? message : JSON.stringify(message)),
  );
const getActions = () => jest.mocked(trackFeatureUse).mock.calls.map(([, action]) => action);
const getRecords = () => JSON.stringify(jest.mocked(logError).mock.calls);

const describeTrip = async (name: string) => {
  const { lastName, bookingRef, deptDate } = await sandbox.getForm(name);
  return {
    lastName: lastName.value,
    bookingReference: bookingRef.value,
    departureDate: deptDate.value,
  };
};

test("the page gets the cart, a fresh token and the answer about tracking", async () => {
  await openPage();
  // Only the first placeholder of the configured address is filled in, and the query is
  // form-encoded: the space in "cart 1" becomes +, the ~ in the token %7E.
  expect(mockPage?.uri).toBe(
    "https://localhost/eu/b/<market>?cartId=cart+1&token=a.b%7Ec&lastActivePage=SUMMARY",
  );
  expect(getValidAccessToken).toHaveBeenCalledWith(true);
  expect(mockPage?.endScript).toContain("vmxcc=7;");
});

// A rejected answer is caught and counts as a refusal, so it can't keep the page from opening.
test.each([
  ["refused", async () => false],
  ["unknown", async () => Promise.reject(new Error("unreadable"))],
])("with tracking %s the page opens and is told so", async (_, answer) => {
  jest.mocked(appShouldTrackUser).mockImplementation(answer);
  await openPage();
  expect(mockPage?.endScript).toContain("vmxcc=0;");
});

// The address is checked before a token is requested, which is why the token mock must stay
// untouched.
test.each(["", "https://elsewhere.example/<market>", "http://pages.localhost/<market>"])(
  "to %j no token goes: there is an error, and a retry that finds the airline's pages",
  async (address) => {
    await sandbox.configure({ search_and_book: address });
    await open();
    await screen.findByText("Something went wrong");
    expect(getValidAccessToken).not.toHaveBeenCalled();
    // The retry fetches the configuration again before it builds the address, so this change is
    // what it gets to see.
    await sandbox.configure({ search_and_book: "https://localhost" });
    await fireEvent.press(screen.getByRole("button", { name: "Try again" }));
    await waitFor(() => expect(mockPage?.uri).toMatch(/^https:\/\/localhost\?cartId=/));
  },
);

test("a reported booking is added and shown on the Travel tab", async () => {
  const store = await openPage();
  const trip = await describeTrip("one-way");
  await say(trip);
  await screen.findByText('Tabs {"screen":"travel"}');
  expect(store.getState().bookings.data).toMatchObject([{ bookingRef: trip.bookingReference }]);
  expect(store.getState().ui.pendingBannerNotifications).toEqual([{ message: "Booking added " }]);
  expect(getActions()).toEqual([EventAction.START, EventAction.COMPLETE]);
});

// The booking is marked as finished before the app tries to load it. A failed load therefore
// leaves that mark in place, but ends before the banner, the COMPLETE event and the move to the
// Travel tab.
test("a reported booking that can't be loaded is bought all the same", async () => {
  const store = await openPage();
  const trip = await describeTrip("one-way");
  await say({ ...trip, lastName: "Nobody" });
  await waitFor(() => expect(getActions()).toEqual([EventAction.START, EventAction.FAILED]));
  expect(store.getState().ui.preventCloseStates.finishedBooking).toBe(true);
  expect(store.getState().bookings.data).toEqual([]);
  expect(mockPage?.uri).toContain("cartId");
});

// Each case ends without a booking code: text that is no JSON, JSON that is no record, or a record
// whose code is absent or, like 7, not a string.
test.each(["", "secret", "null", "[]", '{"bookingReference":7,"lastName":"secret"}', "{}"])(
  "the message %j is recorded without its content, and ignored",
  async (message) => {
    const store = await openPage();
    await say(message);
    expect(logError).toHaveBeenCalledTimes(1);
    expect(getRecords()).not.toContain("secret");
    expect(store.getState().ui.preventCloseStates.finishedBooking).not.toBe(true);
  },
);

const ERROR_PAGE = "https://localhost/eu/qma/error?code=500&cause=%5Bobject%20Object%5D";
const visit = (url: string, { loading = false, canGoBack = true } = {}) =>
  act(async () => mockPage?.onStateChange({ url, loading, canGoBack } as WebPageState));

// The handler compares the end of the address, so "&more" makes it another page, and it waits
// until loading is false. Of these visits just the last meets both conditions.
test("only the error page of a failed hand-off is left, once it has loaded", async () => {
  await openPage();
  await visit(ERROR_PAGE, { loading: true });
  await visit(`${ERROR_PAGE}&more`);
  expect(mockGoBack).not.toHaveBeenCalled();
  await visit(ERROR_PAGE);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

test.each([
  ["keeps failing", true],
  ["leaves nothing to go back to", false],
])(
  "a hand-off that %s ends in an error view, whose retry opens the pages anew",
  async (...given) => {
    const [, canGoBack] = given;
    await openPage();
    // One step back is allowed per mounted screen. This visit uses it up, so the next one must
    // give up; without history the first visit already does.
    if (canGoBack) await visit(ERROR_PAGE);
    await visit(ERROR_PAGE, { canGoBack });
    const retry = await screen.findByRole("button", { name: "Try again" });
    expect(mockGoBack).toHaveBeenCalledTimes(canGoBack ? 1 : 0);

    jest.mocked(getValidAccessToken).mockResolvedValue("newer");
    // Clearing the old props makes the wait below depend on a page rendered after the retry, with
    // the token requested for it.
    mockPage = undefined;
    await fireEvent.press(retry);
    await waitFor(() => expect(mockPage?.uri).toContain("token=newer"));
    expect(screen.queryByText("Something went wrong")).toBeNull();
  },
);
