/*
 * Renders a component as the first screen of a native stack, with the search and the purchase
 * modals registered beside it so that navigating to them works. It then waits for loading and
 * drawing to settle and hands back the store, through which a test can read state or dispatch.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, waitFor } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { wait } from "@/common/wait";
import { purchaseModals } from "@/features/purchase/screens";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { queryClient } from "@/services/backend/queryClient";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { BookingTab } from "../book-tab/BookingTab";
import { FlightSearchAndBookNavigation } from "../FlightSearchAndBookNavigation";
import { createFlightSearchStore } from "./createFlightSearchStore";

/** Lists draw a moment after their entries have come. */
const TIME_TO_DRAW = 100;

const Root = createNativeStackNavigator();

/** For tests: the Book tab, or another component in its place, with the search and the purchase that open above it. */
export const openBookTab = async ({
  component = BookingTab,
  store = createFlightSearchStore({}, { allowTracking: true }),
}: {
  component?: ComponentType;
  /**
   * The default is created anew on each call, so tests that pass no store don't share Redux state.
   */
  store?: ReturnType<typeof createFlightSearchStore>;
} = {}) => {
  await renderScreen(
    store,
    <Root.Navigator>
      <Root.Screen name={StackScreen.TabNavigation} component={component} />
      <Root.Screen
        name={ModalScreen.FlightSearchAndBook}
        component={FlightSearchAndBookNavigation}
        options={{ headerShown: false }}
      />
      {purchaseModals.map(({ name, component: Modal }) => (
        <Root.Screen key={name} name={name} component={Modal as ComponentType} />
      ))}
    </Root.Navigator>,
  );
  // Queries have to finish first, since the pause below only covers drawing what they brought.
  // Inside act, updates during that pause are applied before the test goes on.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await act(() => wait(TIME_TO_DRAW));
  return store;
};
