/*
 * Drives the booking tab as a passenger would, by pressing buttons and reading the screen, and
 * then checks the store, the route and the recorded events. The tests cover the trip type, the
 * traveller counters, the recommendations, the recent searches and the group booking. The backend
 * is a sandbox whose answers a test can script, while dialogs and event records are mocks.
 * Language, query cache and sandbox settings are shared, so a test that changes the language or
 * the configuration restores it at its end, and the rest is reset after each test.
 */
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { addDays, deviceLocalDateToDateOnly } from "@/common/dates";
import { wait } from "@/common/wait";
import { i18n, languageReady } from "@/i18n/i18n";
import { optimizelyHooks } from "@/services/backend/content/optimizelyApiClient";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { showDialog } from "@/services/platform/dialog";
import { recordEvent } from "@/services/platform/records";
import { tID } from "@/ui/design-system/testIdentifiers";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { createFlightSearchStore } from "../testing/createFlightSearchStore";
import { openBookTab } from "../testing/openBookTab";
import { getGroupBookingAddress } from "./GroupBanner";
import { RecentSearches } from "./RecentSearches";
import { concatOriginAndDestination, formatDatesAndConcatSameYear } from "./recentSearchTexts";

jest.mock("@/services/platform/dialog", () => ({ showDialog: jest.fn() }));
// Keeps the module real except for the recording itself, whose calls are read by getEvents.
jest.mock("@/services/platform/records", () => ({
  ...jest.requireActual("@/services/platform/records"),
  recordEvent: jest.fn(),
}));

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
  await languageReady;
  await i18n.changeLanguage("en-GB");
});
beforeEach(() => jest.mocked(recordEvent).mockClear());
// The screen goes first, then the cache it was watching, and last the scripted answers, so nothing
// of this test is left to serve the next one.
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  await sandbox.scriptAnswers();
});

const pressButton = (name: string | RegExp) =>
  fireEvent.press(screen.getByRole("button", { name }));
const getCounter = (label: string, step: "fewer" | "more") =>
  screen.getByLabelText(`${label}: ${step}`);
const count = async (label: string, step: "fewer" | "more") =>
  fireEvent.press(getCounter(label, step));
/**
 * A counter without an accessibility state counts as usable, since only an explicit true means
 * off.
 */
const isOff = (label: string, step: "fewer" | "more") =>
  getCounter(label, step).props.accessibilityState?.disabled === true;
/**
 * Puts the name and the parameters of each event into one object, so that a test can match both
 * together.
 */
const getEvents = (): Record<string, unknown>[] =>
  jest
    .mocked(recordEvent)
    .mock.calls.map(([name, params]) => ({ name, ...(params as Record<string, unknown>) }));

test("the trip type changes at once and keeps the days", async () => {
  // A return date so far ahead can't be dropped for lying in the past; if it vanished, the change
  // of trip type would be the cause.
  const store = createFlightSearchStore({ inboundDate: "2999-01-02" }, { allowTracking: true });
  await openBookTab({ store });
  await pressButton("Round trip");
  await fireEvent.press(screen.getByTestId("journey_type_select_ONE_WAY"));
  expect(screen.getByRole("button", { name: "One way" })).toBeOnTheScreen();
  // The return date stays in the store even for a one-way trip.
  expect(store.getState().flightSearch.selectedData.inboundDate).toBe("2999-01-02");
  // The new type is reported before Done is pressed.
  expect(getEvents()).toContainEqual(
    expect.objectContaining({ name: "screen_view", TRIP_TYPE: "one_way" }),
  );
  await pressButton("Done");
  expect(screen.queryByText("Trip type")).toBeNull();
});

test("nine travel at most, an adult among them, and an infant for each adult", async () => {
  const store = await openBookTab();
  const getPax = () => store.getState().flightSearch.selectedData.pax;
  await pressButton("1 passenger");
  // The search starts with one adult, who can't be removed.
  expect(isOff("Adults", "fewer")).toBe(true);

  await count("Adults", "more");
  await count("Infants", "more");
  await count("Infants", "more");
  // Two infants for two adults is the limit, although only four are travelling.
  expect(isOff("Infants", "more")).toBe(true);
  expect(screen.getByText(/accompanied by one adult/)).toBeOnTheScreen();
  // Taking away an adult takes an infant along: two and two become one and one.
  await count("Adults", "fewer");
  expect(getPax()).toMatchObject({ adults: 1, infants: 1 });

  // One adult, one infant and seven children make nine.
  for (let added = 0; added < 7; added++) await count("Children", "more");
  // At nine the total blocks each group, also those whose own limit isn't reached.
  for (const label of ["Adults", "Young adults", "Children", "Infants"]) {
    expect(isOff(label, "more")).toBe(true);
  }
  await pressButton("Group Booking");
  await waitFor(() => expect(showDialog).toHaveBeenCalled());
  // Eight are left, so the note about groups goes and the counters open again.
  await count("Children", "fewer");
  expect(screen.queryByText(/more than 9 passengers/)).toBeNull();
  expect(isOff("Adults", "more")).toBe(false);

  await pressButton("Done");
  // One adult, six children and one infant.
  expect(screen.getByRole("button", { name: "8 passengers" })).toBeOnTheScreen();
  // Other events of the sheet carry no travellers and are left out. The two that remain must be
  // the only ones, so the counting in between isn't reported with travellers.
  const sheetEvents = getEvents().filter(({ name, PAX }) => name === "bottom_sheet" && PAX);
  expect(sheetEvents).toMatchObject([
    { ACTION: "show", PAX: "1a|0ad|0c|0i" },
    { ACTION: "shut", PAX: "1a|0ad|6c|1i" },
  ]);
});

test("a new search forgets the airports of the last one, not its travellers", async () => {
  // Starts with a complete route, so that the empty lists below can only come from beginning anew.
  const store = createFlightSearchStore({ origins: ["FRA"], destinations: ["CUN"] });
  await openBookTab({ store });
  await pressButton("Book a flight");
  expect(navigationRef.getCurrentRoute()?.name).toBe("flight-search-and-book>origin");
  expect(store.getState().flightSearch.selectedData).toMatchObject({
    origins: [],
    destinations: [],
    pax: { adults: 1 },
  });
});

// A recommendation without an airport code still opens the search, but the passenger has to choose
// the destination.
test.each([
  ["Palma", "PMI", true],
  ["Somewhere", null, false],
])(
  "towards %s, the search begins with the destination %s",
  async (headline, airportCode, skips) => {
    const body = { items: [{ headline, airportCode }], count: 1 };
    await sandbox.scriptAnswers({ path: "/content/api/topdestinations", status: 200, body });
    const store = await openBookTab();
    await fireEvent.press(await screen.findByText(headline));
    expect(store.getState().flightSearch.selectedData.destinations).toEqual(
      airportCode ? [airportCode] : [],
    );
    // The destination step is skipped only if the recommendation has already filled it.
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ skipDestination: skips });
  },
);

test("a bad recommendation is left out of an answer that an earlier start has stored", async () => {
  // One entry is missing altogether and one has a number for its code. The second must still be
  // shown by its headline.
  const items = [null, { headline: "Palma", airportCode: 7 }];
  const path = "/api/topdestinations";
  // Written straight into the cache, so the answer doesn't pass through a request and whatever
  // checks one applies.
  queryClient.setQueryData([...optimizelyHooks.getKeyByPath("get", path), "en-US"], { items });
  const store = await openBookTab();
  // Found without waiting, because stored data is there on the first render.
  await fireEvent.press(screen.getByText("Palma"));
  // The code 7 isn't taken over as a destination.
  expect(store.getState().flightSearch.selectedData.destinations).toEqual([]);
});

test("recommendations that couldn't be loaded are asked for when the tab comes back", async () => {
  const path = "/content/api/topdestinations";
  const body = { items: [{ headline: "Palma", airportCode: "PMI" }], count: 1 };
  // The failure is scripted for one request only, so the next one gets the good answer.
  await sandbox.scriptAnswers({ path, status: 500, times: 1 }, { path, status: 200, body });
  await openBookTab();
  expect(screen.queryByText("Palma")).toBeNull();

  // Going to the search and back is what brings the tab into focus again; nothing else here asks
  // for a reload.
  await pressButton("Book a flight");
  await act(async () => navigationRef.goBack());
  await screen.findByText("Palma");
});

test("recommendations follow the language of the app at once", async () => {
  await openBookTab();
  await screen.findByText("Hidden coves and mountain villages");
  // The language changes while the tab stays open, without any navigation that could trigger the
  // reload.
  await act(() => i18n.changeLanguage("de-DE"));
  await screen.findByText("Versteckte Buchten und Bergdörfer");
  await act(() => i18n.changeLanguage("en-GB"));
});

test("recommendations stay while those in another language can't be loaded", async () => {
  await openBookTab();
  await screen.findByText("Hidden coves and mountain villages");
  // Scripted only after the first texts have arrived, so just the request for the other language
  // fails.
  await sandbox.scriptAnswers({ path: "/content/api/topdestinations", status: 500 });
  await act(() => i18n.changeLanguage("de-DE"));
  // Waits for the failure to be over; looking earlier would only show that the old texts stay
  // during loading.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // The failure reaches the screen a moment later.
  await act(() => wait(0));
  expect(screen.getByText("Hidden coves and mountain villages")).toBeOnTheScreen();
  await act(() => i18n.changeLanguage("en-GB"));
});

test("without recommendations there is no headline for them", async () => {
  const answer = { path: "/content/api/topdestinations", status: 200, body: { items: [] } };
  await sandbox.scriptAnswers(answer);
  await openBookTab();
  // An empty screen proves nothing while the request is still running.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByText("Top destinations")).toBeNull();
});

test("the last searches that lie ahead can be repeated, with today's travellers", async () => {
  // Taken from the device's clock, so that the stored search with its departure tomorrow always
  // lies ahead.
  const today = deviceLocalDateToDateOnly(new Date());
  const store = createFlightSearchStore();
  const { selectedData } = store.getState().flightSearch;
  const { replaceSelectedData, updateRecentSearches, updateSelectedPax } =
    flightSearchSlice.actions;
  // Renders the list of searches by itself instead of the whole tab.
  await openBookTab({ component: RecentSearches, store });
  // Without a stored search not even the headline appears.
  expect(screen.queryByText("My previous searches")).toBeNull();

  // Stored before there were fares.
  const { tariff, ...withoutFares } = selectedData;
  // Differs from the current selection on purpose: three adults, a cart and no fare, each of which
  // must not carry over into the repeated search.
  const search = {
    ...withoutFares,
    pax: { ...selectedData.pax, adults: 3 },
    origins: ["FRA"],
    destinations: ["CUN"],
    outboundDate: addDays(today, 1),
    inboundDate: null,
    cart: { id: "old" },
  };
  await act(async () => {
    const outboundVacancy = { flightId: "of the search before" } as never;
    // Has to come before the travellers are changed, because it writes back a selection taken
    // earlier, which would undo the added child.
    store.dispatch(replaceSelectedData({ ...selectedData, outboundVacancy }));
    store.dispatch(updateSelectedPax({ children: 1 }));
    store.dispatch(updateRecentSearches(search as never));
  });
  await fireEvent.press(screen.getByTestId(tID("recent_searches_widget_list_item_0") ?? ""));
  const repeated = store.getState().flightSearch.selectedData;
  // The route comes from the stored search, but the one adult and the child come from the current
  // selection, and so does the fare that the stored search lacks.
  expect(repeated).toMatchObject({
    destinations: ["CUN"],
    pax: { adults: 1, children: 1 },
    tariff,
  });
  // The cart belonged to the stored search and the flight to the current one; neither fits the
  // repeated search.
  expect(repeated.cart).toBeUndefined();
  expect(repeated.outboundVacancy).toBeUndefined();
});

// The year stands once if both days share it and twice if they don't. A single day reads the same
// in either place, and no day gives an empty text.
test.each([
  ["2027-03-03T00:00", "2027-03-10T00:00", "03. Mar - 10. Mar, 2027"],
  ["2026-12-28T00:00", "2027-01-04T00:00", "28. Dec 2026 - 04. Jan 2027"],
  ["2027-03-03T00:00", null, "03. Mar 2027"],
  [null, "2027-03-03T00:00", "03. Mar 2027"],
  [null, null, ""],
])("the days %s and %s read %j", (first, second, text) => {
  // A time without a zone is read as local time, so the day is the same wherever the test runs.
  const toDate = (day: string | null) => (day ? new Date(day) : null);
  expect(formatDatesAndConcatSameYear(toDate(first), toDate(second))).toBe(text);
});

test("cities stand for their airports", () => {
  // Bound to one language, so the result doesn't depend on the one the app is set to.
  const t = i18n.getFixedT("en-GB");
  const concat = (origins: string[], destinations: string[]) =>
    concatOriginAndDestination({ origins, destinations, t });
  expect(concat(["MUC", "FRA"], ["PMI"])).toBe("Munich, Frankfurt - Palma de Mallorca");
  // Without a destination there is no dash either.
  expect(concat(["MUC"], [])).toBe("Munich");
});

test.each([
  ["de-CH", "/de/", "CHF"],
  ["en-US", "/us/", "USD"],
  ["fr-FR", "/eu/", "GBP"],
])("in %s, groups book at %s in %s", (language, market, currency) => {
  const address = getGroupBookingAddress(language);
  expect(address?.pathname).toContain(market);
  // Reading all values shows that the currency occurs exactly once; a second one next to it would
  // fail here.
  expect(address?.searchParams.getAll("currency")).toEqual([currency]);
});

test("groups without an address that can be used have no button", async () => {
  // A bare word isn't a complete address, so there is nothing the button could open.
  await sandbox.configure({ link_group_booking: "groups" });
  await openBookTab();
  await pressButton("1 passenger");
  // Eight more adults make nine, the number at which the note about groups appears.
  for (let added = 0; added < 8; added++) await count("Adults", "more");
  expect(screen.getByText(/more than 9 passengers/)).toBeOnTheScreen();
  // The note stays without the button.
  expect(screen.queryByRole("button", { name: "Group Booking" })).toBeNull();
  // The cleanup after each test doesn't touch the configuration, so it is put back here.
  await sandbox.configure({ link_group_booking: null });
});
