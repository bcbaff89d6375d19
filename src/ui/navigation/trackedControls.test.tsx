import { StackActions } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Text, type TextProps } from "react-native";
import { Provider } from "react-redux";
import { collectRecords } from "@/services/platform/records/testing/collectRecords";
import { systemSlice } from "@/state/system/systemSlice";
import { AnalyticsScreenProvider, withTracking } from "@/ui/components/tracking";
import { NavContainer } from "./NavContainer";
import { navigationRef } from "./navigationRef";
import { RouteAwareIdentityProvider } from "./RouteAwareIdentityProvider";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

type ControlProps = Pick<TextProps, "onPress">;

const PlainControl = ({ onPress }: ControlProps) => <Text onPress={onPress}>press</Text>;
PlainControl.displayName = "Control";
const Control = withTracking(PlainControl);
const NamelessControl = withTracking(({ onPress }: ControlProps) => (
  <Text onPress={onPress}>press</Text>
));

/** Opens a modal with the content over the tabs, presses every control and gives what was sent. */
const pressAll = async (content: ReactNode) => {
  const getRecords = collectRecords();
  const Stack = createNativeStackNavigator();
  await render(
    <Provider store={configureStore({ reducer: { system: systemSlice.reducer } })}>
      <NavContainer>
        <AnalyticsScreenProvider>
          <Stack.Navigator>
            <Stack.Screen name="tab-navigation">{() => null}</Stack.Screen>
            <Stack.Screen name="online-check-in">{() => content}</Stack.Screen>
          </Stack.Navigator>
        </AnalyticsScreenProvider>
      </NavContainer>
    </Provider>,
  );
  await act(() => navigationRef.dispatch(StackActions.push("online-check-in")));
  for (const control of screen.getAllByText("press")) await fireEvent.press(control);
  return (await getRecords()).map(({ name, params }) => ({ name, params }));
};

test("a control reports the regions it lies in, and then does its work once", async () => {
  const onPress = jest.fn(() => "done");
  const records = await pressAll(
    <RouteAwareIdentityProvider eventName="modal" data={{ FLIGHT_ID: "QV2184", ORIGIN: "ZRH" }}>
      <RouteAwareIdentityProvider identityTag="PersonalData" data={{ ORIGIN: "VIE" }}>
        <Control identityTag="general:continue" trackingData={{ PAX: "P1" }} onPress={onPress} />
        <Control onPress={onPress} />
        <NamelessControl onPress={onPress} />
      </RouteAwareIdentityProvider>
    </RouteAwareIdentityProvider>,
  );

  const path = "TabNavigation_OnlineCheckIn_PersonalData";
  const params = { ACTION: "onPress", FLIGHT_ID: "QV2184", ORIGIN: "VIE" };
  expect(records).toEqual([
    { name: "modal", params: { ...params, PAX: "P1", EVENT_SCREEN: `${path}_general:continue` } },
    { name: "modal", params: { ...params, EVENT_SCREEN: `${path}_Control` } },
    { name: "modal", params: { ...params, EVENT_SCREEN: path } },
  ]);
  expect(onPress).toHaveBeenCalledTimes(3);
});

test("outside every region a control is tracked only when it asks for it", async () => {
  const onPress = jest.fn();
  const records = await pressAll(
    <>
      <Control identityTag="continue" onPress={onPress} />
      <Control identityTag="Done" trackWithoutContext onPress={onPress} />
    </>,
  );

  expect(records).toEqual([
    { name: "onPress", params: { EVENT_SCREEN: "Done_Done", ACTION: "onPress" } },
  ]);
  expect(onPress).toHaveBeenCalledTimes(2);
});
