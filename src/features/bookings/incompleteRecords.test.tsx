/*
 * Checks that one bad field in a stored or received record doesn't spoil the screens. A sandbox
 * trip is loaded into a real store and drawn on five screens at once; then the fields are changed
 * one after another. Stored records go through the app's own readers into a replaced state, fresh
 * ones come in as scripted answers to the usual loaders. After each change the visible texts are
 * searched for traces of trouble.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { combineReducers, configureStore } from "@reduxjs/toolkit";
import { act, cleanup, screen } from "@testing-library/react-native";
import { type ComponentType, Fragment } from "react";
import { changeField, listFields } from "@/common/testing/changeField";
import { boardingPassSlice, readBoardingPassStorePassenger } from "@/features/boarding-passes";
import { boardingPassesRoute, loadBoardingPassesAhead } from "@/features/boarding-passes/screens";
import { HomeScreen } from "@/features/home/screens";
import { inboxSlice, loadInboxMessages, readInboxEntry } from "@/features/inbox";
import { InboxScreen } from "@/features/inbox/screens";
import { i18n, languageReady } from "@/i18n/i18n";
import { queryClient } from "@/services/backend/queryClient";
import type { AppDispatch } from "@/state/RootState";
import { systemSlice } from "@/state/system/systemSlice";
import { uiSlice } from "@/state/ui/uiSlice";
import { drawWhenLoaded } from "@/ui/navigation/drawWhenLoaded";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { bookingHistorySlice } from "./bookingHistorySlice";
import { bookingsSlice } from "./bookingsSlice";
import { fetchBookings } from "./fetchBookings";
import { readBookingRetrieval } from "./records/BookingRetrieval";
import { getBookingAlphaNumericRef } from "./records/getBookingAlphaNumericRef";
import { DetailsScreen, TravelScreen } from "./screens";
import { connectTrips } from "./testing/connectTrips";

// Jest lifts this call above the imports, so the screens and loaders get the stub when they are
// first imported.
jest.mock("@/services/platform/deviceMessaging", () => ({
  deviceMessaging: { register: async () => {}, getToken: async () => "token", subscribe: () => {} },
}));

/** Every field is tried on all screens, which takes a small machine a while. */
jest.setTimeout(120_000);

const Stack = createNativeStackNavigator();

const reduce = combineReducers({
  bookings: bookingsSlice.reducer,
  bookingHistory: bookingHistorySlice.reducer,
  boardingpasses: boardingPassSlice.reducer,
  inbox: inboxSlice.reducer,
  system: systemSlice.reducer,
  ui: uiSlice.reducer,
});
type State = ReturnType<typeof reduce>;

/**
 * No slice knows this action; only the reducer of createStore below handles it.
 */
const replace = "test/replace";

const createStore = () =>
  configureStore({
    // The replacing action swaps the whole state at once, and all others go to the slices as
    // usual.
    reducer: (state: State | undefined, action: { type: string; payload?: State }) =>
      action.type === replace ? (action.payload as State) : reduce(state, action),
    // Both checks walk through the state on each action, which would add up over a run for every
    // field.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
  });

const screens = [
  HomeScreen,
  TravelScreen,
  DetailsScreen,
  boardingPassesRoute.component,
  InboxScreen,
] as ComponentType<{ route: object }>[];

let sandbox: Awaited<ReturnType<typeof connectTrips>>;
// The language is fixed because describeScreens looks for English words. The screens are loaded
// ahead, so that they can be drawn without waiting for their code.
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  sandbox = await connectTrips();
  await Promise.all([
    TravelScreen.load(),
    DetailsScreen.load(),
    InboxScreen.load(),
    loadBoardingPassesAhead(),
  ]);
});

afterEach(async () => {
  await cleanup();
  // The client is shared by the whole module, so answers kept from one test could otherwise serve
  // the next.
  queryClient.clear();
});

/** A trip for today with passes and a message, on all screens that show some of it. */
const openScreens = async () => {
  // Clears the sandbox of what an earlier test added, before this test adds its own.
  await sandbox.control("POST", "/reset");
  const store = createStore();
  const dispatch = store.dispatch as unknown as AppDispatch;
  await sandbox.addTrip("checked-in", { dispatch });
  // The push has to be sent before the inbox is loaded, or there would be no message to find.
  await sandbox.control("POST", "/push", { title: "Gate C04", body: "Go", code: "FCDLY" });
  await dispatch(loadInboxMessages());
  const state = store.getState();
  const [booking] = state.bookings.data;
  const [pass] = state.boardingpasses.boardingPasses;
  const [message] = state.inbox.entries;
  // Without all three records the tests would have nothing to damage, so this stops with a clear
  // reason.
  if (!booking || !pass || !message) throw new Error("A record is missing");

  // All screens share one navigator entry and get the same route, so a single render shows them
  // together.
  const drawScreens = (route: object) =>
    screens.map((Screen, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the screens stay where they are
      <Fragment key={place}>{drawWhenLoaded({ children: <Screen route={route} /> })}</Fragment>
    ));
  const params = { bookingRef: getBookingAlphaNumericRef(booking.bookingDetails) };
  await renderScreen(
    store,
    <Stack.Navigator>
      <Stack.Screen name="all">{() => drawScreens({ params })}</Stack.Screen>
    </Stack.Navigator>,
  );
  return {
    dispatch,
    state,
    booking,
    pass,
    message,
    /** As if the app had started with these records. */
    restore: (changes: Partial<State>) =>
      act(async () => {
        // Starts from the state as it was opened, not from the current one. Damage from an earlier
        // field is thus undone, and slices not named in the changes go back to their first
        // content.
        store.dispatch({ type: replace, payload: { ...state, ...changes } });
      }),
  };
};
type Opened = Awaited<ReturnType<typeof openScreens>>;

/**
 * Without this the queries would pass over elements hidden from accessibility, and with them any
 * trouble shown there.
 */
const hidden = { includeHiddenElements: true };

/** What no passenger should read, and whether the trip and its passes are still there. */
const describeScreens = ({ booking }: Opened) => ({
  trouble: screen
    .queryAllByText(/undefined|null|NaN|\[object|Invalid|went wrong/, hidden)
    .map(({ children }) => children.join("")),
  hasTrip: screen.queryAllByText(booking.bookingRef, hidden).length > 0,
  passes: screen.queryAllByTestId(/boarding_pass_\d$/, hidden).length,
  waysToPasses: screen.queryAllByText("Boarding pass(es)", hidden).length,
});

/**
 * A reader may give undefined for a record it can't use; that becomes an empty list rather than a
 * list holding undefined.
 */
const toList = <Entry,>(entry: Entry | undefined): Entry[] => (entry === undefined ? [] : [entry]);

// Each row names the record to damage and how the damaged one gets back into the state: through
// its reader, as stored data would.
test.each<[string, (opened: Opened) => [record: object, (changed: object) => Partial<State>]]>([
  [
    "booking",
    ({ state: { bookings }, booking }) => [
      booking,
      (changed) => ({ bookings: { ...bookings, data: toList(readBookingRetrieval(changed)) } }),
    ],
  ],
  [
    "pass",
    ({ state: { boardingpasses }, pass }) => [
      pass,
      (changed) => {
        const [, ...others] = boardingpasses.boardingPasses;
        // The changed pass takes the first place again, where it was picked from, and the others
        // stay untouched.
        const boardingPasses = [...toList(readBoardingPassStorePassenger(changed)), ...others];
        return { boardingpasses: { ...boardingpasses, boardingPasses } };
      },
    ],
  ],
  [
    "message",
    ({ state: { inbox }, message }) => [
      message,
      (changed) => ({ inbox: { ...inbox, entries: toList(readInboxEntry(changed)) } }),
    ],
  ],
])("whichever field of a stored %s is unreadable, all screens can be used", async (_, choose) => {
  const opened = await openScreens();
  const [record, toState] = choose(opened);
  for (const field of listFields(record)) {
    // An object stands where the field had its value, so code expecting a text, number or list
    // meets the wrong kind.
    await opened.restore(toState(changeField(record, field, { another: "kind" })));
    // The field is on both sides so that a failure names it. Only trouble is compared, as a record
    // that its reader turns down may rightly be gone from the screens.
    expect({ field, ...describeScreens(opened) }).toMatchObject({ field, trouble: [] });
  }
});

/**
 * What it takes to replay an answer: a complete record, the path it comes from, the envelope
 * around it and the loader that asks for it.
 */
interface Answer {
  record: object;
  path: string;
  toBody: (record: object) => object;
  load: () => ReturnType<typeof fetchBookings> | ReturnType<typeof loadInboxMessages>;
}

test.each<[string, (opened: Opened) => Answer]>([
  [
    "booking",
    ({ booking }) => ({
      record: booking.bookingDetails ?? {},
      path: "/api/booking",
      toBody: (details) => ({ code: "200", message: "", data: [details] }),
      load: fetchBookings,
    }),
  ],
  [
    "pass",
    ({ pass: { id, pass, ...passenger } }) => ({
      record: { ...passenger, passes: [pass] },
      path: "/online-check-in/boardingPass",
      // The stored pass is turned back into the received form first: its id is left out and the
      // single pass becomes a list of one.
      toBody: (received) => ({ checkinData: [received] }),
      load: fetchBookings,
    }),
  ],
  [
    "message",
    () => ({
      record: {
        id: "new",
        deliveryTime: new Date().toISOString(),
        notificationMessage: { title: "Delay", body: "Wait", payload: { code: "FCDLY" } },
      },
      path: "/api/notifications",
      toBody: (message) => ({ code: "200", message: "", data: { pushNotifications: [message] } }),
      load: loadInboxMessages,
    }),
  ],
])("whichever field a fresh %s lacks, trip and passes stay", async (_, choose) => {
  const opened = await openScreens();
  const { record, path, toBody, load } = choose(opened);
  // Taken before any change, this is what the screens must still show after each one.
  const before = describeScreens(opened);
  expect(before).toMatchObject({ trouble: [], hasTrip: true });
  // Fields with paxDetails or itemDetails in their name are left out of this promise.
  for (const field of listFields(record).filter((name) => !/paxDetails|itemDetails/.test(name))) {
    // Each turn begins with intact records, so what one answer changed can't affect the next.
    await opened.restore({});
    // The answer must be in place before the loader asks. Without a replacement value the field is
    // missing rather than of another kind.
    await sandbox.scriptAnswers({ path, body: toBody(changeField(record, field)) });
    await act(async () => {
      await opened.dispatch(load() as ReturnType<typeof fetchBookings>);
    });
    // Stricter than for stored records: the trip, the number of passes and the ways to them must
    // all equal the first look.
    expect({ field, ...describeScreens(opened) }).toEqual({ field, ...before });
  }
});
