/*
 * Builds a store around the given cart, renders the tabs with it and then navigates to the wanted
 * step. The order matters, as each navigation needs the screens below it to be there. The store is
 * returned so that tests can dispatch to it.
 */
import { StackActions } from "@react-navigation/native";
import { act } from "@testing-library/react-native";
import { createFlightSearchStore } from "@/features/flight-search/testing/createFlightSearchStore";
import { openBookTab } from "@/features/flight-search/testing/openBookTab";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import type { Cart } from "@/services/backend/cart/records";
import { navigationRef } from "@/ui/navigation/navigationRef";

const Nothing = () => null;

/** For tests: a purchase of the given cart that stands at one of its steps, above the tabs. */
export const openPurchaseStep = async (screen: StackScreen, cart: Cart) => {
  const store = createFlightSearchStore({ cart });
  await openBookTab({ component: Nothing, store });
  await act(async () =>
    navigationRef.navigate(ModalScreen.FlightSearchAndBook, {
      screen: StackScreen.FlightSearchOrigin,
    }),
  );
  // Pushed on top of the first search screen, so the step has a screen below it to go back to.
  await act(async () => navigationRef.dispatch(StackActions.push(screen)));
  return store;
};
