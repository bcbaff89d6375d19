/*
 * Renders the booking list and the flight history on a store with the real reducers, and checks
 * what passengers see and can do there. The open function puts a screen at the root of a small
 * stack whose second screen prints its route params, so that a test can read where a press has
 * led. For the sheet, showOptions has to come before choose, which presses an entry that is
 * already on show; both wait for the sheet to come to rest. Texts are compared in English, so the
 * language is set before the tests run.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, screen, within } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { Alert, Text } from "react-native";
import { boardingPassSlice } from "@/features/boarding-passes";
import { i18n, languageReady } from "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import { systemSlice } from "@/state/system/systemSlice";
import { tID } from "@/ui/design-system/testIdentifiers";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { bookingHistorySlice } from "../bookingHistorySlice";
import { bookingsSlice } from "../bookingsSlice";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { createBooking } from "../testing/createBooking";
import { EntryScreen } from "./EntryScreen";
import { FlightHistory } from "./FlightHistory";

const Stack = createNativeStackNavigator();

/**
 * Prints its params, so that one text proves both that the screen opened and which booking it was
 * given.
 */
const Details = ({ route }: { route: { params?: object } }) => (
  <Text>{`details of ${JSON.stringify(route.params)}`}</Text>
);

/**
 * What the store holds before the screen is rendered. A list that is left out counts as empty.
 */
interface Stored {
  current?: BookingRetrieval[];
  archived?: BookingRetrieval[];
  isAddingToCac?: string[];
}

const open = async (
  root: ComponentType,
  { current = [], archived = [], isAddingToCac = [] }: Stored,
) => {
  const store = configureStore({
    reducer: {
      bookings: bookingsSlice.reducer,
      bookingHistory: bookingHistorySlice.reducer,
      boardingpasses: boardingPassSlice.reducer,
      system: systemSlice.reducer,
    },
    preloadedState: {
      bookings: { ...bookingsSlice.getInitialState(), data: current, isAddingToCac },
      bookingHistory: { data: archived },
    },
  });
  await renderScreen(
    store,
    <Stack.Navigator>
      <Stack.Screen name="root" component={root} />
      <Stack.Screen name={StackScreen.BookingOverviewDetails} component={Details} />
    </Stack.Navigator>,
  );
  return store;
};

/**
 * Falls back to the plain id where tID gives nothing.
 */
const getByID = (id: string) => screen.getByTestId(tID(id) ?? id);
const getJourney = () => screen.getByLabelText("Details for booking from Frankfurt to Palma");

/** The sheet takes a press, and then acts on it, once it has come to rest. */
const waitForSheet = () => act(() => new Promise((resolve) => setTimeout(resolve, 300)));

/** The entries of the sheet that the card's options open. */
const showOptions = async () => {
  await fireEvent.press(screen.getByRole("button", { name: "Booking options" }));
  await waitForSheet();
  // The names come back in the order of this list, not of the sheet, so the result tells which
  // entries exist but not where they stand.
  return ["Cancel", "Remove booking", "Flight details"].filter((name) =>
    screen.queryByRole("button", { name }),
  );
};

const choose = async (name: string) => {
  await fireEvent.press(screen.getByRole("button", { name }));
  await waitForSheet();
};

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});
// Takes back the spies on Alert and console.error, which would otherwise reach into later tests.
afterEach(() => jest.restoreAllMocks());

test("without bookings there is one button, in the card that says so", async () => {
  await open(EntryScreen, {});
  expect(screen.getByText("No upcoming flights")).toBeOnTheScreen();
  expect(screen.getAllByRole("button", { name: "Add booking manually" })).toHaveLength(1);
});

test.each([
  ["the journey", () => fireEvent.press(getJourney())],
  ["the options' third entry", () => showOptions().then(() => choose("Flight details"))],
])("%s leads to the booking's details", async (_what, press) => {
  await open(EntryScreen, { current: [createBooking()] });
  await press();
  expect(screen.getByText('details of {"bookingRef":"71000001"}')).toBeOnTheScreen();
});

test("in the flight history nothing leads to them", async () => {
  await open(FlightHistory, { archived: [createBooking()] });
  // The journey is drawn in the history too, so it can be pressed; the press just has nowhere to
  // lead.
  await fireEvent.press(getJourney());
  expect(screen.queryByText(/details of/)).toBeNull();
  expect(await showOptions()).toEqual(["Cancel", "Remove booking"]);
});

test("a booking leaves the history only, and only after a yes", async () => {
  // The mocked alert shows no dialog. The test plays the passenger by calling the handlers of the
  // buttons that were handed to it.
  const alert = jest.spyOn(Alert, "alert").mockReturnValue();
  // The same booking lies in both lists, so that the last expectation can show that the removal
  // left the current one alone.
  const store = await open(FlightHistory, {
    current: [createBooking()],
    archived: [createBooking()],
  });
  await showOptions();
  await choose("Remove booking");

  const [title, , buttons] = alert.mock.lastCall ?? [];
  expect([title, buttons?.map(({ text }) => text)]).toEqual(["Sure to delete?", ["Cancel", "Yes"]]);
  // Cancel comes first and has to leave the count at 1. Were Yes pressed first, the booking would
  // be gone and Cancel would prove nothing.
  await act(() => buttons?.[0]?.onPress?.());
  expect(screen.getByText("You have 1 booking")).toBeOnTheScreen();

  await act(() => buttons?.[1]?.onPress?.());
  expect(screen.getByText("You have 0 bookings")).toBeOnTheScreen();
  expect(store.getState().bookings.data).toHaveLength(1);
});

test("a cancelled booking says so, with its times struck out on both faces", async () => {
  const details = { isCancelled: true };
  await open(EntryScreen, { current: [createBooking({ journeys: [[30], [90]], details })] });
  // Of two faces, one is turned away and hidden from accessibility. Queries can pass over such
  // elements, so they are asked to include them.
  const hidden = { includeHiddenElements: true };
  expect(screen.getAllByText("Booking has been cancelled", hidden)).toHaveLength(2);
  const times = screen.getAllByTestId(/text_flightsummaryitem_departure_cancelled$/, hidden);
  expect(times).toHaveLength(2);
});

test.each([
  ["a flight", 1, "Cancelled", ["departure_cancelled", "arrival_cancelled"]],
  ["the second of two flights", 2, "QV1504: Cancelled", ["departure", "arrival_cancelled"]],
])("%s that is cancelled is marked, not the way back", async (_case, count, text, times) => {
  // With a count of 1 the way out is [30], a single flight; with 2 it is [30, 34]. The way back at
  // 90 stays the same.
  const journeys = [[30, 34].slice(0, count), [90]];
  const booking = createBooking({ journeys });
  const flights = booking.bookingDetails.items[0]?.flightJourneys?.[0]?.segments;
  // Cancels the last flight of the way out. If it is the only one, both times are struck out and
  // the text needs no flight name. If it is the second of two, the first still departs, so just
  // the arrival is struck out and describeCancelled puts the name in front: "QV1504: Cancelled".
  Object.assign(flights?.at(-1)?.legs[0] ?? {}, { operationalState: "CNL" });
  await open(EntryScreen, { current: [booking] });
  const hidden = { includeHiddenElements: true };
  // Comparing the whole list, and not just looking for the text, also proves that the way back
  // carries no such mark.
  expect(screen.getAllByText(/Cancelled$/, hidden).map(({ props }) => props.children)).toEqual([
    text,
  ]);
  expect(
    screen.getByLabelText(`Details for booking from Frankfurt to Palma, ${text}`),
  ).toBeOnTheScreen();
  for (const time of times) {
    // The $ at the end matters: without it, "departure" would match "departure_cancelled" as well.
    expect(screen.getByTestId(new RegExp(`text_flightsummaryitem_${time}$`))).toBeOnTheScreen();
  }
});

test("a card shows two journeys at most, and no options for what can't be retrieved", async () => {
  const details = { _notRetrievable: true };
  // Three journeys are given, but the one at 150 gets no tab.
  await open(EntryScreen, { current: [createBooking({ journeys: [[30], [90], [150]], details })] });
  expect(within(getByID("booking_card_widget_0")).getAllByRole("tab")).toHaveLength(2);
  expect(screen.queryByRole("button", { name: "Booking options" })).toBeNull();
  await fireEvent.press(getJourney());
  expect(screen.queryByText(/details of/)).toBeNull();
});

test("a card can't be turned while its booking is being refreshed", async () => {
  const current = [createBooking({ journeys: [[30], [90]] })];
  // The reference in isAddingToCac marks this booking as being refreshed, so the press on Inbound
  // below must leave Outbound selected.
  await open(EntryScreen, { current, isAddingToCac: ["71000001"] });
  await fireEvent.press(screen.getByRole("tab", { name: "Inbound" }));
  expect(screen.getByRole("tab", { name: "Outbound", selected: true })).toBeOnTheScreen();
});

test("a card that can't be drawn leaves the others, and comes back with better data", async () => {
  // React reports a component's error on the console even when a boundary catches it; the mock
  // keeps the expected one out of the output.
  jest.spyOn(console, "error").mockReturnValue();
  const broken = createBooking({ bookingRef: "1" });
  const [journey] = broken.bookingDetails.items[0]?.flightJourneys ?? [];
  // An origin with a German text alone is what this card fails on. The second booking keeps its
  // sound data.
  Object.assign(journey ?? {}, { originText: { de: "Frankfurt" } });
  const store = await open(EntryScreen, { current: [broken, createBooking({ bookingRef: "2" })] });
  expect(screen.getByText("Something went wrong")).toBeOnTheScreen();
  // The query throws if several elements match, so this also shows that exactly one card was
  // drawn.
  expect(getJourney()).toBeOnTheScreen();

  const refreshed = [createBooking({ bookingRef: "1" })];
  const meta = { archivedRefs: [], refreshed };
  // The outcome of a refresh is dispatched by hand, with its records in meta, so no request is
  // needed. New data for booking "1" has to bring its card back without the screen being opened
  // again.
  await act(() => store.dispatch({ type: "bookings/fetchBookings/fulfilled", meta }));
  expect(screen.queryByText("Something went wrong")).toBeNull();
  expect(screen.getByText("1")).toBeOnTheScreen();
});
