/*
 * Checks that two open screens of a vanished booking lead back to the list without closing the
 * page above the tabs. The inner stack starts with the list and two booking screens, and the outer
 * one has a page on top. IsGone tells both booking screens through context at the same moment, so
 * the hook runs in both, and one of them has to find the work already done.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { render, screen } from "@testing-library/react-native";
import { createContext, useContext } from "react";
import { Text } from "react-native";
import { NavContainer } from "@/ui/navigation/NavContainer";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { useReturnToList } from "./useReturnToList";

const Root = createNativeStackNavigator();
const Tab = createNativeStackNavigator();
const IsGone = createContext(false);

const Booking = () => {
  useReturnToList(useContext(IsGone));
  return null;
};
const List = () => <Text>The list</Text>;
const Page = () => <Text>A page above the tabs</Text>;
const TabStack = () => (
  <Tab.Navigator>
    <Tab.Screen name="list" component={List} />
    <Tab.Screen name="booking" component={Booking} />
  </Tab.Navigator>
);

test("a booking open on two screens goes without the page above them", async () => {
  const tab = { routes: ["list", "booking", "booking"].map((name) => ({ name })) };
  const renderApp = (isGone: boolean) => (
    <IsGone.Provider value={isGone}>
      <NavContainer initialState={{ routes: [{ name: "tab", state: tab }, { name: "page" }] }}>
        <Root.Navigator>
          <Root.Screen name="tab" component={TabStack} />
          <Root.Screen name="page" component={Page} />
        </Root.Navigator>
      </NavContainer>
    </IsGone.Provider>
  );
  // Starts with the booking still there, so that the change to true reaches screens that are
  // already open.
  const { rerender } = await render(renderApp(false));
  await rerender(renderApp(true));

  expect(screen.getByText("A page above the tabs")).toBeOnTheScreen();
  // The lengths of the lists are compared too: a booking screen left behind or a closed page would
  // both fail.
  expect(navigationRef.getRootState()).toMatchObject({
    routes: [{ state: { routes: [{ name: "list" }] } }, { name: "page" }],
  });
});
