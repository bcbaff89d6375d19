/*
 * Runs the date screen in a navigator with its own store against scripted answers, and checks
 * which days can be pressed, what is asked of the service and what the store holds afterwards.
 * Each test scripts its answers before it opens the screen, because opening sends the first
 * request. The clock starts at noon on the first of next month unless a test moves it, so plain
 * day numbers such as 10 and 15 stand for days that lie ahead.
 */
import type { ParamListBase } from "@react-navigation/native";
import { configureStore } from "@reduxjs/toolkit";
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { CALENDAR_MONTH_FORMAT } from "@/common/dateFormats";
import { addDays, deviceLocalDateToDateOnly, getFormattedDateOnly } from "@/common/dates";
import { i18n, languageReady } from "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { systemSlice } from "@/state/system/systemSlice";
import { uiSlice } from "@/state/ui/uiSlice";
import { tID } from "@/ui/design-system/testIdentifiers";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { createNativeStackNavigatorWithStickyBottom } from "@/ui/navigation/stickyBottom";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import type { FlightSearchSelectedData } from "../state/FlightSearchSelectedData";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { FlightSearchDate } from "./FlightSearchDate";

// Jest hoists this call above the imports, so the modules loaded there already get the mock.
jest.mock("@/services/platform/notice", () => ({ showNotice: jest.fn() }));

const Stack = createNativeStackNavigatorWithStickyBottom<ParamListBase>();

/** Today is next month's first day, so that none of its days has passed. */
const now = new Date();
/**
 * In December the month index becomes 12, which Date rolls over to January of the next year. Noon
 * leaves room on both sides, so the running clock doesn't cross midnight by accident.
 */
const noon = new Date(now.getFullYear(), now.getMonth() + 1, 1, 12);
const firstDay = deviceLocalDateToDateOnly(noon);
/**
 * Day 1 is firstDay itself. Day 0 is the day before it, which serves as a day that has passed.
 */
const toDay = (dayOfMonth: number) => addDays(firstDay, dayOfMonth - 1);
/**
 * toAnswer([10, 12]) gives two records, one for each day that has a flight.
 */
const toAnswer = (days: number[]) => days.map((day) => ({ departureDate: toDay(day) }));

const path = "/services/departureDates";

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
// The tests look up English texts, so the language has to be set before the first render, and only
// after the initial one has finished loading.
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  sandbox = await connectSandbox();
});
// With advanceTimers the fake clock runs along with real time, so waiting for answers works
// without moving it by hand.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true, now: noon }));
// The screen is unmounted before the cache is cleared, so no mounted query still watches it.
// Clearing the cache and taking the leftover requests keeps one test's answers and requests out of
// the next.
afterEach(async () => {
  jest.useRealTimers();
  await cleanup();
  queryClient.clear();
  await sandbox.takeRequests();
});

type Search = Partial<FlightSearchSelectedData>;

/**
 * Each test starts with the route from FRA to CUN. What it passes in is applied second and so
 * overrides or completes that. The store is returned so that a test can read what its presses left
 * there.
 */
const open = async (search: Search = {}) => {
  const store = configureStore({
    reducer: {
      flightSearch: flightSearchSlice.reducer,
      system: systemSlice.reducer,
      ui: uiSlice.reducer,
    },
  });
  const { updateSelectedData } = flightSearchSlice.actions;
  store.dispatch(updateSelectedData({ origins: ["FRA"], destinations: ["CUN"] }));
  store.dispatch(updateSelectedData(search));
  await renderScreen(
    store,
    <Stack.Navigator screenOptions={{ bottomAnimationType: "none" }}>
      <Stack.Screen name={StackScreen.FlightSearchDate} component={FlightSearchDate} />
      <Stack.Screen name={StackScreen.FlightSearchResultOutbound}>
        {() => <Text>flights</Text>}
      </Stack.Screen>
    </Stack.Navigator>,
  );
  return store;
};

/**
 * The name has to match the accessibility label that CalendarDay builds with the same PPPP format.
 */
const getDay = (day: number) =>
  screen.getByRole("button", { name: getFormattedDateOnly(toDay(day), "PPPP") });
/**
 * Waiting for the day to be enabled also waits for the answer that lists it.
 */
const waitForDay = (day: number) => waitFor(() => expect(getDay(day)).toBeEnabled());
const choose = async (day: number) => {
  await waitForDay(day);
  await fireEvent.press(getDay(day));
};
/**
 * DateField passes on the ID without the "_field" ending, which belongs to the input inside.
 */
const getField = (name: string) =>
  screen.getByTestId(tID(`flight_search_date_${name}_field`) ?? "");
const formatDay = (day: number) => getFormattedDateOnly(toDay(day));

const takeQueries = async () => (await sandbox.takeRequests()).map(({ query }) => query);

test("a round trip: first the days that lead there, then those that lead back", async () => {
  // The first answer serves one request, the way there; later requests get the second. Day 12 is
  // only in the first and day 15 only in the second, so whether they are enabled tells which
  // answer the calendar shows.
  await sandbox.scriptAnswers(
    { path, body: toAnswer([10, 12]), times: 1 },
    { path, body: toAnswer([10, 15]) },
  );
  await open();
  await waitForDay(12);
  expect(getDay(11)).toBeDisabled();
  expect(screen.getByTestId("title")).toHaveTextContent("Select departure");

  await choose(10);
  expect(getField("outbound")).toHaveDisplayValue(formatDay(10));
  expect(getField("outbound")).toHaveAccessibleName("Outbound");
  expect(screen.getByTestId("title")).toHaveTextContent("Select return");
  await screen.findByRole("button", { name: "Clear" });
  // One day of a round trip is enough for clearing, but not for searching.
  expect(screen.queryByRole("button", { name: "Search for flights" })).toBeNull();
  await waitForDay(15);
  expect(getDay(12)).toBeDisabled();

  await choose(15);
  await screen.findByText(`${formatDay(10)} - ${formatDay(15)}`);
  // The way back is asked for with the airports swapped and position 2. The third request shows
  // that a complete trip turns the calendar back to the way there.
  expect(await takeQueries()).toMatchObject([
    { originIds: "FRA", destinationIds: "CUN", flightPosition: "1" },
    { originIds: "CUN", destinationIds: "FRA", flightPosition: "2" },
    { originIds: "FRA", destinationIds: "CUN", flightPosition: "1" },
  ]);

  await fireEvent.press(screen.getByRole("button", { name: "Search for flights" }));
  expect(navigationRef.getCurrentRoute()?.name).toBe(StackScreen.FlightSearchResultOutbound);
});

test("clearing empties both days, keeps the airports and asks for the way there again", async () => {
  await sandbox.scriptAnswers({ path, body: toAnswer([10, 15]) });
  const store = await open({ outboundDate: toDay(10), inboundDate: toDay(15) });
  await fireEvent.press(await screen.findByRole("button", { name: "Clear" }));
  expect(store.getState().flightSearch.selectedData).toMatchObject({
    origins: ["FRA"],
    destinations: ["CUN"],
    outboundDate: null,
    inboundDate: null,
  });
  await waitFor(() => expect(screen.queryByRole("button", { name: "Clear" })).toBeNull());
  expect(screen.getByTestId("title")).toHaveTextContent("Select departure");
  expect(getField("outbound")).toHaveDisplayValue("");
});

test("a day after which nothing flies back can be given up", async () => {
  await sandbox.scriptAnswers({ path, body: toAnswer([10, 15]) });
  // Day 16 lies after both days of the answer, so no way back can be pressed and clearing is what
  // remains.
  const store = await open({ outboundDate: toDay(16) });
  const clear = await screen.findByRole("button", { name: "Clear" });
  expect(screen.queryByRole("button", { name: "Search for flights" })).toBeNull();
  await fireEvent.press(clear);
  expect(store.getState().flightSearch.selectedData.outboundDate).toBeNull();
  // With the outbound day gone, days count from today again, so day 15 can be pressed.
  await waitForDay(15);
});

test("a one-way trip is complete with its first day", async () => {
  await sandbox.scriptAnswers({ path, body: toAnswer([10, 15]) });
  const store = await open({ journeyType: "ONE_WAY" });
  expect(screen.queryByText("Inbound")).toBeNull();

  await choose(10);
  await screen.findByText("One way");
  // A second press replaces the first day instead of adding a way back.
  await choose(15);
  expect(store.getState().flightSearch.selectedData).toMatchObject({
    outboundDate: toDay(15),
    inboundDate: null,
  });
  expect(screen.getByTestId("title")).toHaveTextContent("Select departure");
  // Two presses, yet one request: on a one-way trip a chosen day doesn't change what is asked.
  expect(await takeQueries()).toEqual([
    { journeyType: "ONE_WAY", originIds: "FRA", destinationIds: "CUN", flightPosition: "1" },
  ]);
});

// The third case has an outbound day like the second, but must still name the outbound dates,
// since a one-way trip has no way back.
test.each<[string, Search, RegExp]>([
  ["there", {}, /loading outbound dates/],
  ["back", { outboundDate: toDay(10) }, /loading inbound dates/],
  ["there, one way", { journeyType: "ONE_WAY", outboundDate: toDay(10) }, /loading outbound dates/],
])("days of the way %s that can't be loaded can be asked for again", async (_, search, message) => {
  // Only the first request fails, so the message shows up only if the screen doesn't ask again by
  // itself.
  await sandbox.scriptAnswers({ path, status: 500, times: 1 }, { path, body: toAnswer([15]) });
  await open(search);
  await screen.findByText(message);
  expect(getDay(15)).toBeDisabled();

  await fireEvent.press(screen.getByRole("button", { name: "Try again" }));
  await waitForDay(15);
  expect(screen.queryByText(message)).toBeNull();
});

// In the second case the answer does hold a day, but the 9th lies before the outbound day on the
// 10th and so counts as none.
test.each<[string, Search, number[]]>([
  ["there", {}, []],
  ["back", { outboundDate: toDay(10) }, [9]],
])("a route without a day %s says so", async (_, search, days) => {
  await sandbox.scriptAnswers({ path, body: toAnswer(days) });
  await open(search);
  await screen.findByText("No flights found");
});

test("a way there whose day has passed is asked for again", async () => {
  await sandbox.scriptAnswers({ path, body: toAnswer([10, 15]) });
  // The outbound day was yesterday. The way back on day 15 is still ahead, yet both are emptied
  // together.
  const store = await open({ outboundDate: toDay(0), inboundDate: toDay(15) });
  await waitForDay(10);
  expect(screen.getByTestId("title")).toHaveTextContent("Select departure");
  expect(store.getState().flightSearch.selectedData).toMatchObject({
    outboundDate: null,
    inboundDate: null,
  });
});

test("after midnight the days are those of the new day", async () => {
  // Day 11 is only in the second answer, so it can become enabled only through a new request.
  await sandbox.scriptAnswers(
    { path, body: toAnswer([10]), times: 1 },
    { path, body: toAnswer([10, 11]) },
  );
  await open();
  await waitForDay(10);
  expect(getDay(11)).toBeDisabled();
  expect(screen.queryByText("No flights found")).toBeNull();
  // A date and time without a zone is read as local time, so this is ten seconds into day 2.
  jest.setSystemTime(new Date(`${toDay(2)}T00:00:10`));
  // Setting the system time fires no timers, so a minute has to run before the screen notices the
  // new day.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  await waitForDay(11);
});

test("a calendar left open at the end of a month goes on with the next one", async () => {
  // Half a minute before the month ends, so the minute that runs below crosses into firstDay.
  jest.setSystemTime(new Date(`${toDay(0)}T23:59:30`));
  await sandbox.scriptAnswers({ path, body: [] });
  await open();
  const expectFirstMonth = (day: string) =>
    expect(screen.getAllByTestId(/^calendar_month_.*_header$/)[0]).toHaveTextContent(
      getFormattedDateOnly(day, CALENDAR_MONTH_FORMAT),
    );
  expectFirstMonth(toDay(0));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expectFirstMonth(firstDay);
});
