/*
 * Renders the flight details screen in a small stack navigator over a bookings store and the
 * sandbox server, and checks what the passenger reads and where presses lead. The helper open
 * places the details above a list, so there is a screen to go back to. The other screens print
 * their route as JSON, and the tests recognise a destination by that text.
 */
import { useRoute } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { wait } from "@/common/wait";
import { i18n, languageReady } from "@/i18n/i18n";
import { loadReferenceTexts } from "@/i18n/loadTexts";
import { ModalScreen, StackScreen, TabScreen } from "@/navigation/routeNames";
import { navigationRef } from "@/ui/navigation/navigationRef";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { bookingsSlice } from "../bookingsSlice";
import { fetchBookings } from "../fetchBookings";
import { connectTrips } from "../testing/connectTrips";
import { createBooking } from "../testing/createBooking";
import { createBookingsStore } from "../testing/createBookingsStore";
import { FlightDetailsScreen } from "./FlightDetailsScreen";

const Stack = createNativeStackNavigator();
const OtherScreen = () => <Text>{JSON.stringify(useRoute())}</Text>;

let sandbox: Awaited<ReturnType<typeof connectTrips>>;
// The language is set once i18n is ready, and it is fixed because the tests find elements by their
// English texts.
beforeAll(async () => {
  await Promise.all([languageReady, loadReferenceTexts()]);
  await i18n.changeLanguage("en-GB");
  sandbox = await connectTrips();
});
// The tests share one sandbox, so trips, changes and scripted answers must not outlive the test
// that made them.
afterEach(() => sandbox.control("POST", "/reset"));

/** Opens the first flight of the first stored booking, from a list. */
const open = async (bookings: ReturnType<typeof createBookingsStore>) => {
  const [booking] = bookings.getState().bookings.data;
  if (!booking) throw new Error("No booking is stored.");
  // Only the reference and the positions fit the stored booking. The reference is in lower case
  // and the name and day are wrong on purpose: the flight has to be found all the same.
  const params = {
    bookingRef: {
      reference: booking.bookingRef.toLowerCase(),
      lastName: "The name before a refresh",
      departure: "The day before a refresh",
    },
    journeyIndex: 0,
    segmentIndex: 0,
    flightPositionNumber: 1,
  };
  // Every screen that a test navigates to has to be registered here, or the navigation finds no
  // target.
  const names = [TabScreen.MORE, StackScreen.EditBooking, ModalScreen.PartnerAirline];
  await renderScreen(
    bookings.store,
    <Stack.Navigator>
      <Stack.Screen name="list" component={OtherScreen} />
      <Stack.Screen
        name={StackScreen.BookingOverviewFlightDetails}
        component={FlightDetailsScreen as never}
      />
      {names.map((name) => (
        <Stack.Screen key={name} name={name} component={OtherScreen} />
      ))}
    </Stack.Navigator>,
    {
      initialState: {
        routes: [{ name: "list" }, { name: StackScreen.BookingOverviewFlightDetails, params }],
      },
    },
  );
};

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole("button", { name }));
/**
 * Throws unless the card can be pressed, because it is a button only when the carrier's rules are
 * known.
 */
const getBaggageCard = () => screen.getByRole("button", { name: /Baggage/ });

test("a flight shows the extras of every kind, the same ones counted", async () => {
  const bookings = createBookingsStore();
  await sandbox.addTrip("united-states", bookings);
  await open(bookings);

  // A text must match exactly one element, so equal extras have to be drawn as one line with a
  // count: two vegan meals give "Vegan Meal X 2", not two lines.
  for (const text of [
    "Flight 1 - QV2010",
    "Lorenz Achterberg",
    "18A",
    "Hold Baggage X 7",
    "Total: 148 kg",
    "Vegan Meal X 2",
    "Surfboard (23kg)",
    "RT4K7M2X",
    "Travel Cancellation Insurance Family without deductible",
  ]) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(screen.queryByText(/another airline who partners/)).toBeNull();
});

test("the baggage card opens and closes what is to know of hand baggage", async () => {
  const bookings = createBookingsStore();
  await sandbox.addTrip("united-states", bookings);
  await open(bookings);

  // A query yields null where a get would throw, which the closed state needs.
  const getBanner = () => screen.queryByText("Hand baggage per passenger: 8 kg");
  expect(getBanner()).toBeNull();
  await fireEvent.press(getBaggageCard());
  expect(getBanner()).toBeOnTheScreen();
  await fireEvent.press(getBaggageCard());
  expect(getBanner()).toBeNull();

  // The second press closed the banner, and its button is there only while it is open.
  await fireEvent.press(getBaggageCard());
  await press("Read more");
  expect(screen.getByText(/"screen":"more>baggage"/)).toBeOnTheScreen();
});

test("a partner's flight without extras says so, and explains partners", async () => {
  const stored = createBooking();
  // Changed before the store is made from the booking. The new carrier makes the flight a
  // partner's, which brings up the hint.
  const [segment] = stored.bookingDetails.items[0]?.flightJourneys?.[0]?.segments ?? [];
  if (segment) segment.carrier = "OS";
  await open(createBookingsStore(stored));

  for (const text of [
    /^No seats/,
    /^Partner airlines may have/,
    /^No meals/,
    "No extras just yet",
  ]) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  // Without the carrier's rules the baggage card is still drawn, but not as a button.
  expect(screen.queryByRole("button", { name: /Baggage/ })).toBeNull();
  await press("More info");
  expect(screen.getByText(/partner-airline/)).toBeOnTheScreen();
});

test("a change shows on the return, even when a refresh was asking before it", async () => {
  const bookings = createBookingsStore();
  await sandbox.addTrip("united-states", bookings);
  await open(bookings);
  // Opening the screen starts a refresh of its own. It has to end first, so that the one started
  // below is the one that overlaps the change.
  await waitFor(() => expect(bookings.getState().bookings.isFetchingAll).toBe(false));
  expect(screen.queryByText(/^Ski Equipment/)).toBeNull();

  await press("Edit my booking");
  const page = navigationRef.getCurrentRoute() as AppRoute<typeof StackScreen.EditBooking>;
  // Holds up a single answer, so the refresh below is slow while the one that follows it is not.
  await sandbox.scriptAnswers({ path: "/online-check-in/ocistatus", delayMs: 300, times: 1 });
  await act(async () => {
    void bookings.dispatch(fetchBookings());
    // After 100 ms the refresh has begun but still waits for its answer, which takes 300 ms. The
    // change made next thus falls into the middle of it.
    await wait(100);
  });
  const change = { flight: 0, place: 0, extra: "SKIS" };
  // Makes the change at the address that the screen passed on, outside the app's store. Only
  // another refresh can bring it in.
  await fetch(page.params.url, { method: "POST", body: JSON.stringify(change) });
  await act(() => navigationRef.goBack());
  // The long timeout leaves room for the held-up refresh to end and for the next one to load the
  // change.
  expect(await screen.findByText(/^Ski Equipment/, {}, { timeout: 4000 })).toBeOnTheScreen();
});

test("a booking that is removed leads back to the list", async () => {
  const bookings = createBookingsStore(createBooking());
  await open(bookings);
  expect(screen.getByText("Extras")).toBeOnTheScreen();

  // Empties the store under the open screen, so the flight is no longer found and the screen has
  // to leave by itself.
  await act(() => bookings.store.dispatch(bookingsSlice.actions.reset()));
  expect(screen.getByText(/"name":"list"/)).toBeOnTheScreen();
});
