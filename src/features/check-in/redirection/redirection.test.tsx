import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { onlineManager } from "@tanstack/react-query";
import { act, cleanup, fireEvent, screen } from "@testing-library/react-native";
import { Alert, Text } from "react-native";
import { wait } from "@/common/wait";
import { FEATURE, NAMESPACE } from "@/config/featureToggles";
import { addBoardingPasses } from "@/features/boarding-passes";
import { type BookingDetails, type BookingRetrieval, fetchBooking } from "@/features/bookings";
import { summariseBooking, useBooking } from "@/features/bookings/shared";
import { languageReady } from "@/i18n/i18n";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createDelivery, createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { UnsecureStorage } from "@/services/platform/settings";
import type { AppDispatch } from "@/state/RootState";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { createCheckInStore } from "../testing/createCheckInStore";
import { CheckInAndBoardingPassButtons } from "./CheckInAndBoardingPassButtons";
import { useOciRedirection } from "./useOciRedirection";

const OWN_FLOW = "online-check-in";
const PASSES = "more>boarding-passes";
const WEBSITE = "booking-detail>legacy-online-checkin";

const SEARCH = "/services/deliveries";

interface TripOffer {
  name: string;
  bookingCode: string;
  lastName: string;
  departureDate: string;
}

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
let trips: TripOffer[];
beforeAll(async () => {
  await languageReady;
  sandbox = await connectSandbox();
  trips = await (await sandbox.control("GET", "/trips")).json();
});
beforeEach(() => jest.spyOn(Alert, "alert").mockImplementation(() => {}));
afterEach(async () => {
  await cleanup();
  onlineManager.setOnline(true);
  queryClient.clear();
  UnsecureStorage.removeSetting(NAMESPACE.global, FEATURE.ociNonSchengen);
  await sandbox.scriptAnswers();
  jest.restoreAllMocks();
});

const Root = createNativeStackNavigator();
const Tab = createNativeStackNavigator();

interface Route {
  route: { name: string; params?: object };
}
const Place = ({ route }: Route) => (
  <Text testID="place">{`${route.name} ${JSON.stringify(route.params)}`}</Text>
);

/** The buttons as a booking's details show them, and a way that stays open while a search runs. */
const Details = ({ route }: Route) => {
  const { bookingRef, apisRequired } = route.params as Situation;
  const summary = summariseBooking(useBooking(bookingRef)?.bookingDetails);
  const { redirect } = useOciRedirection(bookingRef);
  if (!summary) return null;
  return (
    <>
      <CheckInAndBoardingPassButtons
        bookingRef={bookingRef}
        alphaNumericRef={summary.alphaNumericRef}
        leg={summary.nextSegmentToFly}
        apisRequired={apisRequired}
        checkedIn={summary.nextSegmentToFly._checkedIn ?? false}
      />
      <Text onPress={() => redirect(bookingRef)}>Ann Sample</Text>
    </>
  );
};

interface Situation {
  bookingRef: string;
  apisRequired: boolean;
}

const Travel = ({ route }: Route) => (
  <Tab.Navigator>
    <Tab.Screen name="booking-detail" component={Details} initialParams={route.params} />
  </Tab.Navigator>
);

const addTrip = async (name: string) => {
  const trip = trips.find((candidate) => candidate.name === name);
  if (!trip) throw new Error(`The sandbox has no trip "${name}".`);
  const store = createCheckInStore();
  const form = {
    lastName: { value: trip.lastName },
    bookingRef: { value: trip.bookingCode },
    deptDate: { value: trip.departureDate },
  };
  await (store.dispatch as AppDispatch)(fetchBooking(form));
  const { bookings, boardingpasses } = store.getState();
  const passengers = boardingpasses.boardingPasses.map(({ pass, ...passenger }) => ({
    ...passenger,
    passes: [pass],
  }));
  return { booking: bookings.data[0] as BookingRetrieval, passengers };
};

interface Options {
  apisRequired?: boolean;
  isCancelled?: boolean;
}

const open = async (name: string, { apisRequired = false, isCancelled = false }: Options = {}) => {
  const { booking, passengers } = await addTrip(name);
  const bookingDetails = { ...(booking.bookingDetails as BookingDetails), isCancelled };
  const store = createCheckInStore({ ...booking, bookingDetails });
  await (store.dispatch as AppDispatch)(addBoardingPasses(passengers));
  await renderScreen(
    store,
    <Root.Navigator>
      <Root.Screen
        name="tab-navigation"
        component={Travel}
        initialParams={{ bookingRef: booking.bookingRef, apisRequired }}
      />
      <Root.Screen name={WEBSITE} component={Place} />
      <Root.Screen name={PASSES} component={Place} />
      <Root.Screen name={OWN_FLOW} component={Place} />
    </Root.Navigator>,
  );
};

const getButton = () => screen.queryByRole("button", { name: /^Check-in/ });

const whenSearched = () =>
  act(async () => {
    do await wait(10);
    while (queryClient.isFetching() > 0);
  });

const press = async () => fireEvent.press(await screen.findByRole("button", { name: /^Check-in/ }));

/** A screen with its booking, or the question before a browser opens. */
const getPlace = () =>
  jest.mocked(Alert.alert).mock.calls[0]?.[0] ?? screen.getByTestId("place").props.children;

const at = (place: string, bookingRef: string) => `${place} ${JSON.stringify({ bookingRef })}`;

test.each([
  ["family", "Check-in", at(OWN_FLOW, "KXWQTB")],
  ["checked-in", "Check-in Overview", at(OWN_FLOW, "VJTMPE")],
  ["web-check-in", "Check-in", at(WEBSITE, "LDWGRN")],
  ["no-pass", "Check-in", at(WEBSITE, "CQYHZT")],
  ["united-states", "Check-in", at(WEBSITE, "XBFKVP")],
  ["sister-airline", "Check-in", "This opens a web browser."],
])("the trip %s offers %s, which leads to %s", async (name, label, place) => {
  await open(name);
  await whenSearched();
  expect((await screen.findByRole("button", { name: /^Check-in/ })).props.accessibilityLabel).toBe(
    label,
  );
  await press();
  expect(getPlace()).toBe(place);
});

test.each<[string, string, Options]>([
  ["leaves in four days", "one-way", {}],
  ["has been flown", "just-back", {}],
  ["still owes passenger information", "family", { apisRequired: true }],
  ["has been cancelled since check-in opened", "family", { isCancelled: true }],
])("a trip that %s offers no check-in", async (_, name, options) => {
  await open(name, options);
  await whenSearched();
  expect(getButton()).toBeNull();
});

test("a passenger with a pass for the next flight is led to the passes of that flight", async () => {
  await open("checked-in");
  await fireEvent.press(screen.getByRole("button", { name: "Boarding pass(es)" }));
  expect(getPlace()).toMatch(/^more>boarding-passes {"bookingRef":"VJTMPE","flightKey":"QV1662 /);
});

test.each([
  [false, at(WEBSITE, "KXWQTB")],
  [true, at(OWN_FLOW, "KXWQTB")],
])("told on this device to take foreign flights: %s", async (isTold, place) => {
  UnsecureStorage.setBooleanSetting(NAMESPACE.global, FEATURE.ociNonSchengen, isTold);
  const missing = {
    criteriaType: "DOCUMENT",
    criteriaSubtype: "PASSPORT",
    mandatory: false,
  } as const;
  const pax = [createDeliveryPax(1, { missingAcceptanceCriteria: [missing] })];
  await sandbox.scriptAnswers({ path: SEARCH, body: createDelivery({ doRedirect: true, pax }) });
  await open("family");
  await whenSearched();
  await press();
  expect(getPlace()).toBe(place);
});

test("while the search runs there is no button, and other ways lead to the website", async () => {
  await sandbox.scriptAnswers({ path: SEARCH, delayMs: 400 });
  await open("family");
  expect(getButton()).toBeNull();
  await fireEvent.press(screen.getByText("Ann Sample"));
  expect(getPlace()).toBe(at(WEBSITE, "71204463"));

  await whenSearched();
});

test.each([
  ["fails", () => sandbox.scriptAnswers({ path: SEARCH, status: 500 })],
  ["can't be read", () => sandbox.scriptAnswers({ path: SEARCH, body: { id: 1 } })],
  ["waits for a connection", async () => onlineManager.setOnline(false)],
])("when the search %s, the press leads to the website", async (_, breakSearch) => {
  await breakSearch();
  await open("family");
  await whenSearched();
  await press();
  expect(getPlace()).toBe(at(WEBSITE, "KXWQTB"));
});

test("the own check-in begins with a fresh search under either reference", async () => {
  await open("family");
  await whenSearched();
  const [search] = queryClient.getQueriesData({});
  if (!search) throw new Error("Nothing has been searched.");
  const [[service, { queries }], delivery] = search as [[object, { queries: object }], unknown];
  const otherKey = [service, { queries: { ...queries, recordLocator: "KXWQTB" } }];
  queryClient.setQueryData(otherKey, delivery);
  await sandbox.takeRequests();

  await press();
  expect(queryClient.getQueryData(otherKey)).toBeUndefined();
  await whenSearched();
  expect(await sandbox.takeRequests()).toMatchObject([{ query: { recordLocator: "71204463" } }]);
});

test("opened by the reference that the screen has searched for, it searches once", async () => {
  await open("family");
  await whenSearched();
  await sandbox.takeRequests();

  await fireEvent.press(screen.getByText("Ann Sample"));
  await whenSearched();
  expect(await sandbox.takeRequests()).toHaveLength(1);
});
