/*
 * Drives the retrieval screen inside a small navigator against a sandbox backend and checks where
 * a search leads: to a failure text, the tour operator wizard, the Travel tab or the flight
 * history. Other routes usually show a screen that prints its own route, so the tests read
 * navigation parameters as text. The sandbox is connected once and shared; it is reset before each
 * test, and the query cache is emptied after each.
 */
import DateTimePicker from "@react-native-community/datetimepicker";
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { useRoute } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { ComponentProps, ComponentType } from "react";
import { Text } from "react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { ModalScreen, StackScreen, TabScreen } from "@/navigation/routeNames";
import { queryClient } from "@/services/backend/queryClient";
import { getTestIDforComponent } from "@/ui/design-system/testIdentifiers";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { fetchBookings } from "../fetchBookings";
import { connectTrips } from "../testing/connectTrips";
import { createBooking } from "../testing/createBooking";
import { createBookingsStore } from "../testing/createBookingsStore";
import { BookingRetrievalScreen } from "./BookingRetrievalScreen";

/** Android draws its dialog outside the app. */
jest.mock("@react-native-community/datetimepicker", () => ({
  __esModule: true,
  default: jest.fn(() => null),
}));

const Stack = createNativeStackNavigator();
/**
 * Prints name and parameters of its route as JSON, so that a test can look for parts such as
 * "screen":"travel".
 */
const OtherScreen = () => <Text>{JSON.stringify(useRoute())}</Text>;

const Tab = createBottomTabNavigator();
/**
 * Working tabs for the test that has to move between them; elsewhere the printed route is enough.
 */
const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name={TabScreen.TRAVEL}>{() => <Text>The list</Text>}</Tab.Screen>
    <Tab.Screen name={TabScreen.MORE}>{() => <Text>The history</Text>}</Tab.Screen>
  </Tab.Navigator>
);

/**
 * Starts with the form on top of the tabs route, because a successful search pops back to that
 * route.
 */
const renderForm = (
  bookings: ReturnType<typeof createBookingsStore>,
  TabNavigation: ComponentType = OtherScreen,
) =>
  renderScreen(
    bookings.store,
    <Stack.Navigator>
      <Stack.Screen name={StackScreen.TabNavigation} component={TabNavigation} />
      <Stack.Screen name={ModalScreen.BookingRetrieval} component={BookingRetrievalScreen} />
      <Stack.Screen name={ModalScreen.AddTourOperatorBooking} component={OtherScreen} />
    </Stack.Navigator>,
    {
      initialState: {
        routes: [{ name: StackScreen.TabNavigation }, { name: ModalScreen.BookingRetrieval }],
      },
    },
  );

type ElementType = "text" | "input" | "datePicker" | "button";
/**
 * The fallback keeps the result a string, which the queries and the field suffix below rely on.
 */
const getID = (type: ElementType, testID: string) =>
  getTestIDforComponent({ screenName: ModalScreen.BookingRetrieval, type, testID }) ?? "";

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`${getID("input", field)}_field`), text);
/**
 * The mocked picker draws nothing, so pressing the field only makes it render. The date is then
 * chosen by calling the handler from the props of its latest render.
 */
const pickDate = async (date: string) => {
  await fireEvent.press(screen.getByTestId(getID("datePicker", "departureDate")));
  const dialog: ComponentProps<typeof DateTimePicker> | undefined =
    jest.mocked(DateTimePicker).mock.lastCall?.[0];
  const event = { nativeEvent: { timestamp: 0, utcOffset: 0 } };
  // A date with a time but no zone is read as local time, and noon keeps it on the intended day.
  await act(() => dialog?.onValueChange?.(event, new Date(`${date}T12:00`)));
};
const search = () => fireEvent.press(screen.getByTestId(getID("button", "findFlight")));

let sandbox: Awaited<ReturnType<typeof connectTrips>>;
beforeAll(async () => {
  // The expected texts are English, so the language is switched once the translations are ready.
  await languageReady;
  await i18n.changeLanguage("en-GB");
  sandbox = await connectTrips();
});
beforeEach(() => sandbox.control("POST", "/reset"));
// Cached answers would otherwise carry over into the next test.
afterEach(() => queryClient.clear());

/**
 * Fills in name, code and date of a named sandbox trip, with single values replaced on request.
 * The tour operator stays untouched.
 */
const enter = async (
  tripName: string,
  changes: { lastName?: string; bookingRef?: string } = {},
) => {
  const { lastName, bookingRef, deptDate } = await sandbox.getForm(tripName);
  await type("lastName", changes.lastName ?? lastName.value);
  await type("bookingRef", changes.bookingRef ?? bookingRef.value);
  await pickDate(deptDate.value);
};

// Refreshes write to the store's error too. A failed one must not show up in the form, and a
// successful one must not wipe the form's own message.
test("shows the outcome of its own attempts only", async () => {
  const bookings = createBookingsStore(createBooking());
  const refreshInVain = () => act(() => bookings.dispatch(fetchBookings()));
  await sandbox.scriptAnswers({ path: "/api/booking", drop: true });
  await refreshInVain();
  expect(bookings.getState().bookings.error).toBeDefined();

  await renderForm(bookings);
  // Fails a second time because opening the form has reset the store's error from the first
  // refresh.
  await refreshInVain();
  expect(screen.queryByTestId(getID("text", "errorBookingRetrieval"))).toBeNull();

  // An empty script ends the dropped answers, so the search below gets a real reply.
  await sandbox.scriptAnswers();
  await enter("one-way", { lastName: "Nobody" });
  await search();
  expect(await screen.findByText(/^We can't find your booking/)).toBeOnTheScreen();

  // This refresh succeeds and clears the store's error, while the form's message has to stay.
  await act(() => bookings.dispatch(fetchBookings()));
  expect(bookings.getState().bookings.error).toBeUndefined();
  expect(screen.getByText(/^We can't find your booking/)).toBeOnTheScreen();
});

// QV1504 has six characters and passes as a booking code, yet also reads as a flight number. The
// hint about that belongs only to a search that found nothing; a dropped connection gets the
// general text.
test.each([
  ["no booking is found", { body: { code: "RT_1001", message: "?" } }, /^It seems as if you have/],
  ["nobody answers", { drop: true }, /^We can’t get your booking just now/],
])("a code that looks like a flight number, when %s", async (_case, answer, text) => {
  await renderForm(createBookingsStore());
  await enter("one-way", { bookingRef: "QV1504" });
  await sandbox.scriptAnswers({ path: "/api/booking", ...answer });
  await search();
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

describe("a trip with a tour operator", () => {
  // Opens the list and waits for the operator to appear, as the list is loaded from the backend.
  const chooseOperator = async () => {
    await fireEvent.press(screen.getByLabelText(/Tour operator \(Optional\)/));
    await fireEvent.press(await screen.findByText("Solenta Reisen"));
  };

  test("that can't be found is described in the wizard", async () => {
    await renderForm(createBookingsStore());
    await enter("tour-operator");
    await chooseOperator();
    await search();
    // The wizard's route prints its parameters, which include the last name from the form.
    expect(await screen.findByText(/"lastName":"Falk"/)).toBeOnTheScreen();
  });

  test("that is stored needs no wizard, and a list that failed is loaded again", async () => {
    // Scripted before the form is rendered, so that its request for the operators fails.
    await sandbox.scriptAnswers({ path: "/services/tourOperators", status: 500 });
    const bookings = createBookingsStore();
    // Stores the trip beforehand, so that the search ends as a duplicate.
    await sandbox.addTrip("one-way", bookings);
    await renderForm(bookings);
    await enter("one-way");
    const again = await screen.findByRole("button", { name: "Try again" });
    expect(screen.getByText(/^We couldn't load the tour operators/)).toBeOnTheScreen();
    await sandbox.scriptAnswers();
    await fireEvent.press(again);
    await waitFor(() => expect(screen.queryByText(/load the tour operators/)).toBeNull());

    await chooseOperator();
    await search();
    expect(await screen.findByText("You already have retrieved this booking.")).toBeOnTheScreen();
    // An operator is chosen here, but a duplicate must not open the wizard.
    expect(screen.queryByText(/"lastName"/)).toBeNull();
  });
});

test("adds the booking and opens the Travel tab with a banner", async () => {
  const bookings = createBookingsStore();
  await renderForm(bookings);
  await enter("one-way");
  await search();

  expect(await screen.findByText(/"screen":"travel"/)).toBeOnTheScreen();
  expect(bookings.getRefs()).toHaveLength(1);
  // toEqual compares the whole queue, so a second banner would fail the test, as would a message
  // without the trailing space.
  expect(bookings.getState().ui.pendingBannerNotifications).toEqual([
    { message: "Booking added " },
  ]);
});

test("a trip that is long over leads to the flight history without a banner", async () => {
  const bookings = createBookingsStore();
  await renderForm(bookings);
  await enter("flown");
  await search();

  // The target is nested: the printed parameters name the More tab and, inside it, the flight
  // history.
  expect(await screen.findByText(/"screen":"more>flight-history"/)).toBeOnTheScreen();
  expect(bookings.getHistoryRefs()).toHaveLength(1);
  expect(bookings.getState().ui.pendingBannerNotifications).toEqual([]);
});

// Two rounds are needed, since a navigator follows the same target object only once. With a shared
// target the second search would leave the passenger on the list.
test("so does every further one", async () => {
  await renderForm(createBookingsStore(), Tabs);
  for (const _ of ["first", "second"]) {
    await enter("flown");
    await search();
    expect(await screen.findByText("The history")).toBeOnTheScreen();
    await fireEvent.press(screen.getByText(TabScreen.TRAVEL));
    expect(screen.getByText("The list")).toBeOnTheScreen();
    // The search has popped the form, so it is opened again for the next round.
    await act(() => navigationRef.navigate(ModalScreen.BookingRetrieval));
  }
});

test("wrong entries send nothing, and each field says what is wrong", async () => {
  await renderForm(createBookingsStore());
  // Discards the requests made so far, so that the later call returns only those that follow.
  await sandbox.takeRequests();
  await search();

  // One message for each of the three required fields, all empty at this point.
  for (const message of [/at least 1 char/, /too few characters/, /select the departure date/]) {
    expect(screen.getByText(message)).toBeOnTheScreen();
  }
  // Correcting a field is enough to remove its message; no new search is needed.
  await type("lastName", "Falk");
  await waitFor(() => expect(screen.queryByText(/at least 1 char/)).toBeNull());
  const paths = (await sandbox.takeRequests()).map(({ path }) => path);
  // Rendering may cause requests of its own, so only those to the booking path count.
  expect(paths.filter((path) => path.startsWith("/api/booking"))).toEqual([]);
});
