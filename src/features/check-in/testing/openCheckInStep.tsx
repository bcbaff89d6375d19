/*
 * Puts the steps under test into a small app and opens them through the navigation ref. The root
 * stack holds a plain first screen, the check-in with its steps, and whatever modals a test passes
 * in. The store is returned, so that a test can dispatch to it and read from it.
 */
import type { ParamListBase } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { Text } from "react-native";
import { type ModalScreen, StackScreen } from "@/navigation/routeNames";
import { navigate, navigationRef } from "@/ui/navigation/navigationRef";
import { createNativeStackNavigatorWithStickyBottom } from "@/ui/navigation/stickyBottom";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { createCheckInStore } from "./createCheckInStore";

const Root = createNativeStackNavigator();
const Steps = createNativeStackNavigatorWithStickyBottom<ParamListBase>();

type Screens = Record<string, ComponentType<never>>;

interface OpenStep {
  /** The steps under test by their route names; the first one opens. */
  steps: Screens;
  modals?: Screens;
  deliveryId: string;
  store?: ReturnType<typeof createCheckInStore>;
}

/** Other routes that a step leads to show nothing but their names. */
const otherSteps = [
  StackScreen.DangerousGoods,
  StackScreen.OciEntryRegulations,
  StackScreen.OnlineCheckInSuccessScreen,
];

/** For tests: a check-in that begins with the given step, over the app's other screens. */
export const openCheckInStep = async ({
  steps,
  modals = {},
  deliveryId,
  store = createCheckInStore(),
}: OpenStep) => {
  // Called as a function and not used as a component, because a navigator accepts Screen elements
  // as children but no component that wraps them.
  const drawStep = (name: string) => (
    <Steps.Screen
      key={name}
      name={name}
      component={(steps[name] ?? (() => <Text>{name}</Text>)) as ComponentType}
      initialParams={{ deliveryId }}
    />
  );
  // The steps under test come first, since a stack opens its first screen if no initial route is
  // named. The Set drops a name that is in both lists, as a navigator throws on two screens of one
  // name.
  const stepNames = [...new Set([...Object.keys(steps), ...otherSteps])];

  await renderScreen(
    store,
    <Root.Navigator>
      <Root.Screen name="tab-navigation">{() => <Text>Travel</Text>}</Root.Screen>
      <Root.Screen name="online-check-in">
        {() => (
          <Steps.Navigator screenOptions={{ bottomAnimationType: "none" }}>
            {stepNames.map(drawStep)}
          </Steps.Navigator>
        )}
      </Root.Screen>
      {Object.entries(modals).map(([name, component]) => (
        <Root.Screen key={name} name={name} component={component as ComponentType} />
      ))}
    </Root.Navigator>,
  );
  // Must follow renderScreen, which mounts the navigators. The bookingRef lands on the check-in's
  // own route, while the steps get their deliveryId as an initial param.
  await act(() => navigate("online-check-in" satisfies ModalScreen, { bookingRef: "ABCDEF" }));
  return store;
};

/**
 * Gives the innermost focused route: within the check-in that is the step, not "online-check-in".
 */
export const getOpenRoute = () => navigationRef.getCurrentRoute();
