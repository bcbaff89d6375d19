/*
 * Renders the whole Home screen over a store filled with made-up bookings and checks which texts
 * appear. Bookings are described by the hours until their flights, so the results depend on the
 * distance to now and not on a date. `open` makes one booking of a single journey, while
 * `openBookings` takes bookings that a test has altered beforehand. Both give back the store,
 * through which later steps start and end a refresh after the clock has been moved. The query
 * client and the app state are shared by the tests and are reset after each.
 */
import { act, screen } from "@testing-library/react-native";
import { AppState } from "react-native";
import { createBooking } from "@/features/bookings/testing/createBooking";
import { createCheckInStore } from "@/features/check-in/testing/createCheckInStore";
import { i18n, languageReady } from "@/i18n/i18n";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { systemSlice } from "@/state/system/systemSlice";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { HomeScreen } from "./HomeScreen";

/**
 * A minute as a fraction of an hour, because bookings are made in hours: `49 - MINUTES` is 48
 * hours and 59 minutes.
 */
const MINUTES = 1 / 60;
/**
 * In milliseconds, for moving the clock; not to be mixed with `MINUTES`, which counts in hours.
 */
const HOUR = 3_600_000;

// The texts are looked up in English, so the language has to be loaded and set before the first
// screen is drawn.
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  await connectSandbox();
});
// `currentState` is assigned directly, which `restoreAllMocks` doesn't undo, so it is put back by
// hand.
afterEach(() => {
  AppState.currentState = "active";
  queryClient.clear();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** With the hours until each flight of a booking; every flight takes two. */
const open = (...hours: number[]) => openBookings(createBooking({ journeys: [hours] }));

const openBookings = async (...bookings: ReturnType<typeof createBooking>[]) => {
  const store = createCheckInStore(...bookings);
  await renderScreen(store, <HomeScreen />);
  return store;
};

const COUNTDOWN = "Hours";
const CARD = /^Gate: /;
const CONTACT = "Enter contact details";
/**
 * Makes a query find elements that are hidden from accessibility too. Where a text must be
 * missing, this makes the check stricter.
 */
const hidden = { includeHiddenElements: true };

// The pairs stand one minute on either side of a limit: below 49 hours the cards replace the
// countdown, below 25 hours the contact button goes. At -1 the flight left an hour ago and, taking
// two hours, is still in the air, so it hasn't landed.
test.each([
  [[49 + MINUTES], [COUNTDOWN], [CARD]],
  [[49 - MINUTES], [CARD, CONTACT], [COUNTDOWN]],
  [[25 + MINUTES], [CARD, CONTACT], []],
  [[25 - MINUTES], [CARD], [CONTACT]],
  [[-1], [CARD], [COUNTDOWN, "Flight is landed"]],
])("flights in %j hours show %j and not %j", async (hours, shown, missing) => {
  await open(...hours);
  for (const text of shown) {
    // Waiting for the expected texts comes first. Checked before the cards have loaded, the
    // missing texts would be missing for the wrong reason.
    expect((await screen.findAllByText(text, hidden)).length).toBeGreaterThan(0);
  }
  for (const text of missing) expect(screen.queryByText(text, hidden)).toBeNull();
});

test.each([
  ["has landed", undefined, 1],
  ["was cancelled", "CNL", 0],
])("another flight that %s says so", async (_case, operationalState, banners) => {
  // Without a layout the list draws nothing that stands before the current flight.
  const booking = createBooking({ journeys: [[-1, -5, 5]] });
  // The second flight left five hours ago and landed three hours ago, while the first is still
  // flying and the third leaves in five hours. So a single card can carry a banner, and it reads
  // either as landed or as cancelled.
  const leg = booking.bookingDetails.items[0]?.flightJourneys?.[0]?.segments[1]?.legs[0];
  Object.assign(leg ?? {}, { operationalState });
  await openBookings(booking);
  expect(await screen.findAllByText(CARD, hidden)).toHaveLength(3);
  expect(screen.queryAllByText("Flight is landed", hidden)).toHaveLength(banners);
  expect(screen.queryAllByText("Cancelled", hidden)).toHaveLength(1 - banners);
});

const getFirstLeg = ({ bookingDetails }: ReturnType<typeof createBooking>) =>
  bookingDetails.items[0]?.flightJourneys?.[0]?.segments[0]?.legs[0] ?? {};

test("a flight cancelled days ahead is no longer counted down to", async () => {
  // The second journey is there so that the missing "Days" proves more: Home doesn't skip to the
  // trip in 200 hours either.
  const booking = createBooking({ journeys: [[100], [200]] });
  Object.assign(getFirstLeg(booking), { isCancelled: true });
  Object.assign(booking.bookingDetails.paxes[0] ?? {}, { isDocs: true });
  await openBookings(booking);
  expect(screen.getByText("Cancelled")).toBeOnTheScreen();
  expect(screen.queryByText("Days")).toBeNull();
  expect(screen.queryByRole("button", { name: "Add passenger information" })).toBeNull();
});

test.each([
  ["the first of two flights", [0], "QV1504: Cancelled", 0],
  ["the onward flight", [1], "QV1504: Cancelled", 1],
  ["each flight", [0, 1], "Cancelled", 0],
])("when %s is cancelled days ahead, Home says so", async (_case, places, text, countdowns) => {
  // The first flight lands at hour 102 and the onward one leaves at hour 104. The places in the
  // table are indexes into these two flights.
  const booking = createBooking({ journeys: [[100, 104], [200]] });
  const flights = booking.bookingDetails.items[0]?.flightJourneys?.[0]?.segments ?? [];
  for (const place of places) Object.assign(flights[place]?.legs[0] ?? {}, { isCancelled: true });
  await openBookings(booking);
  // Comparing the list of all matches proves that there is one notice and that it names a flight
  // when just one of the two is cancelled.
  expect(screen.getAllByText(/Cancelled/).map(({ props }) => props.children)).toEqual([text]);
  expect(screen.queryAllByText("Days")).toHaveLength(countdowns);
});

/** A refresh as every return to the app starts one, with the clock moved past the landing. */
const landAndReturn = async (store: Awaited<ReturnType<typeof open>>) => {
  await screen.findByText(CARD);
  // The flight that left an hour ago is now three hours past its departure and one hour past its
  // landing.
  jest.useFakeTimers({ now: Date.now() + 2 * HOUR });
  // Dispatched by hand, so no request runs and the refresh stays open until `endRefresh`.
  await act(() => store.dispatch({ type: "bookings/fetchBookings/pending" }));
};
const endRefresh = (store: Awaited<ReturnType<typeof open>>) =>
  act(() =>
    store.dispatch({
      type: "bookings/fetchBookings/fulfilled",
      meta: { archivedRefs: [], refreshed: [] },
    }),
  );

test("whoever comes back after the landing is welcomed until the refresh has ended", async () => {
  const store = await openBookings(createBooking({ journeys: [[-1], [100]] }));
  await landAndReturn(store);
  expect(screen.getByText("Welcome to Palma")).toBeOnTheScreen();
  await endRefresh(store);
  expect(screen.getByText("Days")).toBeOnTheScreen();
});

test("whoever comes back after a cancelled flight finds the next one at once", async () => {
  const booking = createBooking({ journeys: [[-1], [100]] });
  Object.assign(getFirstLeg(booking), { isCancelled: true });
  await landAndReturn(await openBookings(booking));
  expect(screen.getByText("Days")).toBeOnTheScreen();
});

test("whoever changes planes finds the next flight at once", async () => {
  // After the two hours the first flight has landed and the second leaves in one hour, so there is
  // a connection instead of an arrival to welcome.
  const store = await open(-1, 3);
  await landAndReturn(store);
  expect(screen.queryByText("Welcome to Palma")).toBeNull();
  expect(screen.getAllByText(CARD, hidden)).toHaveLength(2);
});

test.each([
  ["active", "later"],
  ["background", "Welcome to Palma"],
] as const)(
  "after the last landing, in an app that is %s, whatever changes next brings up: %s",
  async (state, text) => {
    const store = await openBookings(
      createBooking({ journeys: [[-1]] }),
      createBooking({ bookingRef: "later", journeys: [[100]] }),
    );
    await screen.findByText(CARD);
    jest.useFakeTimers({ now: Date.now() + 2 * HOUR });
    AppState.currentState = state;
    // Stands for any change of the store: it has nothing to do with bookings, yet makes Home
    // choose its flight anew with the moved clock.
    await act(() => store.dispatch(systemSlice.actions.setNetworkState(true)));
    expect(screen.getByText(text)).toBeOnTheScreen();
  },
);
