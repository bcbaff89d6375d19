/*
 * Checks the age limit of the focus effect with real tab navigation. Each case starts on the data
 * tab, leaves it, changes the age of the data while the other tab has focus, and counts the
 * fetches on return.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { act, render } from "@testing-library/react-native";

import { useHookWithFocusEffect } from "./useHookWithFocusEffect";

const MAXIMUM_AGE = 1000;

const Tabs = createBottomTabNavigator();
const navigationRef = createNavigationContainerRef<Record<string, undefined>>();
const refetch = jest.fn();
let dataUpdatedAt = 0;

const Data = () => {
  useHookWithFocusEffect({ dataUpdatedAt, refetch }, MAXIMUM_AGE);
  return null;
};
const Other = () => null;

// The clock moves only when timers are advanced, so an age of exactly 1000 ms stays 1000.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ["data that is too old", () => Date.now() - MAXIMUM_AGE - 1, 1],
  ["data of exactly the maximum age", () => Date.now() - MAXIMUM_AGE, 0],
  ["a query that never had an answer", () => 0, 0],
])("%s when the screen gains focus", async (_, getUpdateTime, fetches) => {
  refetch.mockClear();
  // Data of this moment keeps the first focus from fetching.
  dataUpdatedAt = Date.now();
  const { rerender } = await render(<App />);
  await act(async () => navigationRef.navigate("other"));
  dataUpdatedAt = getUpdateTime();
  await rerender(<App />);
  expect(refetch).not.toHaveBeenCalled();

  await act(async () => navigationRef.navigate("data"));

  expect(refetch).toHaveBeenCalledTimes(fetches);
});

/**
 * The data screen is a render callback, so rendering App again hands the hook the new
 * dataUpdatedAt.
 */
const App = () => (
  <NavigationContainer ref={navigationRef}>
    <Tabs.Navigator initialRouteName="data">
      <Tabs.Screen name="data">{() => <Data />}</Tabs.Screen>
      <Tabs.Screen name="other" component={Other} />
    </Tabs.Navigator>
  </NavigationContainer>
);
