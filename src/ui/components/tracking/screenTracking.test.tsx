/*
 * Runs the provider and the hooks inside a real navigator and store, and compares the records that
 * come out at the end. Small screens stand for the cases: one with parameters and an event, one to
 * go to and back from, one with a sheet and one without a name. Collecting starts before
 * rendering, since the first screen reports itself as soon as it is shown.
 */
import { NavigationContainer, useNavigation } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { i18n } from "@/i18n/instance";
import { collectRecords } from "@/services/platform/records/testing/collectRecords";
import { systemSlice } from "@/state/system/systemSlice";
import { useAnalyticsScreenContext } from "./AnalyticsScreenContext";
import { AnalyticsScreenProvider } from "./AnalyticsScreenProvider";
import { useBottomSheetAnalyticsLogger } from "./useBottomSheetAnalyticsLogger";
import { useSetAnalyticsScreen } from "./useSetAnalyticsScreen";

beforeEach(() => {
  jest.useFakeTimers();
  // The records are expected to carry the short code "de" made from this.
  i18n.language = "de-DE";
});
afterEach(() => jest.restoreAllMocks());

/**
 * Only the `system` slice is needed, as the provider reads nothing else from the store.
 */
const createStore = (isTrackingAllowed: boolean) => {
  const store = configureStore({ reducer: { system: systemSlice.reducer } });
  store.dispatch(systemSlice.actions.setTrackingEnabled(isTrackingAllowed));
  return store;
};

/**
 * The first entry is the screen shown at the start, and the keys serve as route names. The store
 * is returned so that a test can change the consent while the screen is open.
 */
const renderScreens = async (
  screens: Record<string, () => ReactNode>,
  isTrackingAllowed = true,
) => {
  const Stack = createNativeStackNavigator();
  const store = createStore(isTrackingAllowed);
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <AnalyticsScreenProvider>
          <Stack.Navigator>
            {Object.entries(screens).map(([name, Screen]) => (
              <Stack.Screen key={name} name={name} component={Screen} />
            ))}
          </Stack.Navigator>
        </AnalyticsScreenProvider>
      </NavigationContainer>
    </Provider>,
  );
  return store;
};

const Summary = () => {
  // The object is new in every render. Without `useMemoizedRecord` each render would report the
  // screen again.
  useSetAnalyticsScreen("summary", { CONTENT_GROUP: "flight_search" });
  const { log } = useAnalyticsScreenContext();
  const navigation = useNavigation();
  const event = { event: "widget", category: "price", action: "tap" };
  // Both keys collide with fields that `logScreenEvent` sets itself: the first should win, the
  // second should lose.
  const otherParams = { CATEGORY: "total", application: "other" };
  return (
    <>
      <Text onPress={() => log({ ...event, otherParams })}>report</Text>
      <Text onPress={() => navigation.navigate("calendar" as never)}>open</Text>
    </>
  );
};

const Calendar = () => {
  useSetAnalyticsScreen("calendar");
  return <Text onPress={useNavigation().goBack}>back</Text>;
};

const Sheet = () => {
  useBottomSheetAnalyticsLogger({
    category: "flight_details",
    FlightId: "QV2184",
    paxRef: { current: "P1" },
  });
  return null;
};

/**
 * The name is set in an effect, so it is still missing in the first render. The sheet waits for
 * it, because logging without a name would record an error instead of the "show" event.
 */
const ScreenWithSheet = () => {
  useSetAnalyticsScreen("summary");
  const { screenName } = useAnalyticsScreenContext();
  return screenName ? <Sheet /> : null;
};

/**
 * Never calls `useSetAnalyticsScreen`, so the provider has no name to log under.
 */
const Nameless = () => {
  const { log } = useAnalyticsScreenContext();
  return <Text onPress={() => log({ event: "modal", category: "a", action: "tap" })}>report</Text>;
};

/**
 * Leaves out other kinds of records, such as crashes.
 */
const eventsOf = (records: { kind: string }[]) => records.filter(({ kind }) => kind === "event");

test("a screen is reported once for each time it gains the focus", async () => {
  const getRecords = collectRecords();
  await renderScreens({ summary: Summary, calendar: Calendar });
  await fireEvent.press(screen.getByText("open"));
  await fireEvent.press(screen.getByText("back"));

  const summary = {
    name: "screen_view",
    params: {
      SCREEN_NAME: "summary",
      CONTENT_GROUP: "flight_search",
      language: "de",
      application: "Mobile",
    },
  };
  // Going back reports the summary a second time, with its focus and not with a new mount.
  expect(eventsOf(await getRecords())).toMatchObject([
    summary,
    { params: { SCREEN_NAME: "calendar" } },
    summary,
  ]);
});

test("an event names its screen; its own parameters never replace language and application", async () => {
  const getRecords = collectRecords();
  await renderScreens({ summary: Summary });
  await fireEvent.press(screen.getByText("report"));

  // The last record is the pressed event; the screen's own view comes before it.
  expect(eventsOf(await getRecords()).at(-1)).toMatchObject({
    name: "widget",
    params: {
      CATEGORY: "total",
      ACTION: "tap",
      EVENT_SCREEN: "summary",
      language: "de",
      application: "app",
    },
  });
});

test("without consent nothing is sent; consent given on a screen reports it at that moment", async () => {
  const getRecords = collectRecords();
  const store = await renderScreens({ summary: Summary }, false);
  await fireEvent.press(screen.getByText("report"));
  // Neither the screen view nor the pressed event may appear.
  expect(eventsOf(await getRecords())).toEqual([]);

  await act(() => store.dispatch(systemSlice.actions.setTrackingEnabled(true)));
  // Only the view is sent after consent. The earlier press is not made up for.
  expect(eventsOf(await getRecords())).toMatchObject([{ name: "screen_view" }]);
});

test("a sheet reports when it is shown and when it goes, with its passenger", async () => {
  const getRecords = collectRecords();
  await renderScreens({ summary: ScreenWithSheet });
  // Unmounting everything runs the sheet's cleanup, which logs the "shut" event.
  await screen.unmount();

  const params = {
    CATEGORY: "flight_details",
    EVENT_SCREEN: "summary",
    FLIGHT_ID: "QV2184",
    PAX: "P1",
  };
  // The first event is the screen's view, so the sheet's two follow from index 1.
  expect(eventsOf(await getRecords()).slice(1)).toMatchObject([
    { name: "bottom_sheet", params: { ...params, ACTION: "show" } },
    { name: "bottom_sheet", params: { ...params, ACTION: "shut" } },
  ]);
});

test("an event before any screen has a name is recorded as an error", async () => {
  const getRecords = collectRecords();
  await renderScreens({ nameless: Nameless });
  await fireEvent.press(screen.getByText("report"));

  expect(await getRecords()).toMatchObject([{ kind: "crash", name: "useAnalyticsScreenContext" }]);
});
