/*
 * Runs the airport hooks and rules against a sandbox backend with a real store and the app's own
 * query client. Hook tests render through one helper that returns the store as well, so a test can
 * change the search and watch the lists follow. They count requests and recorded failures to show
 * what is shared, skipped or repeated. The query client, the sandbox and the language outlive a
 * single test, which is why the hooks around the tests and the last lines of some of them put
 * things back.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, cleanup, renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { i18n, languageReady } from "@/i18n/i18n";
import { masterdataApi } from "@/services/backend/master-data/masterdataApi";
import type { Airport } from "@/services/backend/master-data/records";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { logError } from "@/services/platform/logging";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { createFlightSearchStore } from "../testing/createFlightSearchStore";
import {
  airportToDisplay,
  checkIfBritishAirports,
  filterAirports,
  toGeoLocation,
  translateAirport,
} from "./airportRules";
import { useAirports, useSingleAirport } from "./useAirports";
import { useRouteAirports } from "./useRouteAirports";

// Only the error log is replaced, so that failures can be counted; the rest of the module stays
// real.
jest.mock("@/services/platform/logging", () => ({
  ...jest.requireActual("@/services/platform/logging"),
  logError: jest.fn(),
}));

const { updateSelectedData, updateJourneyType } = flightSearchSlice.actions;

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
  await languageReady;
  await i18n.changeLanguage("en-GB");
});
// Clears scripted answers, collected requests and logged errors, since the counts in the tests
// start from zero.
beforeEach(async () => {
  await sandbox.scriptAnswers();
  await sandbox.takeRequests();
  jest.mocked(logError).mockClear();
});
// Unmounts first, so that no rendered hook still watches the cache when it is emptied. Without the
// emptying, a later test would find stored answers and send fewer requests than it expects.
afterEach(async () => {
  await cleanup();
  queryClient.clear();
});

const renderSearchHook = async <Result,>(
  useHook: () => Result,
  selected: Parameters<typeof createFlightSearchStore>[0] = {},
) => {
  const store = createFlightSearchStore(selected);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </Provider>
  );
  return { store, ...(await renderHook(useHook, { wrapper })) };
};

/**
 * Defined once outside the hook: a function created during render would make useRouteAirports
 * compute its data anew each time.
 */
const getIds = (airports: Airport[]) => airports.map(({ id }) => id);
const useDestinations = () =>
  useRouteAirports({ originOrDestination: "DESTINATION", select: getIds });

test("a round trip has only airports with a way back, and none of another route while it loads", async () => {
  const { result, store } = await renderSearchHook(useDestinations, { origins: ["HAJ"] });
  expect(result.current).toMatchObject({ data: [], isLoading: true });
  await waitFor(() => expect(result.current.data).toContain("PMI"));
  // FNC can be reached from HAJ but has no way back. It turns up below, once the trip is one way.
  expect(result.current.data).not.toContain("FNC");
  // One request is for the way out, one for the way back.
  expect(await sandbox.takeRequests()).toHaveLength(2);

  // Holding the answer back keeps the loading state open long enough to look at it.
  await sandbox.scriptAnswers({ path: "/services/airports", hold: true });
  await act(async () => store.dispatch(updateSelectedData({ origins: ["SPC"] })));
  // The airports of HAJ must be gone at once, or one could be chosen that SPC doesn't serve.
  expect(result.current.data).toEqual([]);
  await sandbox.scriptAnswers();
  await waitFor(() => expect(result.current.data).toContain("FRA"));

  await sandbox.takeRequests();
  // Both changes go into one act, so that no round trip from HAJ is rendered in between, which
  // could ask for the way back too.
  await act(async () => {
    store.dispatch(updateSelectedData({ origins: ["HAJ"] }));
    store.dispatch(updateJourneyType("ONE_WAY"));
  });
  await waitFor(() => expect(result.current.data).toContain("FNC"));
  expect(await sandbox.takeRequests()).toHaveLength(1);
});

test("what failed is recorded once and asked for again by hand", async () => {
  await sandbox.scriptAnswers({ path: "/services/airports", status: 503, body: { message: "" } });
  const { result, rerender } = await renderSearchHook(useDestinations, { origins: ["HAM"] });
  // The way out and the way back fail separately, and each is recorded under its own name.
  await waitFor(() => expect(logError).toHaveBeenCalledTimes(2));
  // Another render with the same errors must not record them again.
  await act(async () => rerender({}));
  expect(result.current).toMatchObject({ data: [], errorCode: "other", isLoading: false });
  const names = jest.mocked(logError).mock.calls.map(([{ functionName }]) => functionName);
  // Sorted, because either of the two requests may fail first.
  expect(names.sort()).toEqual(["useRouteAirports>inverseCall", "useRouteAirports>mainCall"]);

  await sandbox.scriptAnswers();
  // Asks again only for queries that have an error, which here are both.
  await act(async () => result.current.manuallyRefetch());
  await waitFor(() => expect(result.current.data).toContain("LAS"));
  expect(result.current.errorCode).toBeUndefined();
});

test("airports by their code come from one shared answer", async () => {
  // Kept outside the rendered function, so the list is the same object in each render and the
  // filtering in useAirports stays memoised.
  const codes = ["LHR", "FRA"];
  const { result } = await renderSearchHook(() => ({
    some: useAirports(codes).airports,
    one: useSingleAirport("LHR").airport,
    none: useSingleAirport("").airport,
  }));
  await waitFor(() => expect(result.current.one?.id).toBe("LHR"));
  // The airports come in the order of the full list and not of the codes, hence the sorting.
  expect(getIds(result.current.some ?? []).sort()).toEqual(["FRA", "LHR"]);
  expect(result.current.none).toBeUndefined();
  // The three hooks use the same query, so one request serves them all.
  expect(await sandbox.takeRequests()).toHaveLength(1);

  expect(checkIfBritishAirports(["FRA", "LHR"], result.current.some)).toBe(true);
  // LHR is in the airports but not among the codes. The country and the code have to fit the same
  // airport.
  expect(checkIfBritishAirports(["FRA"], result.current.some)).toBe(false);
  expect(checkIfBritishAirports(["LHR"], undefined)).toBe(false);
});

test("rows and search speak the language of the app", async () => {
  const airports = await masterdataApi.getAirports({ queries: { embed: ["country"] } });
  const show = (id: string) =>
    airports.filter((airport) => airport.id === id).map((airport) => airportToDisplay(airport))[0];
  // Translates at the time of the call, so the same helper searches in whichever language is set.
  const find = (text: string) =>
    getIds(filterAirports(airports.map(translateAirport(i18n.t)), text));

  expect(show("MUC")).toMatchObject({
    label: "Munich, Germany",
    description: "🇩🇪 Munich",
    leftIconName: "PlaneFilled",
    rightLabel: "MUC",
  });
  expect(show("XER")).toMatchObject({ leftIconName: "bus", label: "Strasbourg, France" });
  expect(show("QKL")).toMatchObject({ leftIconName: "Train" });
  // This can't be the code, so it is found through a translated name; the next search is found
  // through the code, and the one after it through the country, whatever the case.
  expect(find("munic")).toEqual(["MUC"]);
  expect(find("muc")).toEqual(["MUC"]);
  expect(find("FRANCE")).toEqual(["XER"]);

  await i18n.changeLanguage("de-DE");
  // The airports weren't loaded again; the row takes its texts from the language at this moment.
  expect(show("MUC")?.label).toBe("München, Deutschland");
  // The umlaut may be typed as it is, without its dots or as two letters.
  expect(["münchen", "Munchen", "muenchen"].flatMap(find)).toEqual(["MUC", "MUC", "MUC"]);
  await i18n.changeLanguage("en-GB");
});

// Whole numbers must keep their decimals. The tiny longitude would read 1e-7 if simply turned into
// text, but six fixed decimals make it 0.000000.
test.each([
  [{ latitude: 50, longitude: 8 }, "50.000000,8.000000"],
  [{ latitude: -33.86882123, longitude: 1e-7 }, "-33.868821,0.000000"],
])("the service takes the position %j", async (position, text) => {
  expect(toGeoLocation(position)).toBe(text);
  const queries = { geoLocation: toGeoLocation(position), geoLocationRadius: 250, limit: 3 };
  await expect(masterdataApi.getAirports({ queries })).resolves.toBeDefined();
});
