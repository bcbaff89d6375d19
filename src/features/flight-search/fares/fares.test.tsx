/*
 * Runs both fare screens against scripted backend answers, inside a real stack navigator and with
 * a real store. A test first scripts its answers, then opens a leg with open, and finally checks
 * the cards, the stored choice or the routes in the navigator. The tests share the query cache,
 * the network state and the sandbox, so afterEach puts these back. The helpers build ids and
 * products by fixed patterns, which lets the expectations name them literally.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { onlineManager } from "@tanstack/react-query";
import { act, cleanup, fireEvent, screen, waitFor, within } from "@testing-library/react-native";
import { Alert, Text } from "react-native";
import { ConfigValues } from "@/config/ConfigValues";
import { i18n, languageReady } from "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import { ensureOAuthUser } from "@/services/backend/guest-account/ensureOAuthUser";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createFlightVacancy } from "@/services/backend/testing/createFlightVacancy";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import type { FlightSearchSelectedData } from "../state/FlightSearchSelectedData";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { createFlightSearchStore } from "../testing/createFlightSearchStore";
import { groupCompartmentsByFlightVacancy } from "../vacancies/flightVacancies";
import { FlightSearchTariffSelectionInbound } from "./FlightSearchTariffSelectionInbound";
import { FlightSearchTariffSelectionOutbound } from "./FlightSearchTariffSelectionOutbound";

jest.mock("@/services/platform/notice", () => ({ showNotice: jest.fn() }));
// Settles at once by default, so opening the summary doesn't wait for an account. The guest test
// swaps the implementation and restores this behaviour at its end.
jest.mock("@/services/backend/guest-account/ensureOAuthUser", () => ({
  ensureOAuthUser: jest.fn(async () => undefined),
}));

const Stack = createNativeStackNavigator();
const vacanciesPath = "/services/flightVacancies";
const productsPath = "/services/flightProductDetailsViews";

/**
 * The id is made of cabin, tariff and passenger type, such as "ECONOMY-LC-CHILD", so a test can
 * tell from the stored id which fare was taken. The changes are spread last and win over the other
 * values.
 */
const createFare = (
  compartmentId: string,
  tariffId: string,
  price: string,
  changes: Partial<FlightVacancy> = {},
) => {
  const { paxType = "ADULT" } = changes;
  const id = [compartmentId, tariffId, paxType].join("-");
  return createFlightVacancy({ id, compartmentId, tariffId, price, ...changes });
};
/**
 * Chosen for their differences: LC in economy has a child fare while LM and G don't, and LC exists
 * in two cabins. Prices are strings, and "99.5" and "99.50" are equal only as numbers; compared as
 * text, "520" would come before "99.5".
 */
const fares = [
  createFare("ECONOMY", "LM", "99.5"),
  createFare("ECONOMY", "LC", "520"),
  createFare("ECONOMY", "LC", "400", { paxType: "CHILD" }),
  createFare("ECONOMY", "G", "99.50"),
  createFare("BUSINESS", "LC", "1520"),
];

/**
 * The short view has three products and the full one adds NEW and ASR. INCLUDED is the default
 * that a product can override, as NEW does with FOR_A_FEE. NEW_KIND stands for a category that the
 * app doesn't know.
 */
const describeFare = ({ compartmentId, tariffId }: FlightVacancy, isFull = false) =>
  [
    ...(isFull ? [{ key: "NEW", customCategory: "BAGGAGE", availability: "FOR_A_FEE" }] : []),
    { key: "F_BAGGAGE", customCategory: "BAGGAGE" },
    { key: "SH_GR_SAF", customCategory: "SUSTAINABILITY" },
    { key: "LOUNGE", customCategory: "NEW_KIND" },
    ...(isFull ? [{ key: "ASR", customCategory: "COMFORT", amount: "25", currencyId: "CHF" }] : []),
  ].map((product) => ({ availability: "INCLUDED", compartmentId, tariffId, ...product }));

/**
 * The short view has to come first, because getFareProducts tells the two apart by position.
 * Products are described for adult fares only; the child fare shares cabin and tariff with an
 * adult one and would list them twice.
 */
const answerWith = (vacancies: FlightVacancy[]) => {
  const adultFares = vacancies.filter(({ paxType }) => paxType === "ADULT");
  const views = [false, true].map((isFull) => ({
    details: adultFares.flatMap((fare) => describeFare(fare, isFull)),
  }));
  return [
    { path: vacanciesPath, body: vacancies },
    { path: productsPath, body: views },
  ];
};

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
// The tests look for English texts, so the language must be loaded and set before the first screen
// is rendered.
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  sandbox = await connectSandbox();
});
// Unmounts first, so that no screen is left to react while the cache, the network state and the
// scripted answers are being reset.
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  onlineManager.setOnline(true);
  await sandbox.scriptAnswers();
  await sandbox.takeRequests();
});

/**
 * The store gets a flight built from the shared fares for both legs, but the cards show what the
 * backend answers. A test can therefore script other fares than the ones the flight was chosen
 * with, as the sold-out case does. The values in search are spread last and replace the defaults.
 */
const open = async (
  leg: "outbound" | "inbound",
  search: Partial<FlightSearchSelectedData> = {},
  { isOffline = false, cabin }: { isOffline?: boolean; cabin?: "BUSINESS" } = {},
) => {
  const [flight] = groupCompartmentsByFlightVacancy(fares, 1);
  const store = createFlightSearchStore(
    {
      origins: ["FRA"],
      destinations: ["CUN"],
      outboundVacancy: flight,
      inboundVacancy: flight,
      ...search,
    },
    { isOffline },
  );
  // Sets the cabin of the outbound leg even when the inbound screen is opened: that screen starts
  // with the cabin chosen for the way out, which the retry test relies on.
  store.dispatch(flightSearchSlice.actions.updateSelectedCompartmentId({ outbound: cabin }));
  await renderScreen(
    store,
    <Stack.Navigator>
      <Stack.Screen
        name="fares"
        component={
          leg === "outbound"
            ? FlightSearchTariffSelectionOutbound
            : FlightSearchTariffSelectionInbound
        }
      />
      <Stack.Screen name={StackScreen.FlightSearchResultInbound}>
        {() => <Text>inbound flights</Text>}
      </Stack.Screen>
      <Stack.Screen name={StackScreen.FlightSearchSummary}>
        {() => <Text>summary</Text>}
      </Stack.Screen>
    </Stack.Navigator>,
  );
  return store;
};

/**
 * Waits for the card, so it also serves as the check that the fares have loaded.
 */
const getCard = (compartmentId: string, tariffId: string) =>
  screen.findByTestId(generateTestID(["tariff_widget", "type", compartmentId, tariffId]) ?? "");
/**
 * Presses the same button twice on purpose, so each test that chooses a fare also covers the
 * double press.
 */
const pressSelect = async (compartmentId: string, tariffId: string) => {
  const button = within(await getCard(compartmentId, tariffId)).getByRole("button", {
    name: "Select",
  });
  await fireEvent.press(button);
  await fireEvent.press(button);
};
const listRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/**
 * The end anchor matters, since the hint next to the price has an id that goes on with "_info".
 */
const listPrices = () =>
  screen.getAllByTestId(/_footer_price$/).map(({ props: { children } }) => children);

test("the last choice stores the fare of every passenger type and opens the summary once", async () => {
  await sandbox.scriptAnswers(...answerWith(fares));
  const store = await open("inbound");
  await pressSelect("ECONOMY", "LC");
  await screen.findByText("summary");
  // Exactly one summary, although the button was pressed twice.
  expect(listRoutes()).toEqual(["fares", StackScreen.FlightSearchSummary]);

  const { selectedData, selectedTariffCompartments } = store.getState().flightSearch;
  // The outbound ids keep their empty strings because only the inbound leg was chosen. The
  // business fare with the same tariff LC must not get into the inbound ids.
  expect(selectedData.tariff).toEqual({
    outbound: { ADULT: "", ADOLESCENT: "", CHILD: "", INFANT: "" },
    inbound: {
      ADULT: "ECONOMY-LC-ADULT",
      ADOLESCENT: "",
      CHILD: "ECONOMY-LC-CHILD",
      INFANT: "",
    },
  });
  // toEqual ignores keys that are undefined, so the outbound entry set by open without a cabin
  // doesn't matter here.
  expect(selectedTariffCompartments).toEqual({ inbound: "ECONOMY" });
});

test("a fare that isn't sold to everybody who travels can't be chosen, and says why", async () => {
  await sandbox.scriptAnswers(...answerWith(fares));
  // Taken from a fresh store so that the tests change only the counts they are about and keep the
  // other passengers.
  const { pax } = createFlightSearchStore().getState().flightSearch.selectedData;
  await open("outbound", { pax: { ...pax, adolescents: 1, children: 1 } });
  const card = within(await getCard("ECONOMY", "LM"));
  // An adolescent travels as well and has no fare of their own either, but on this route only the
  // children are named.
  expect(card.getByText("Not available for: Children")).toBeVisible();
  expect(card.queryByRole("button", { name: "Select" })).toBeNull();
  // LC has both an adult and a child fare, so it can be chosen, and a journey that isn't one-way
  // goes on to the inbound flights.
  await pressSelect("ECONOMY", "LC");
  await screen.findByText("inbound flights");
});

test("young adults need a fare of their own on British routes, which only the airports tell", async () => {
  // The failing airports answer stands before the good ones. Vacancies and products load, yet the
  // screen must report an error, because without the airports it can't tell whether young adults
  // need their own fare.
  await sandbox.scriptAnswers({ path: "/services/airports", status: 500 }, ...answerWith(fares));
  const { pax } = createFlightSearchStore().getState().flightSearch.selectedData;
  await open("outbound", { origins: ["MAN"], pax: { ...pax, adolescents: 1 } });
  await screen.findByText(/An issue occurred while loading fares/);
  await sandbox.scriptAnswers(...answerWith(fares));
  await fireEvent.press(screen.getByRole("button", { name: "Try again" }));
  // After the retry the route is known to start in Britain, and none of the scripted fares is for
  // an ADOLESCENT.
  await within(await getCard("ECONOMY", "LC")).findByText("Not available for: Young adults");
});

test("a flight that is sold out meanwhile says so", async () => {
  // Empty products are no failure when there are no vacancies either; the retry test below shows
  // that they are one when fares exist.
  await sandbox.scriptAnswers({ path: vacanciesPath, body: [] }, { path: productsPath, body: [] });
  await open("outbound");
  await screen.findByText("No fares available for your passengers");
});

test("a guest without an account gets to the summary, too, but nobody who has gone back", async () => {
  await sandbox.scriptAnswers(...answerWith(fares));
  // Filled in by the mock, so the test decides at which moment the pending account request fails.
  let fail = () => {};
  jest.mocked(ensureOAuthUser).mockImplementation(
    () =>
      new Promise((_, reject) => {
        fail = () => reject(new Error("No account"));
      }),
  );
  await open("outbound", { journeyType: "ONE_WAY" });
  await pressSelect("ECONOMY", "LC");
  // The request fails while the fare screen is still in front, and the summary opens nevertheless.
  await act(async () => fail());
  await screen.findByText("summary");
  await act(async () => navigationRef.goBack());

  await pressSelect("ECONOMY", "G");
  // The user moves to another screen before the request fails. The late failure must then leave
  // the routes alone, which the exact list of names below proves.
  await act(async () => navigationRef.navigate(StackScreen.FlightSearchResultInbound));
  await act(async () => fail());
  expect(listRoutes()).toEqual(["fares", StackScreen.FlightSearchResultInbound]);
  // Without this, a later test that opens the summary would wait for a promise that nothing
  // settles.
  jest.mocked(ensureOAuthUser).mockResolvedValue(undefined);
});

test("the details leave out a product that has no name", async () => {
  await sandbox.scriptAnswers(...answerWith([createFare("ECONOMY", "LC", "500")]));
  await open("outbound");
  const card = within(await getCard("ECONOMY", "LC"));
  await fireEvent.press(card.getByRole("link", { name: "Details" }));
  await screen.findAllByText("Included");
  // The full view contains NEW with FOR_A_FEE, so the missing label shows that the product was
  // dropped for lack of a name.
  expect(screen.queryByText("For a fee")).toBeNull();
  // A table without any names for English takes the names from all products, and the sheet, still
  // open, has to follow the changed config.
  const noNames = JSON.stringify({ en: {} });
  await act(() => sandbox.configure({ [ConfigValues.PRODUCT_STRINGS]: noNames }));
  expect(screen.queryByText("Included")).toBeNull();
  // Takes the override back, since afterEach doesn't reset the config.
  await act(() => sandbox.configure({ [ConfigValues.PRODUCT_STRINGS]: null }));
});

test("each cabin lists its fares by price, and economy alone never tells of partner airlines", async () => {
  // Two flights with a stopover between them. Only the second has a carrier that counts as a
  // partner, so the banner has a single route to name.
  const schedule = [
    { type: "FLIGHT", airportId: "FRA", carrierId: "QV", flightNumber: "1" },
    { type: "STOPOVER", airportId: "MCO", duration: "PT1H" },
    { type: "FLIGHT", airportId: "MCO", carrierId: "XX", flightNumber: "2" },
    { type: "ARRIVAL", airportId: "CUN" },
  ].map((element) => ({ ...element, time: "2030-05-01T10:00:00+02:00" }));
  const answer = fares.map((fare) => ({ ...fare, schedule })) as FlightVacancy[];
  await sandbox.scriptAnswers(...answerWith(answer));
  await open("outbound", {}, { cabin: "BUSINESS" });
  await getCard("ECONOMY", "LC");
  // The outbound screen starts in economy although BUSINESS is stored. The child fare of 400 is
  // missing because only adult fares become cards, and "99.50" is shown like "99.5".
  expect(listPrices()).toEqual(["99.5", "99.5", "520"]);
  expect(screen.queryByRole("alert")).toBeNull();
  expect(screen.getByRole("tab", { selected: true })).toHaveTextContent("Economy");

  // The flight offers two cabins, so exactly one tab isn't selected.
  await fireEvent.press(screen.getByRole("tab", { selected: false }));
  expect(listPrices()).toEqual(["1520"]);
  // Looks for the label, so this covers the plain string given to the banner and not its formatted
  // text.
  expect(
    screen.getByLabelText(/On the route from \S.* to \S.*, you will fly in Economy Class/),
  ).toBeVisible();
});

// An answer without any product views counts as a failure just like a server error, because there
// are fares to describe.
test.each([
  [vacanciesPath, { status: 500 }],
  [productsPath, { status: 500 }],
  [productsPath, { body: [] }],
])("fares are there after a retry when %s has answered with %j", async (path, failure) => {
  // The failure is limited to one answer and stands before the good ones, so the first request
  // meets it and the retry gets the fares.
  await sandbox.scriptAnswers({ path, times: 1, ...failure }, ...answerWith(fares));
  await open("inbound", {}, { cabin: "BUSINESS" });
  await screen.findByText(/An issue occurred while loading fares/);
  await fireEvent.press(screen.getByRole("button", { name: "Try again" }));
  await getCard("BUSINESS", "LC");
});

test("whoever is offline is told so, and has the fares as soon as there is a network", async () => {
  await sandbox.scriptAnswers(...answerWith(fares));
  // The query library pauses its requests while this says offline, and the store is told the same
  // through open.
  onlineManager.setOnline(false);
  await open("outbound", {}, { isOffline: true });
  await screen.findByRole("button", { name: "Open settings" });
  // Nobody presses a retry button here: the paused requests go on by themselves once the network
  // is back.
  await act(async () => onlineManager.setOnline(true));
  await getCard("ECONOMY", "LC");
});

test("a cabin that the flight doesn't have gives way to the first one offered", async () => {
  // PREMIUM comes first in the answer, yet economy is shown. The order of cabins follows
  // CompartmentId, as listOfferedCompartments goes through that and not through the vacancies.
  const offered = [createFare("PREMIUM", "LC", "800"), createFare("ECONOMY", "LC", "500")];
  await sandbox.scriptAnswers(...answerWith(offered));
  await open("inbound", {}, { cabin: "BUSINESS" });
  await getCard("ECONOMY", "LC");
  expect(listPrices()).toEqual(["500"]);
});

test("the page about green fares opens after a question, and not from links that can't be read", async () => {
  // Replaced by an empty function, so the question can be counted and no link is opened.
  const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  await sandbox.scriptAnswers(...answerWith([createFare("ECONOMY", "LC", "500")]));
  // Text that isn't JSON; the press must end in a log entry and must not ask anything.
  await sandbox.configure({ [ConfigValues.GREEN_TARIFF_LINKS]: "{no links" });
  await open("outbound");
  const press = async () =>
    fireEvent.press(
      within(await getCard("ECONOMY", "LC")).getByRole("link", { name: "More info" }),
    );
  await press();
  expect(alert).not.toHaveBeenCalled();
  await cleanup();

  // Removes the override, so the second round works with links that can be read.
  await sandbox.configure({ [ConfigValues.GREEN_TARIFF_LINKS]: null });
  await open("outbound");
  await press();
  // The press handler is asynchronous, so the question may come after the press has returned.
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
});
