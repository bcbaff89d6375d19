/*
 * Builds the native stack that leads from the airport search through to the purchase, with one
 * screen for each entry of the route table. The id of the cart is read from the store and goes two
 * ways: to the screens as a param, and to the guard that has the cart and its checkout deleted
 * once closing is accepted. Mounting starts to load the screens, and unmounting resets the search
 * in the store, so the next opening doesn't begin with the airports of the last one.
 */
import type { ParamListBase } from "@react-navigation/native";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { useCartAndCheckout, usePreventCloseFlightSearchAndBook } from "@/features/purchase/shared";
import { StackScreen } from "@/navigation/routeNames";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { useTheme } from "@/ui/design-system/theme";
import { createFlowHeaderOptions } from "@/ui/navigation/createFlowHeaderOptions";
import { createNativeStackNavigatorWithStickyBottom } from "@/ui/navigation/stickyBottom";
import { FlightSearchScreens, flightSearchAndBookRoutes } from "./flightSearchAndBookRoutes";
import { selectFlightSearchSelectedData } from "./selectors/selectors";
import { flightSearchSlice } from "./state/flightSearchSlice";

/** Steps whose titles come from the content service. */
const titleKeys: Partial<Record<string, string>> = {
  [StackScreen.FlightBookBillingContact]: "translationBundle:billingContact:modalTitle",
  [StackScreen.FlightBookPaymentSelection]: "translationBundle:paymentSelection:modalTitle",
};

const Stack = createNativeStackNavigatorWithStickyBottom<ParamListBase>();

/** A search for flights and the purchase that follows it. */
export const FlightSearchAndBookNavigation = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const tintColor = useTheme().theme.colors.color.border.focus;
  // The store has no cart at the start of a search, so this is undefined until one is put there.
  const cartId = useAppSelector((state) => selectFlightSearchSelectedData(state).cart?.id);
  const { deleteCartWithCheckoutGracefully } = useCartAndCheckout(cartId);
  usePreventCloseFlightSearchAndBook({
    // The promise is dropped on purpose: closing doesn't wait for the deletion.
    onAcceptClose: () => void deleteCartWithCheckoutGracefully(),
  });

  // A search goes on where the network is bad: the next screens are there before they are opened.
  useEffect(() => {
    for (const screen of Object.values(FlightSearchScreens)) void screen.load();
  }, []);

  // Only the cleanup does something. As dispatch stays the same function, it runs when the whole
  // navigator goes, not on a change of screen.
  useEffect(
    () => () => {
      dispatch(flightSearchSlice.actions.resetSelectedAirportsAndFlightData());
    },
    [dispatch],
  );

  // A title is looked for in titleKeys first. Any other screen is named by its route, under the
  // "routes" namespace.
  return (
    <Stack.Navigator
      screenOptions={({ route }) => ({
        ...createFlowHeaderOptions({
          title: t(titleKeys[route.name] ?? `routes:${route.name}`),
          tintColor,
          testIDContext: "flight_search_header",
        }),
        presentation: "card",
        animation: "simple_push",
      })}
    >
      {flightSearchAndBookRoutes.map(({ name, component, options }) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component as React.ComponentType}
          // Read when a screen is pushed, so it knows the cart of that moment.
          initialParams={cartId === undefined ? undefined : { cartId }}
          options={options}
        />
      ))}
    </Stack.Navigator>
  );
};
