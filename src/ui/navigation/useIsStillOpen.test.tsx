import { CommonActions, StackActions } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, cleanup, render } from "@testing-library/react-native";
import { NavContainer } from "./NavContainer";
import { navigationRef } from "./navigationRef";
import { useIsStillOpen } from "./useIsStillOpen";

const Root = createNativeStackNavigator();
const Flow = createNativeStackNavigator();
const Form = createNativeStackNavigator();

let isStillOpen: () => boolean;
const Field = () => {
  isStillOpen = useIsStillOpen();
  return null;
};
const FormModal = () => (
  <Form.Navigator>
    <Form.Screen name="field" component={Field} />
  </Form.Navigator>
);
const FlowModal = () => (
  <Flow.Navigator>
    <Flow.Screen name="step">{() => null}</Flow.Screen>
    <Flow.Screen name="form" component={FormModal} />
  </Flow.Navigator>
);

const open = (name: string) => act(() => navigationRef.dispatch(CommonActions.navigate(name)));

test.each<[string, boolean, () => unknown]>([
  ["opened", true, () => {}],
  ["covered", true, () => open("message")],
  ["left with its own stack", false, () => act(() => navigationRef.goBack())],
  [
    "closed with the flow around its stack",
    false,
    () => act(() => navigationRef.dispatch(CommonActions.navigate("tabs", {}, { pop: true }))),
  ],
  [
    "replaced by other screens",
    false,
    () => act(() => navigationRef.reset({ routes: [{ name: "tabs" }, { name: "flow" }] })),
  ],
  ["taken away with the whole app", true, cleanup],
])("a screen that was %s counts as open: %s", async (_, isOpen, change) => {
  await render(
    <NavContainer>
      <Root.Navigator>
        <Root.Screen name="tabs">{() => null}</Root.Screen>
        <Root.Screen name="flow" component={FlowModal} />
        <Root.Screen name="message">{() => null}</Root.Screen>
      </Root.Navigator>
    </NavContainer>,
  );
  await open("flow");
  await act(() => navigationRef.dispatch(StackActions.push("form")));
  await change();
  expect(isStillOpen()).toBe(isOpen);
});
