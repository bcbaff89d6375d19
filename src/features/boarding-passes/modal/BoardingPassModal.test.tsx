import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, screen, waitFor, within } from "@testing-library/react-native";
import { fetchCheckInSummary, getLegByFlightNumber } from "@/features/bookings";
import { connectTrips } from "@/features/bookings/testing/connectTrips";
import { createBookingsStore } from "@/features/bookings/testing/createBookingsStore";
import { languageReady } from "@/i18n/i18n";
import { loadReferenceTexts } from "@/i18n/loadTexts";
import { AnalyticsScreenProvider } from "@/ui/components/tracking";
import { tID } from "@/ui/design-system/testIdentifiers";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { addBoardingPasses } from "../addBoardingPasses";
import type { PassData } from "../BoardingPassStorePassenger";
import { BoardingPassModal } from "./BoardingPassModal";

const Stack = createNativeStackNavigator();

let trips: Awaited<ReturnType<typeof connectTrips>>;
beforeAll(async () => {
  await languageReady;
  await loadReferenceTexts();
  trips = await connectTrips();
});

type Store = ReturnType<typeof createBookingsStore>;

const open = ({ store }: Store, bookingRef?: string, flightKey?: string) =>
  renderScreen(
    store,
    <AnalyticsScreenProvider>
      <Stack.Navigator>
        <Stack.Screen name="passes">
          {() => <BoardingPassModal route={{ params: { bookingRef, flightKey } }} />}
        </Stack.Screen>
      </Stack.Navigator>
    </AnalyticsScreenProvider>,
  );

const getCard = (index: number) => within(screen.getByTestId(tID(`boarding_pass_${index}`) ?? ""));
const countCards = () => screen.queryAllByTestId(/boarding_pass_\d$/).length;

const addTrip = async (name: string) => {
  const store = createBookingsStore();
  await trips.addTrip(name, store);
  return store;
};

test("each traveller's card says what the gate wants to know", async () => {
  await open(await addTrip("connection"), "MRQHTS");
  for (const text of ["Alexandra-Sophie Freudenberger-Lindholm", "Yes", "Priority Boarding"]) {
    expect(getCard(0).getByText(text)).toBeOnTheScreen();
  }
  expect(getCard(1).getByText("SBY")).toBeOnTheScreen();
  expect(
    getCard(1).getByText(/^Booking: \d+, Ticket: \d+, SEC: 0002, .*: LIGH CAHB$/),
  ).toBeOnTheScreen();
  expect(getCard(1).getByText(/^Codeshare QV1108, operated by /)).toBeOnTheScreen();
  expect(getCard(2).getByLabelText("TSA PreCheck")).toBeOnTheScreen();
  expect(getCard(2).queryByText("Priority Boarding")).toBeNull();
});

test("the booking's gate wins over the printed one, and the check-in system's over both", async () => {
  const store = await addTrip("checked-in");
  await open(store, "VJTMPE");
  expect(getCard(0).getByText("C04")).toBeOnTheScreen();
  const [booking] = store.getState().bookings.data;
  const leg = getLegByFlightNumber(booking?.bookingDetails, "QV1662");
  if (!leg) throw new Error("The trip has another flight.");
  const flightLegInformation = {
    marketingCarrier: leg.carrier,
    flightNumber: leg.flightNumber,
    departureDate: leg.departure.slice(0, 10),
    departureAirport: leg.origin,
    gate: "D12",
  };
  await trips.scriptAnswers({ path: "/", body: { code: "200", data: { flightLegInformation } } });
  await act(async () => {
    await store.dispatch(fetchCheckInSummary(leg));
  });
  await trips.scriptAnswers();
  expect(getCard(0).getByText("D12")).toBeOnTheScreen();
});

test("the back tells the terminals, the lounge and what there is to read", async () => {
  await open(await addTrip("checked-in"), "VJTMPE");
  await fireEvent.press(getCard(0).getByText("More Information"));
  for (const text of [/^Departure terminal: \d$/, "Arrival terminal: --", /^Download three/]) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(screen.queryByText(/^Lounge:/)).toBeNull();
  await fireEvent.press(screen.getByRole("button", { name: "Done" }));
  expect(screen.queryByText("Arrival terminal: --")).toBeNull();
});

const year = new Date().getFullYear() + 1;
const pass = (flight: string): PassData => ({
  flight,
  originAirportCode: "FRA",
  destinationAirportCode: "PMI",
  departureDate: `05MAR ${year}`,
  arrivalDate: `05MAR ${year}`,
  arrivalTime: "14:30",
});

const passenger = (firstName: string, ...passes: PassData[]) => ({
  firstName,
  lastName: "SAMPLE",
  bookingReference: "ABCDEF",
  passes,
});

test("what is read on a card stays open when the pass gets a new code", async () => {
  const bookings = createBookingsStore();
  const receive = (barCodeStream: string) =>
    act(async () => {
      const received = passenger("Ann", { ...pass("QV1"), eTicket: "1", barCodeStream });
      await bookings.dispatch(addBoardingPasses(received));
    });
  await receive("first");
  await open(bookings, "ABCDEF");
  await fireEvent.press(getCard(0).getByText("More Information"));
  await receive("second");
  expect(screen.getByText(/^Arrival terminal/)).toBeOnTheScreen();
});

test("a pass that says next to nothing is a card without a code", async () => {
  const store = createBookingsStore();
  const originAirportCode = "ZZZ";
  await store.dispatch(
    addBoardingPasses(passenger("ANN MARIE", { originAirportCode } as PassData)),
  );
  await open(store);
  expect(getCard(0).getByText("Ann Marie Sample")).toBeOnTheScreen();
  expect(getCard(0).getAllByText("--")).toHaveLength(9);
  // An airport without a known name.
  expect(getCard(0).getAllByText("ZZZ")).toHaveLength(2);
  expect(getCard(0).queryByLabelText("Boarding pass")).toBeNull();
});

test("another flight comes after the cards have come together", async () => {
  jest.useFakeTimers();
  const store = createBookingsStore();
  const [first, second] = [pass("QV1"), { ...pass("QV2"), originAirportCode: "HAM" }];
  await store.dispatch(
    addBoardingPasses([passenger("ANN", first, second), passenger("BO", first)]),
  );
  await open(store, "ABCDEF");
  const choose = async (flight: string) => {
    await fireEvent.press(screen.getByTestId(tID(`segment_select_${flight}`) ?? ""));
    await act(() => jest.advanceTimersByTime(1));
  };
  await fireEvent.press(screen.getByTestId(tID("boarding_pass_segments_button") ?? ""));
  expect(screen.getByRole("heading", { name: "Select flight" })).toBeOnTheScreen();
  await choose("QV2");
  expect(countCards()).toBe(1);
  await choose("QV1");
  expect(countCards()).toBe(2);

  await fireEvent.press(screen.getByTestId(tID("boarding_pass_0") ?? ""));
  await act(() => jest.advanceTimersByTime(1));
  await choose("QV2");
  expect(countCards()).toBe(2);
  await act(() => jest.advanceTimersByTime(250));
  expect(countCards()).toBe(1);
  jest.useRealTimers();
});

test("the passes open on the flight that is asked for, and tell the same flight's days apart", async () => {
  const store = createBookingsStore();
  const [first, second] = [pass("QV1"), { ...pass("QV1"), departureDate: `06MAR ${year}` }];
  await store.dispatch(
    addBoardingPasses([passenger("ANN", first, second), passenger("BO", first)]),
  );
  await open(store, "ABCDEF", `QV1 06MAR ${year}`);
  expect(countCards()).toBe(1);
  const button = within(screen.getByTestId(tID("boarding_pass_segments_button") ?? ""));
  expect(button.getByText(`06 Mar ${year}`)).toBeOnTheScreen();

  await fireEvent.press(screen.getByTestId(tID("boarding_pass_segments_button") ?? ""));
  await fireEvent.press(screen.getByRole("radio", { name: `QV1, 05 Mar ${year}` }));
  await waitFor(() => expect(countCards()).toBe(2));
});

test("a modal without passes says so", async () => {
  const store = createBookingsStore();
  await open(store, "ABCDEF");
  expect(screen.getByText("No boarding passes yet")).toBeOnTheScreen();
  await act(async () => {
    await store.dispatch(addBoardingPasses(passenger("ANN", pass("QV1"))));
  });
  expect(countCards()).toBe(0);
});
