import { act, cleanup, fireEvent, screen, waitFor, within } from "@testing-library/react-native";
import { addDays, deviceLocalDateToDateOnly } from "@/common/dates";
import { wait } from "@/common/wait";
import { i18n, languageReady } from "@/i18n/i18n";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createFlightVacancy } from "@/services/backend/testing/createFlightVacancy";
import { tID } from "@/ui/design-system/testIdentifiers";
import { navigate, navigationRef } from "@/ui/navigation/navigationRef";
import type { FlightSearchSelectedData } from "../state/FlightSearchSelectedData";
import { createFlightSearchStore } from "../testing/createFlightSearchStore";
import { openBookTab } from "../testing/openBookTab";

jest.mock("@/services/platform/notice", () => ({ showNotice: jest.fn() }));

const path = "/services/flightVacancies";
/** A loading state stays as long. */
const LOADING_TIME = 500;

const today = new Date();
/** In the middle of a month: for a day of another one the price strip asks anew. */
const outboundDate = deviceLocalDateToDateOnly(
  new Date(today.getFullYear(), today.getMonth() + 2, 10),
);
const inboundDate = addDays(outboundDate, 3);

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  sandbox = await connectSandbox();
});
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  await sandbox.scriptAnswers();
  await sandbox.takeRequests();
});

const openResults = async (
  selected: Partial<FlightSearchSelectedData> = {},
  name:
    | typeof StackScreen.FlightSearchResultOutbound
    | typeof StackScreen.FlightSearchResultInbound = StackScreen.FlightSearchResultOutbound,
) => {
  const store = createFlightSearchStore({
    origins: ["FRA"],
    destinations: ["PMI"],
    outboundDate,
    inboundDate,
    ...selected,
  });
  await openBookTab({ store });
  await act(() => navigate(ModalScreen.FlightSearchAndBook, { screen: name } as never));
  await screen.findByTestId(tID("flight_search_overview_widget") ?? "");
  await act(() => wait(LOADING_TIME));
  return store;
};
const getRoute = () => navigationRef.getCurrentRoute()?.name;
const getDay = (day: string, state = "") =>
  screen.findByTestId(tID(`price_slider_widget_item_${day}${state}`) ?? "");
const getCard = (index: number) => screen.findByTestId(tID(`flight_card_widget_${index}`) ?? "");

test("another day brings its own flights, and the search is kept for later", async () => {
  const store = await openResults();
  await getCard(0);
  await getDay(outboundDate, "_selected");

  const nextDay = addDays(outboundDate, 1);
  await waitFor(async () => expect(await getDay(nextDay)).toBeEnabled());
  await sandbox.takeRequests();
  await fireEvent.press(await getDay(nextDay));
  await getDay(nextDay, "_selected");
  await act(() => wait(LOADING_TIME));
  await getCard(0);

  const requests = (await sandbox.takeRequests()).filter((request) => request.path === path);
  expect(requests[0]?.query).toMatchObject({ departureFrom: nextDay, departureTo: nextDay });
  const { recentSearches } = store.getState().flightSearch;
  expect(recentSearches.map(({ data }) => data.outboundDate)).toEqual([nextDay, outboundDate]);
});

test("a day without an answer isn't called one without flights", async () => {
  // The strip asks first.
  await sandbox.scriptAnswers({ path, status: 500, times: 1 });
  await openResults();
  await getCard(0);
  expect(screen.queryByText("No flights")).toBeNull();
  const day = await getDay(addDays(outboundDate, 2));
  expect(day).toBeDisabled();
  expect(within(day).queryAllByText(/./)).toHaveLength(1);
});

test("shows the lowest price of an adult, and warns of the last seats", async () => {
  const prices = ["129.99", "99.5", "250"];
  await sandbox.scriptAnswers({
    path,
    body: [
      ...prices.map((price, index) => createFlightVacancy({ price, id: `${index}`, freeSeats: 8 })),
      createFlightVacancy({
        flightId: "full",
        paxType: "CHILD",
        price: "1",
        freeSeats: 9,
        id: "3",
      }),
    ],
  });
  const store = await openResults();
  const card = within(await getCard(0));
  expect(card.getByText(/99\.50?/)).toBeOnTheScreen();
  expect(card.getByText("8 Seats left")).toBeOnTheScreen();

  const withoutAdults = within(await getCard(1));
  expect(withoutAdults.queryByText("Price per adult")).toBeNull();
  expect(withoutAdults.queryByText(/left/)).toBeNull();
  expect(withoutAdults.getByText("No fares available for your passengers")).toBeOnTheScreen();
  expect(withoutAdults.queryByRole("button", { name: "Select flight" })).toBeNull();

  await fireEvent.press(card.getByRole("button", { name: "Select flight" }));
  expect(store.getState().flightSearch.selectedData.outboundVacancy?.flightId).toBe("flight-1");
  await waitFor(() => expect(getRoute()).toBe(StackScreen.FlightSearchTariffSelectionOutbound));
});

test("a family sees price and seats of the lowest fare that is sold to the children, too", async () => {
  const fares = [
    { tariffId: "LM", price: "99", freeSeats: 2 },
    { tariffId: "LC", price: "129", freeSeats: 5 },
    { tariffId: "LC", price: "89", paxType: "CHILD" as const },
  ];
  const body = fares.map((fare, index) => createFlightVacancy({ ...fare, id: `${index}` }));
  await sandbox.scriptAnswers({ path, body });
  const { pax } = createFlightSearchStore().getState().flightSearch.selectedData;
  await openResults({ pax: { ...pax, children: 1 } });
  const card = within(await getCard(0));
  expect(card.getByText("129")).toBeOnTheScreen();
  expect(card.getByText("5 Seats left")).toBeOnTheScreen();
});

/** From Great Britain, where young adults have fares of their own. */
const openResultsWithYoungAdult = () => {
  const { pax } = createFlightSearchStore().getState().flightSearch.selectedData;
  return openResults({ origins: ["MAN"], pax: { ...pax, adolescents: 1 } });
};
const faresOfYoungAdults = [
  { tariffId: "LM", price: "99" },
  { tariffId: "LC", price: "129" },
  { tariffId: "LC", price: "119", paxType: "ADOLESCENT" as const },
].map((fare, index) => createFlightVacancy({ ...fare, id: `${index}` }));

test("young adults see no price before the airports tell whether it is sold to them", async () => {
  const flights = { path, body: faresOfYoungAdults };
  await sandbox.scriptAnswers(flights, { path: "/services/airports", delayMs: 2000 });
  await openResultsWithYoungAdult();
  const card = within(await getCard(0));
  expect(card.getByText("129")).toBeOnTheScreen();
});

test("young adults keep their flights while the airports can't be loaded", async () => {
  const flights = { path, body: faresOfYoungAdults };
  await sandbox.scriptAnswers(flights, { path: "/services/airports", status: 500 });
  await openResultsWithYoungAdult();
  const card = await getCard(0);
  await act(() => wait(LOADING_TIME));
  expect(card).toBeOnTheScreen();
  expect(within(card).getByRole("button", { name: "Select flight" })).toBeOnTheScreen();
  expect(screen.queryByText("99")).toBeNull();

  await sandbox.scriptAnswers(flights);
  await act(() => queryClient.refetchQueries());
  expect(await within(card).findByText("129")).toBeOnTheScreen();
});

test("back goes only what leaves late enough after the chosen flight has landed", async () => {
  const at = (time: string) => createFlightVacancy({ id: time, flightId: time, departure: time });
  const outboundVacancy = {
    ...createFlightVacancy({ arrival: `${inboundDate}T10:00:00+02:00` }),
    designators: [],
    vacancies: [],
  };
  await sandbox.scriptAnswers({
    path,
    body: [at(`${inboundDate}T12:00:00+02:00`), at(`${inboundDate}T12:01:00+02:00`)],
  });
  await openResults({ outboundVacancy }, StackScreen.FlightSearchResultInbound);
  expect(within(await getCard(0)).getByText("12:01")).toBeOnTheScreen();
  expect(screen.queryByText("12:00")).toBeNull();
  expect(screen.queryByText("EUR")).toBeNull();
});

test("the days back have only prices of flights that can be reached", async () => {
  const [dayBefore, dayAfter] = [addDays(inboundDate, -1), addDays(inboundDate, 1)];
  const fly = (departure: string, price: string) =>
    createFlightVacancy({ id: departure, flightId: departure, departure, price });
  const arrival = `${inboundDate}T20:00:00+02:00`;
  const outboundVacancy = { ...createFlightVacancy({ arrival }), designators: [], vacancies: [] };
  const days = [dayBefore, inboundDate, dayAfter].map((day) => fly(`${day}T06:00:00+02:00`, "49"));
  await sandbox.scriptAnswers(
    { path, body: days, times: 1 },
    { path, body: [days[1], fly(`${inboundDate}T23:00:00+02:00`, "199")], times: 1 },
    { path, body: [days[2]] },
  );
  await openResults({ outboundVacancy }, StackScreen.FlightSearchResultInbound);
  const readPrice = async (day: string, state?: string) =>
    within(await getDay(day, state)).queryByTestId(/_price$/)?.props.children;
  expect(await readPrice(inboundDate, "_selected")).toBe("199");
  expect([await readPrice(dayBefore), await readPrice(dayAfter)]).toEqual(["No flights", "49"]);
  expect(await getDay(dayBefore)).toBeDisabled();

  await fireEvent.press(await getDay(dayAfter));
  await act(() => wait(LOADING_TIME));
  expect(await readPrice(dayAfter, "_selected")).toBe("49");
  expect(await readPrice(inboundDate)).toBeUndefined();
  expect(await getDay(inboundDate)).toBeEnabled();
});

test("a failure can be tried again", async () => {
  await sandbox.scriptAnswers({ path, status: 500 });
  await openResults();
  expect(await screen.findByText(/issue occurred while loading flights/)).toBeOnTheScreen();
  await sandbox.scriptAnswers();
  await fireEvent.press(screen.getByRole("button", { name: "Try again" }));
  await act(() => wait(LOADING_TIME));
  await getCard(0);
});

test("without flights it leads back to the days, also when the search began here", async () => {
  await sandbox.scriptAnswers({ path, body: [] });
  await openResults();
  expect(await screen.findByText("All flights have taken off!")).toBeOnTheScreen();
  expect(screen.queryByText("Select an outbound flight")).toBeNull();
  await fireEvent.press(screen.getByRole("button", { name: "Adjust search" }));
  await waitFor(() => expect(getRoute()).toBe(StackScreen.FlightSearchDate));
  expect(screen.queryByText("All flights have taken off!")).toBeNull();
});
