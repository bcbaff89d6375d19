/*
 * Tests the web check-in from the booking to the screens it leads to, with a sandbox as the
 * backend and a mock in place of the web page. The mock keeps the props it was last drawn with, so
 * a test reads the address from them and speaks as the page through onMessage. What follows is
 * checked in the store, in the texts of the plain screens around it, and in the calls to logging
 * and analytics. A test begins with openCheckIn, which fetches a booking, opens the screen and
 * clears those calls.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { fetchBooking } from "@/features/bookings";
import { i18n, languageReady } from "@/i18n/i18n";
import { ModalScreen, StackScreen, TabScreen } from "@/navigation/routeNames";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { trackFeatureUse } from "@/services/platform/analytics";
import { logError } from "@/services/platform/logging";
import { requestCameraPermission } from "@/services/platform/permissions";
import type { WebPageProps } from "@/services/platform/webPage";
import type { AppDispatch } from "@/state/RootState";
import { navigate, navigationRef } from "@/ui/navigation/navigationRef";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { createCheckInStore } from "../testing/createCheckInStore";
import { LegacyOnlineCheckinScreen } from "./LegacyOnlineCheckinScreen";

// The rest of the module stays real, as the screen takes EventAction and EventCategory from it.
jest.mock("@/services/platform/analytics", () => ({
  ...jest.requireActual("@/services/platform/analytics"),
  trackFeatureUse: jest.fn(),
}));
jest.mock("@/services/platform/logging", () => ({
  ...jest.requireActual("@/services/platform/logging"),
  logError: jest.fn(),
}));
jest.mock("@/services/platform/consent", () => ({ getUserSessionData: async () => "" }));
jest.mock("@/services/platform/permissions", () => ({ requestCameraPermission: jest.fn() }));

/**
 * The prefix "mock" is needed: jest lifts jest.mock above the other code and lets a factory use
 * outer variables only under such names.
 */
let mockPage: WebPageProps | undefined;
const mockRun = jest.fn();
jest.mock("@/services/platform/webPage", () => ({
  WebPage: (props: WebPageProps) => {
    // Gives the bridge's ref a handle whose one method is mockRun, so scripts meant for the page
    // are recorded and not run.
    jest
      .requireActual("react")
      .useImperativeHandle(props.ref, () => ({ injectJavaScript: mockRun }));
    mockPage = props;
    return null;
  },
}));

const Stack = createNativeStackNavigator();
/**
 * Writes its route's name and params as text, so that a test sees where the navigation led and
 * with what.
 */
const Elsewhere = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params)}`}</Text>
);
const otherScreens = [TabScreen.TRAVEL, ModalScreen.BoardingPasses, ModalScreen.GeneralMessage];

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  await languageReady;
  sandbox = await connectSandbox();
});
// Sandbox and mockPage are shared by the tests. Without the reset one test's configuration would
// reach the next, and openCheckIn would take the old page for the new one.
beforeEach(async () => {
  await sandbox.control("POST", "/reset");
  await sandbox.configure({});
  mockPage = undefined;
});

const getTrip = async (name: string) => {
  const trips: Record<"name" | "bookingCode" | "lastName" | "departureDate", string>[] = await (
    await sandbox.control("GET", "/trips")
  ).json();
  const trip = trips.find((one) => one.name === name);
  if (!trip) throw new Error(`The sandbox has no trip "${name}".`);
  return trip;
};

const openCheckIn = async (tripName = "family") => {
  const store = createCheckInStore();
  const { bookingCode, lastName, departureDate } = await getTrip(tripName);
  // The booking has to be in the store first, because findCheckInPage gives no address without a
  // surname and a reservation code.
  await (store.dispatch as AppDispatch)(
    fetchBooking({
      lastName: { value: lastName },
      bookingRef: { value: bookingCode },
      deptDate: { value: departureDate },
    }),
  ).unwrap();
  await sandbox.takeRequests();

  await renderScreen(
    store,
    <Stack.Navigator>
      <Stack.Screen name="root">{() => null}</Stack.Screen>
      <Stack.Screen
        name={StackScreen.LegacyOnlineCheckin}
        component={LegacyOnlineCheckinScreen as never}
      />
      {otherScreens.map((name) => (
        <Stack.Screen key={name} name={name} component={Elsewhere as never} />
      ))}
    </Stack.Navigator>,
  );
  await act(async () => navigate(StackScreen.LegacyOnlineCheckin, { bookingRef: bookingCode }));
  await waitFor(() => expect(mockPage).toBeDefined());
  jest.mocked(logError).mockClear();
  // The start was tracked when the screen mounted; clearing it leaves the tests with what happens
  // afterwards.
  jest.mocked(trackFeatureUse).mockClear();
  return {
    bookingCode,
    getPasses: () => store.getState().boardingpasses.boardingPasses,
  };
};

const goBack = () => act(async () => navigationRef.goBack());
const say = (message: unknown) => act(async () => mockPage?.onMessage?.(message as string));
/**
 * The action is the second argument of trackFeatureUse; the category before it is skipped.
 */
const getActions = () => jest.mocked(trackFeatureUse).mock.calls.map(([, action]) => action);

const pass = { flight: "QV1504", eTicket: "1", departureDate: "05MAR 2045" };
const passenger = { firstName: "Miriam", lastName: "Bergström", bookingReference: "KXWQTB" };

test("the address carries name, reservation code and market, and stays while the page is used", async () => {
  await sandbox.configure({ link_oci: "https://a.example/<lang>/<market>?n=<surname>&id=<id>" });
  await i18n.changeLanguage("de-DE");
  await openCheckIn();
  // The surname passes through encodeURIComponent, which turns "ö" into %C3%B6.
  const address = "https://a.example/de/<market>?n=Bergstr%C3%B6m&id=KXWQTB";
  expect(mockPage?.uri).toBe(address);

  // Language and then configuration change under the open page. Either could lead to another
  // address, but useCheckInPage keeps returning the one it found first.
  await act(async () => {
    await i18n.changeLanguage("en-GB");
  });
  await act(() => sandbox.configure({ link_oci: null }));
  expect(mockPage?.uri).toBe(address);
});

test("passes are stored, unreadable entries recorded, and the booking's passes open", async () => {
  const { bookingCode, getPasses } = await openCheckIn();
  // Four of the eight entries are kept: the third, the sixth with its one readable pass, and both
  // called Tomás. JSON drops the undefined firstName of the third, which is stored as an empty
  // text, and the null reference is stored as KXWQTB.
  const checkinData = [
    null,
    7,
    { ...passenger, firstName: undefined, passes: [pass] },
    { ...passenger, passes: "none" },
    { ...passenger, passes: [] },
    { ...passenger, passes: [null, pass] },
    { ...passenger, firstName: "Tomás", bookingReference: null, passes: [pass] },
    { ...passenger, firstName: "Tomás", passes: [{ ...pass, eTicket: "2" }] },
  ];
  // Wrapped twice: the bridge parses it to a string, which is no camera request, and hands the
  // message on; deepParseJson then parses until it reaches the object.
  await say(JSON.stringify(JSON.stringify({ checkinData })));

  expect(getPasses()).toMatchObject([
    { firstName: "", bookingReference: "KXWQTB" },
    { firstName: "Miriam", bookingReference: "KXWQTB" },
    { firstName: "Tomás", bookingReference: "KXWQTB" },
    { firstName: "Tomás", bookingReference: "KXWQTB" },
  ]);
  expect(logError).toHaveBeenCalledTimes(2);
  // The log may tell that something was unreadable, but not whose it was.
  expect(JSON.stringify(jest.mocked(logError).mock.calls)).not.toMatch(/Miriam|Bergstr|QV1504/);
  expect(screen.getByText('more>boarding-passes {"bookingRef":"KXWQTB"}')).toBeOnTheScreen();

  // The booking is opened before its passes, so going back from them leads to the booking and not
  // to the web page.
  await goBack();
  expect(screen.getByText(/^travel/)).toHaveTextContent(
    `travel {"screen":"booking-detail","params":{"bookingRef":"${bookingCode}"},"initial":false}`,
  );
});

test("without a pass the passenger hears that the check-in has worked", async () => {
  const { getPasses } = await openCheckIn();
  // An empty list and no list at all are both valid answers: nothing is logged, and the message is
  // shown in place of the passes.
  await say(JSON.stringify({ checkinData: [{ ...passenger, passes: [] }, passenger] }));
  expect(screen.getByText(/Online Check-in successful.*not yet been issued/)).toBeOnTheScreen();
  expect(getPasses()).toEqual([]);
  expect(logError).not.toHaveBeenCalled();
});

// The number says how many errors are logged. Text that isn't JSON is dropped in the bridge, hence
// 0. The others parse and are handed on, but deepParseJson finds no list in them and throws, which
// useCheckInResult logs once.
test.each([
  ["no JSON", 0],
  ["null", 1],
  ["3", 1],
  ['"Bergström"', 1],
  ["[]", 1],
  ['{"checkinData":null}', 1],
  ['{"checkinData":{"length":1}}', 1],
])("the message %s changes nothing on the screen", async (message, failures) => {
  const { getPasses } = await openCheckIn();
  await say(message);
  const recorded = jest.mocked(logError).mock.calls.map(([{ error }]) => String(error));
  expect(recorded).toHaveLength(failures);
  expect(recorded.join()).not.toContain("Bergström");
  expect(getPasses()).toEqual([]);
  expect(screen.queryByText(/^(travel|more|general)/)).toBeNull();
});

test("leaving tells analytics whether there was a result, and refreshes the bookings", async () => {
  await openCheckIn();
  await goBack();
  expect(getActions()).toEqual(["cancelled"]);
  // The refresh is dispatched at unmount and awaited by nobody, so its request may come a little
  // later.
  await waitFor(async () =>
    expect((await sandbox.takeRequests()).map(({ path }) => path)).toContainEqual(
      expect.stringContaining("/booking"),
    ),
  );

  await openCheckIn();
  // An empty list is a result too: "complete" is tracked as it arrives, and the unmount then adds
  // no "cancelled".
  await say(JSON.stringify({ checkinData: [] }));
  // Other screens lie over the check-in by now, so going back once wouldn't unmount it.
  await screen.unmount();
  expect(getActions()).toEqual(["complete"]);
});

test("the page gets its answer about the camera, under a plain name only", async () => {
  await openCheckIn();
  jest.mocked(requestCameraPermission).mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  await say('{"functionName":"showAnswer"}');
  await say('{"functionName":"$_2"}');
  // The name becomes part of a script, so none of these may pass isFunctionName. Even "a" with a
  // line break fails, since $ without the m flag matches at the very end alone.
  for (const functionName of ["a;steal()", "2a", "a.b", "a\n", { a: 1 }]) {
    await say(JSON.stringify({ functionName }));
  }
  expect(mockRun.mock.calls).toEqual([
    ["safeTravel.showAnswer(true);"],
    ["safeTravel.$_2(false);"],
  ]);
  // A camera request is no result, so it must not be tracked as a completed check-in.
  expect(getActions()).toEqual([]);
});

test("without an address there is another try in place of an empty page", async () => {
  const { bookingCode } = await openCheckIn();
  // An open screen keeps the address it has found, so it is closed before the address is taken
  // away.
  await goBack();
  // Unmounting leaves the last props in place, so they are cleared by hand.
  mockPage = undefined;
  await act(() => sandbox.configure({ link_oci: "" }));
  await act(async () => navigate(StackScreen.LegacyOnlineCheckin, { bookingRef: bookingCode }));
  expect(mockPage).toBeUndefined();

  // The sandbox has its address again, but the screen learns of it when the button fetches the
  // configuration.
  await sandbox.control("POST", "/reset");
  await fireEvent.press(screen.getByRole("button", { name: "Try again" }));
  await waitFor(() => expect(mockPage?.uri).toContain("id=KXWQTB"));
});
