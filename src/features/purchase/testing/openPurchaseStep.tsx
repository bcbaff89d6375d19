import { type ParamListBase, StackActions } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, render } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { Provider } from "react-redux";
import { createFlightSearchStore } from "@/features/flight-search/testing/createFlightSearchStore";
import { ModalScreen, type StackScreen } from "@/navigation/routeNames";
import type { Cart } from "@/services/backend/cart/records";
import { queryClient } from "@/services/backend/queryClient";
import { AnalyticsScreenProvider } from "@/ui/components/tracking";
import { NavContainer } from "@/ui/navigation/NavContainer";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { createNativeStackNavigatorWithStickyBottom } from "@/ui/navigation/stickyBottom";
import { purchaseModals, purchaseRoutes } from "../screens";

const Root = createNativeStackNavigator();
const Steps = createNativeStackNavigatorWithStickyBottom<ParamListBase>();

/** For tests: a purchase of the given cart that opens on one of its steps, with its forms above it. */
export const openPurchaseStep = async (
  screen: StackScreen,
  cart: Cart,
  store = createFlightSearchStore({ cart }),
) => {
  await render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <AnalyticsScreenProvider>
          <NavContainer>
            <Root.Navigator>
              <Root.Screen name={ModalScreen.FlightSearchAndBook} options={{ headerShown: false }}>
                {() => (
                  <Steps.Navigator>
                    <Steps.Screen name="earlier-step">{() => null}</Steps.Screen>
                    {purchaseRoutes.map(({ name, component }) => (
                      <Steps.Screen
                        key={name}
                        name={name}
                        component={component as ComponentType}
                        initialParams={{ cartId: cart.id }}
                      />
                    ))}
                  </Steps.Navigator>
                )}
              </Root.Screen>
              {purchaseModals.map(({ name, component }) => (
                <Root.Screen key={name} name={name} component={component as ComponentType} />
              ))}
            </Root.Navigator>
          </NavContainer>
        </AnalyticsScreenProvider>
      </QueryClientProvider>
    </Provider>,
  );
  await act(async () => navigationRef.dispatch(StackActions.push(screen)));
  return store;
};
