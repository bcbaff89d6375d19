import { CommonActions } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import { NavContainer } from "./NavContainer";
import { navigationRef } from "./navigationRef";
import { useWithModalSubroutes } from "./useWithModalSubroutes";

const Root = createNativeStackNavigator();
const Flow = createNativeStackNavigator();
const reported: ReturnType<typeof useWithModalSubroutes>[] = [];

const Modal = () => {
  reported.push(useWithModalSubroutes({ modal: "origin" }));
  return (
    <Flow.Navigator>
      {["origin", "summary", "payment"].map((name) => (
        <Flow.Screen key={name} name={name}>
          {() => null}
        </Flow.Screen>
      ))}
    </Flow.Navigator>
  );
};

test.each([
  ["without a target", undefined, "origin"],
  ["with a target", { screen: "summary" }, "summary"],
])("a modal opened %s knows where it is, from its first drawing on", async (_, params, first) => {
  reported.length = 0;
  await render(
    <NavContainer>
      <Root.Navigator>
        <Root.Screen name="tabs">{() => null}</Root.Screen>
        <Root.Screen name="modal" component={Modal} />
      </Root.Navigator>
    </NavContainer>,
  );
  await act(() => navigationRef.dispatch(CommonActions.navigate("modal", params)));
  expect(reported[0]).toEqual({
    modalRouteName: "modal",
    subRoutes: [{ name: first, key: `${first}-virtual-key` }],
    currentSubRouteName: first,
  });

  await act(() => navigationRef.dispatch(CommonActions.navigate("payment")));
  const { subRoutes, currentSubRouteName } = reported.at(-1) ?? {};
  expect(subRoutes?.map(({ name }) => name)).toEqual([first, "payment"]);
  expect(currentSubRouteName).toBe("payment");
});
