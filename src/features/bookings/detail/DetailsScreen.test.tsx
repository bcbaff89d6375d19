/*
 * Renders the details screen in a real stack navigator with bookings loaded from a sandbox, and
 * follows what a user can see and press. The screen's neighbours are replaced by a component that
 * prints its route, so navigation is checked by reading text. Clipboard, notices and calendar are
 * mocked, while store, queries and requests run as usual. Opening a trip waits until its queries
 * have settled, and the clean-up after each test empties the query cache they share.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, cleanup, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { wait } from "@/common/wait";
import { i18n, languageReady } from "@/i18n/i18n";
import { queryClient } from "@/services/backend/queryClient";
import { calendar } from "@/services/platform/calendar";
import { copyText } from "@/services/platform/clipboard";
import { showNotice } from "@/services/platform/notice";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { removeBooking } from "../removeBooking";
import { connectTrips } from "../testing/connectTrips";
import { createBookingsStore } from "../testing/createBookingsStore";
import { DetailsScreen } from "./DetailsScreen";

jest.mock("@/services/platform/clipboard", () => ({ copyText: jest.fn(async () => {}) }));
jest.mock("@/services/platform/notice", () => ({ showNotice: jest.fn() }));
// The permission counts as granted, so events are handed over without a prompt.
jest.mock("@/services/platform/calendar", () => ({
  calendar: { permission: { check: async () => "granted" }, addEvents: jest.fn(async () => {}) },
}));

/**
 * Routes that the screen may lead to; each has to be registered for the navigator to accept it.
 */
const otherPlaces = [
  "booking-detail>flight-details",
  "online-check-in",
  "apis>entry",
  "apis>contact-detail",
  "e-journal",
  "new-plane",
];

const Stack = createNativeStackNavigator();

interface Route {
  route: { name: string; params?: object };
}
/**
 * Prints the parameters as JSON, so the tests must list keys in the same order as the screen does.
 * A route without parameters ends in "undefined", which is why the list is matched by its
 * beginning.
 */
const Place = ({ route }: Route) => (
  <Text>{`at ${route.name} ${JSON.stringify(route.params)}`}</Text>
);

let sandbox: Awaited<ReturnType<typeof connectTrips>>;
beforeAll(async () => {
  await languageReady;
  // The tests look for English labels, so the language is fixed before anything is rendered.
  await i18n.changeLanguage("en-GB");
  sandbox = await connectTrips();
});
// The screen is unmounted before the cache is emptied, so no mounted query is left behind.
// Clearing the mocks drops their recorded calls but keeps their implementations.
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  jest.clearAllMocks();
});

const whenSettled = () =>
  act(async () => {
    // Waits at least once before looking, since queries that start on mount may not be counted
    // yet, and then repeats until none is fetching.
    do await wait(10);
    while (queryClient.isFetching() > 0);
  });

/**
 * Loads the trip into one store and shows it from a second, so that a test can alter the booking
 * before the screen sees it. What the change returns replaces whole top-level fields; nested ones
 * have to be spread by the caller.
 */
const open = async (trip: string, change: (booking: BookingRetrieval) => object = () => ({})) => {
  const source = createBookingsStore();
  await sandbox.addTrip(trip, source);
  const [booking] = source.getState().bookings.data;
  if (!booking) throw new Error(`The trip "${trip}" has not been added.`);
  const { store, ...access } = createBookingsStore({ ...booking, ...change(booking) });
  // Drops the requests made for loading, so that a test sees only those the screen causes.
  await sandbox.takeRequests();

  // The list lies beneath the details, which gives the screen somewhere to go back to.
  await renderScreen(
    store,
    <Stack.Navigator>
      <Stack.Screen name="list" component={Place} />
      <Stack.Screen name="booking-detail" component={DetailsScreen as never} />
      {otherPlaces.map((name) => (
        <Stack.Screen key={name} name={name} component={Place} />
      ))}
    </Stack.Navigator>,
    {
      initialState: {
        routes: [
          { name: "list" },
          { name: "booking-detail", params: { bookingRef: booking.bookingRef } },
        ],
      },
    },
  );
  await whenSettled();
  return { ...access, booking };
};

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
const showPassengers = () => fireEvent.press(screen.getByRole("tab", { name: "Passengers" }));

test("flights are numbered through all journeys, and each leads to its own details", async () => {
  const { booking } = await open("partner");
  // The text node's content is read as one string; its first eight characters are "Flight " and
  // the digit.
  const titles = screen.getAllByText(/^Flight \d - /).map(({ props }) => props.children);
  expect(titles.map((title) => title.slice(0, 8))).toEqual([1, 2, 3, 4].map((n) => `Flight ${n}`));

  // The third button is the first flight of the second journey: its indices start again at 1 and
  // 0, while the position number runs on to 3.
  const [, , third] = screen.getAllByRole("button", { name: "Manage my booking" });
  await fireEvent.press(third as never);
  const params = {
    journeyIndex: 1,
    segmentIndex: 0,
    flightPositionNumber: 3,
    bookingRef: {
      lastName: booking.surname,
      reference: booking.bookingRef,
      departure: booking.flightDate,
    },
  };
  expect(
    screen.getByText(`at booking-detail>flight-details ${JSON.stringify(params)}`),
  ).toBeOnTheScreen();
});

test("a cancelled booking says so and can't be changed", async () => {
  // The details are spread, so the flights stay and only the mark is added.
  await open("partner", ({ bookingDetails }) => ({
    bookingDetails: { ...bookingDetails, isCancelled: true },
  }));
  expect(screen.getByText("Booking has been cancelled")).toBeOnTheScreen();
  expect(screen.queryByRole("button", { name: "Manage my booking" })).toBeNull();
});

// Each trip shows two flights but only one "Cancelled", so the mark must sit on the flight and not
// on the whole booking.
test.each([
  ["cancelled-ahead", "DUS - LCA", "Düsseldorf", "Larnaca"],
  ["flight-cancelled", "HAM - KGS", "Hamburg", "Kos"],
])(
  "%s: the cancelled flight names the trip and is marked, and nobody can check in for it",
  async (trip, title, origin, destination) => {
    await open(trip);
    expect(screen.getByRole("header", { name: title })).toBeOnTheScreen();
    expect(screen.getByRole("header", { name: origin })).toBeOnTheScreen();
    expect(screen.getByRole("image", { name: destination })).toBeOnTheScreen();
    expect(screen.getAllByText("Cancelled")).toHaveLength(1);
    expect(screen.getAllByText(/^Flight \d - /)).toHaveLength(2);
    expect(screen.queryByRole("button", { name: "Check-in" })).toBeNull();
  },
);

test("a flight that still waits after its scheduled time can be changed", async () => {
  await open("still-waiting");
  expect(screen.getByRole("button", { name: "Manage my booking" })).toBeOnTheScreen();
});

test.each([
  ["late", "still-waiting"],
  ["after a cancelled one", "feeder-cancelled"],
])("a flight %s has its check-in", async (_case, trip) => {
  await open(trip);
  expect(screen.getByRole("button", { name: "Check-in Overview" })).toBeOnTheScreen();
});

test("a booking removed meanwhile leads back to the list", async () => {
  const { dispatch, booking } = await open("family");
  // Removed through the store while the screen is open, as no button of this screen is involved.
  await act(() => dispatch(removeBooking(booking.bookingRef)));
  expect(screen.getByText(/^at list/)).toBeOnTheScreen();
});

test("a journey of two flights goes to the calendar at once, flight by flight", async () => {
  const { booking } = await open("partner");
  // Gives the sheet time to move before the next press or check.
  const sheetSettled = () => act(() => wait(300));
  await fireEvent.press(screen.getByRole("link", { name: "Add to calendar" }));
  await sheetSettled();
  await fireEvent.press(screen.getByText(/^PUJ - VIE - /));
  await sheetSettled();

  // The first journey is skipped: the choice pressed above, from PUJ to VIE, is the second.
  const [, wayBack] = booking.bookingDetails?.items[0]?.flightJourneys ?? [];
  const [first, second] = wayBack?.segments ?? [];
  // One call with both events in one list, not a call for each flight. The first event leads to
  // Frankfurt, where the flight lands, and not to the journey's end.
  expect(jest.mocked(calendar.addEvents).mock.calls).toEqual([
    [
      [
        {
          title: `Skarvo Flight ${first?.flightNumber}, To Frankfurt [FRA]`,
          description: "Punta Cana",
          startDate: first?.departure,
          endDate: first?.arrival,
        },
        expect.objectContaining({ startDate: second?.departure }),
      ],
    ],
  ]);
});

test("a bag's number is copied, and only then called copied", async () => {
  const { getState } = await open("checked-in");
  const [copy] = screen.getAllByRole("button", { name: /^Copy bag tag \d+$/ });
  // Only the first attempt fails; the second press falls back to the mock that succeeds.
  jest.mocked(copyText).mockRejectedValueOnce(new Error("not allowed"));
  await fireEvent.press(copy as never);
  // The failure must be told by a notice, without the banner that claims success.
  expect(getState().ui.pendingBannerNotifications).toEqual([]);
  expect(jest.mocked(showNotice).mock.lastCall?.[0].message).toMatch(/something went wrong/);

  await act(() => wait(600));
  await fireEvent.press(copy as never);
  // What was copied is compared with the screen, so the number handed over must be the one shown.
  const [number] = jest.mocked(copyText).mock.lastCall ?? [];
  expect(screen.getByText(String(number))).toBeOnTheScreen();
  expect(getState().ui.pendingBannerNotifications).toEqual([{ message: "Copied" }]);
});

test("everybody but an infant can be checked in from the passengers' face", async () => {
  const { booking } = await open("family");
  await showPassengers();
  expect(screen.getByText("Infant Jonah Bergström")).toBeOnTheScreen();
  // The first button found is set aside; the three that remain are the passengers', and the infant
  // has none.
  const [, ...ofPassengers] = screen.getAllByRole("button", { name: "Check-in" });
  expect(ofPassengers).toHaveLength(3);

  await fireEvent.press(ofPassengers[0] as never);
  const params = JSON.stringify({ bookingRef: booking.bookingRef });
  expect(screen.getByText(`at online-check-in ${params}`)).toBeOnTheScreen();
});

test.each([
  ["Add passenger information", "apis>entry"],
  ["Enter contact details", "apis>contact-detail"],
])("days before the flight, %s leads to %s", async (button, place) => {
  const { booking } = await open("one-way");
  await showPassengers();
  await press(button);
  const params = JSON.stringify({ bookingRef: booking.bookingRef });
  expect(screen.getByText(`at ${place} ${params}`)).toBeOnTheScreen();
});

test("an old check-in status is asked for once", async () => {
  // Only the time of the last update is made old, which is enough to have the status asked for
  // again.
  const { getState } = await open("checked-in", () => ({ _lastUpdated: "2020-01-01T00:00:00Z" }));
  await act(() => wait(100));
  const paths = (await sandbox.takeRequests()).map(({ path }) => path);
  // Loading requests were dropped before rendering, so this single one comes from the screen. A
  // second would mean that the refreshed booking still counted as old.
  expect(paths.filter((path) => path.endsWith("/ocistatus"))).toHaveLength(1);
  expect(getState().bookings.data[0]?._lastUpdated).not.toMatch(/^2020/);
});
