/*
 * Renders the flight summary in a small navigator and follows its cart from the making to the
 * giving up. The service is a sandbox whose answers a test scripts and whose received requests it
 * looks through, while tokens, dialogs and the in-app browser are mocks. A test calls open(),
 * mostly waits for the Continue button as the sign that a cart is there, then changes answers or
 * leaves, and checks the store, the screen or the requests. Sandbox and query client are shared,
 * so the hooks prepare both between tests.
 */
import type { ParamListBase } from "@react-navigation/native";
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { FEATURE } from "@/config/featureToggles";
import { flightSearchSlice } from "@/features/flight-search";
import { createFlightSearchStore } from "@/features/flight-search/testing/createFlightSearchStore";
import { i18n, languageReady } from "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import { ensureOAuthUser } from "@/services/backend/guest-account/ensureOAuthUser";
import { getValidAccessToken } from "@/services/backend/guest-account/getValidAccessToken";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createCart, customerAddress } from "@/services/backend/testing/createCart";
import { createFlightVacancy } from "@/services/backend/testing/createFlightVacancy";
import { showDialog } from "@/services/platform/dialog";
import { isInAppBrowserAvailable, openInAppBrowser } from "@/services/platform/inAppBrowser";
import { getSettingsStore } from "@/services/platform/settings";
import { navigate, navigationRef } from "@/ui/navigation/navigationRef";
import { createNativeStackNavigatorWithStickyBottom } from "@/ui/navigation/stickyBottom";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { chooseFare } from "../testing/chooseFare";
import { FlightSearchSummary } from "./FlightSearchSummary";

// Resolves at once, as if there were a guest account; the test of the waiting retry makes it hang
// instead.
jest.mock("@/services/backend/guest-account/ensureOAuthUser", () => ({
  ensureOAuthUser: jest.fn(async () => {}),
}));
// Has no answer of its own, so beforeEach has to supply the token.
jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: jest.fn(),
}));
jest.mock("@/services/platform/dialog", () => ({ showDialog: jest.fn() }));
jest.mock("@/services/platform/inAppBrowser", () => ({
  isInAppBrowserAvailable: jest.fn(),
  openInAppBrowser: jest.fn(async () => {}),
}));

// An empty module is enough, as a plain text takes the place of the booking pages in the navigator
// below.
jest.mock("react-native-webview", () => ({}));

const Stack = createNativeStackNavigatorWithStickyBottom<ParamListBase>();

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
// The language is switched once it is ready, since the tests look for English labels such as
// "Continue".
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  sandbox = await connectSandbox();
});
beforeEach(async () => {
  // This forgets the recorded calls but not the answers given to the mocks. The next two lines set
  // those anew; otherwise the rejected token of one test would last into the following ones.
  jest.clearAllMocks();
  jest.mocked(getValidAccessToken).mockResolvedValue("guest-token");
  jest.mocked(isInAppBrowserAvailable).mockResolvedValue(false);
  await sandbox.scriptAnswers();
  // The result is dropped: what was requested before doesn't belong to the test that starts now.
  await sandbox.takeRequests();
});
afterEach(async () => {
  // The screen goes before the query cache does, so no mounted component is left watching queries
  // that are being cleared.
  await cleanup();
  getSettingsStore("global").remove(FEATURE.book);
  queryClient.clear();
});

/**
 * Builds a flight from FRA to PMI with a single vacancy. The vacancy takes over the id of the
 * fare, and open() enters the same id as the tariff, so the two must stay equal for the selection
 * to fit the flight.
 */
const chooseFlight = () => {
  const fare = chooseFare({ currencyId: "EUR" });
  const { id, flightId, departure, compartmentId, tariffId, price, currencyId } = fare;
  const route = { originId: "FRA", destinationId: "PMI" };
  const times = { departure, arrival: departure };
  const vacancy = createFlightVacancy({
    ...{ id, flightId, ...route, ...times, compartmentId, tariffId, price, currencyId },
  } as never);
  return {
    fare,
    flight: {
      ...{ flightId, currencyId, ...route, ...times, stops: 0 },
      designators: [],
      vacancies: [vacancy],
      flightPosition: 1,
    },
  };
};

/**
 * Opens the summary above a fares screen, so there is something to go back to. The passengers
 * change the counts in the store: without them the cart is requested for ["ADULT"], with {
 * adolescents: 1 } for ["ADULT", "ADOLESCENT"].
 */
const open = async (passengers = {}) => {
  const { fare, flight } = chooseFlight();
  const euro = { id: "EUR", symbol: "€" };
  const store = createFlightSearchStore(
    {
      journeyType: "ONE_WAY",
      origins: ["FRA"],
      destinations: ["PMI"],
      outboundVacancy: flight,
      tariff: {
        outbound: { ADULT: fare.id, ADOLESCENT: fare.id, CHILD: "", INFANT: "" },
        inbound: { ADULT: "", ADOLESCENT: "", CHILD: "", INFANT: "" },
      },
    },
    { preferredCurrency: euro } as never,
  );
  store.dispatch(flightSearchSlice.actions.updateSelectedPax(passengers));
  await renderScreen(
    store,
    <Stack.Navigator screenOptions={{ bottomAnimationType: "none" }}>
      <Stack.Screen name="fares">{() => <Text>Fares</Text>}</Stack.Screen>
      <Stack.Screen name={StackScreen.FlightSearchSummary} component={FlightSearchSummary} />
      <Stack.Screen name={StackScreen.FlightSearchLegacyBookWebview}>
        {() => <Text>Booking pages</Text>}
      </Stack.Screen>
    </Stack.Navigator>,
  );
  // Navigating needs a mounted navigator, so it follows the rendering.
  await act(async () => navigate(StackScreen.FlightSearchSummary));
  // getCart reads the store when it is called, so a test can compare the cart before and after a
  // step.
  return { store, getCart: () => store.getState().flightSearch.selectedData.cart };
};

/**
 * A failed cart brings no such button, so finding it also means that the cart was made.
 */
const findContinue = () => screen.findByRole("button", { name: "Continue" });
const getPrice = () => screen.getByTestId(/outbound_bottom_price$/);
/**
 * Waits until neither a query nor a mutation runs, so an empty list means that no such call was
 * made, not that it is still to come. The path is compared by its start, which lets in the calls
 * for a single cart, too.
 */
const findCartCalls = async (method: string) => {
  await waitFor(() => expect(queryClient.isFetching() + queryClient.isMutating()).toBe(0));
  return (await sandbox.takeRequests()).filter(
    (request) => request.method === method && request.path.startsWith("/services/carts"),
  );
};

test("the cart's total leads on to the booking pages, which know it", async () => {
  const { getCart } = await open({ adults: 2 });
  await fireEvent.press(await findContinue());
  await screen.findByText("Booking pages");
  expect(getCart()?.pax).toHaveLength(2);
});

test("the in-app browser opens the pages where there is one", async () => {
  jest.mocked(isInAppBrowserAvailable).mockResolvedValue(true);
  const { getCart } = await open();
  await fireEvent.press(await findContinue());
  await waitFor(() => expect(openInAppBrowser).toHaveBeenCalledTimes(1));
  const [address] = jest.mocked(openInAppBrowser).mock.calls[0] ?? [];
  // The browser can't reach the store, so the address itself has to name the cart.
  expect(new URL(address ?? "").searchParams.get("cartId")).toBe(getCart()?.id);
  expect(screen.queryByText("Booking pages")).toBeNull();
});

test("booking pages that aren't the airline's own are left to the screen that says so", async () => {
  jest.mocked(isInAppBrowserAvailable).mockResolvedValue(true);
  await sandbox.configure({ search_and_book: "http://elsewhere.example" });
  await open();
  await fireEvent.press(await findContinue());
  await screen.findByText("Booking pages");
  expect(getValidAccessToken).not.toHaveBeenCalledWith(true);
  expect(openInAppBrowser).not.toHaveBeenCalled();
  // The sandbox is connected once for the whole run, so the changed address would otherwise last
  // into the next test.
  await sandbox.control("POST", "/reset");
  await sandbox.configure({});
});

test("without a token the passenger is told, and stays", async () => {
  await open();
  const button = await findContinue();
  // Fails from here on, so that the failure meets the press and not the making of the cart before
  // it.
  jest.mocked(getValidAccessToken).mockRejectedValue(new Error("signed out"));
  await fireEvent.press(button);
  await waitFor(() =>
    expect(showDialog).toHaveBeenCalledWith(
      expect.objectContaining({ message: i18n.t("general:try_again_later") }),
    ),
  );
  expect(screen.queryByText("Booking pages")).toBeNull();
});

/**
 * Gives one inner list for each cart requested, so [["ADULT"]] states both that there was one
 * request and whom it was for.
 */
const findRequestedFares = async () => {
  const requests = await findCartCalls("POST");
  return requests.map(({ body }) =>
    (body as { pax: { paxTypeId: string }[] }).pax.map(({ paxTypeId }) => paxTypeId),
  );
};

test("with young adults the one cart waits for the airports, which decide their fares", async () => {
  await sandbox.scriptAnswers({ path: "/services/airports", hold: true });
  const { store } = await open({ adolescents: 1 });
  const route = { origins: ["LHR"] };
  await act(async () => store.dispatch(flightSearchSlice.actions.updateSelectedData(route)));
  // Making a cart counts as a mutation, so zero shows that none is under way while the airports
  // are held back.
  expect(queryClient.isMutating()).toBe(0);
  // The fares of these flights are no British ones.
  const cart = createCart({ id: "british" });
  // Replaces the script that held the airports back, so that their answer can come and the cart
  // can follow.
  await sandbox.scriptAnswers({ path: "/services/carts", method: "POST", body: cart });
  await findContinue();
  expect(await findRequestedFares()).toEqual([["ADULT", "ADOLESCENT"]]);
});

test("without young adults the cart neither waits for airports nor misses them", async () => {
  // Held back and failing: the button has to come up while the airports are still awaited.
  await sandbox.scriptAnswers({ path: "/services/airports", hold: true, status: 500 });
  await open();
  await findContinue();
  // Ends the holding back. findRequestedFares waits for running queries and would otherwise run
  // out of time.
  await sandbox.scriptAnswers();
  expect(await findRequestedFares()).toEqual([["ADULT"]]);
  expect(screen.queryByText(/aren't able to display/)).toBeNull();
});

test("young adults miss airports that can't be loaded, until a retry gets them", async () => {
  await sandbox.scriptAnswers({ path: "/services/airports", status: 500 });
  await open({ adolescents: 1 });
  await screen.findByText(/aren't able to display/);
  // The unescaped dot fits whatever sign separates the decimals, so "---,--" would do as well.
  expect(getPrice()).toHaveTextContent(/^---.--$/);
  expect(await findCartCalls("POST")).toEqual([]);

  await sandbox.scriptAnswers();
  await fireEvent.press(screen.getByRole("button", { name: "Try again" }));
  await findContinue();
  expect(screen.queryByText(/aren't able to display/)).toBeNull();
});

test("whoever has gone on keeps the cart, whatever the airports are later", async () => {
  const { getCart } = await open({ adolescents: 1 });
  await fireEvent.press(await findContinue());
  await screen.findByText("Booking pages");
  const cart = getCart();
  await sandbox.takeRequests();
  // An empty list takes away what the fares were decided by. The refetch brings it in after the
  // passenger has gone on, and still no second cart may be requested.
  await sandbox.scriptAnswers({ path: "/services/airports", body: [] });
  await act(() => queryClient.refetchQueries());
  expect(await findCartCalls("POST")).toEqual([]);
  expect(getCart()?.id).toBe(cart?.id);
});

test("a cart that has become dearer shows so, and who flies stays out of the stored one", async () => {
  const { getCart } = await open();
  await findContinue();
  // The result isn't used: the call waits for the first reading to end, so that the dearer cart
  // comes from the refetch below.
  await findCartCalls("GET");
  const dearer = {
    ...getCart(),
    totalAmount: "4321.00",
    pax: getCart()?.pax?.map((passenger) => ({ ...passenger, firstName: "Ada" })),
    customerAddress,
  };
  await sandbox.scriptAnswers({ path: "/services/carts", method: "GET", body: dearer });
  await act(() => queryClient.refetchQueries());
  // Fits the total with or without a comma for the thousands, as 4321 or 4,321.
  expect(await screen.findByText(/4,?321/)).toBeOnTheScreen();
  // The answer carried the names, but the copy in the store must hold neither.
  expect(JSON.stringify(getCart())).not.toMatch(/Ada|Berg/);
});

test("a failed cart has no total, and a retry gets one", async () => {
  // No method is named, so making a cart fails as well as reading one.
  await sandbox.scriptAnswers({ path: "/services/carts", status: 500 });
  await open();
  await screen.findByText(/we aren't able to display the flight summary/);
  expect(getPrice()).toHaveTextContent(/^---.--$/);
  expect(screen.queryByRole("button", { name: "Continue" })).toBeNull();

  await sandbox.scriptAnswers();
  await fireEvent.press(screen.getByRole("button", { name: "Try again" }));
  await findContinue();
  expect(screen.queryByText(/we aren't able to display/)).toBeNull();
  expect(getPrice()).toHaveTextContent(/\d/);
});

const goBack = () => act(async () => navigationRef.goBack());

test("whoever goes back gives the cart up at once, but not the next one", async () => {
  // Its later steps need the stored cart, so nothing else clears it.
  getSettingsStore("global").set(FEATURE.book, true);
  const { store, getCart } = await open();
  await findContinue();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // The delay is there to keep the deletion under way while the next cart enters the store; its
  // late end must not clear that one.
  await sandbox.scriptAnswers({ path: "/services/carts", method: "DELETE", delayMs: 100 });
  await sandbox.takeRequests();
  await goBack();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe("fares"));
  expect(getCart()).toBeUndefined();

  const cart = createCart({ id: "next" });
  await act(async () => store.dispatch(flightSearchSlice.actions.updateSelectedData({ cart })));
  expect(await findCartCalls("DELETE")).toHaveLength(1);
  expect(getCart()).toEqual(cart);
});

test.each([
  ["while the cart is being made", "POST"],
  ["before the new cart has been read", "GET"],
])("whoever goes back %s leaves none on the service", async (_, method) => {
  // The named request is slowed down by 300 ms, so that the passenger leaves while it is under
  // way. With POST that is before there is a button; with GET the cart was made, and "Continue" is
  // already there.
  await sandbox.scriptAnswers({ path: "/services/carts", method, delayMs: 300 });
  await open();
  if (method === "GET") await findContinue();
  await goBack();
  // Asked again and again, since the deletion may go out only after the late answer has come.
  const isDeleted = async () => (await findCartCalls("DELETE")).length === 1;
  await waitFor(async () => expect(await isDeleted()).toBe(true));
});

test("a retry shows at once, though it has to wait for a guest account", async () => {
  await sandbox.scriptAnswers({ path: "/services/carts", status: 500 });
  await open();
  const retry = await screen.findByRole("button", { name: "Try again" });
  // A promise that never settles stops the retry at the guest account. The button must have gone
  // or be busy even so, which is why the query below looks for one that isn't busy and expects
  // none.
  jest.mocked(ensureOAuthUser).mockReturnValueOnce(new Promise(() => {}));
  await fireEvent.press(retry);
  expect(screen.queryByRole("button", { name: "Try again", busy: false })).toBeNull();
});

test("the bank account of a purchase is forgotten with it", async () => {
  const { store } = await open();
  await findContinue();
  const account = { accountHolder: "Ada Berg", iban: "DE89370400440532013000" };
  // Stored directly, as the form for it isn't part of this navigator; going back has to turn it
  // into null again.
  await act(async () => store.dispatch(flightSearchSlice.actions.setBankAccount(account)));
  await goBack();
  await waitFor(() => expect(store.getState().flightSearch.bankAccount).toBeNull());
});

test("a bought cart stays", async () => {
  const { store } = await open();
  await findContinue();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // Marks the purchase as finished. The same way back that deletes a cart in the tests above must
  // then send no DELETE.
  await act(async () => store.dispatch({ type: "ui/setFinishedBooking", payload: true }));
  await sandbox.takeRequests();
  await goBack();
  // The arrival on the fares screen comes first, as leaving the summary is what could set off a
  // deletion.
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe("fares"));
  expect(await findCartCalls("DELETE")).toEqual([]);
});
