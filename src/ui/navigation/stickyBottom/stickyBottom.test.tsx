import {
  CommonActions,
  type ParamListBase,
  StackActions,
  useRoute,
} from "@react-navigation/native";
import { act, fireEvent, render, renderHook, screen } from "@testing-library/react-native";
import { useLayoutEffect } from "react";
import { StyleSheet, Text } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Button } from "@/ui/components/Button";
import { tID } from "@/ui/design-system/testIdentifiers";
import { NavContainer } from "../NavContainer";
import { navigationRef } from "../navigationRef";
import {
  createNativeStackNavigatorWithStickyBottom,
  type StickyBottomNavigationOptions,
  useStackNavigationBottomContext,
  useStickyBottomNavigation,
} from ".";

jest.unmock("./useStillness");

const Stack = createNativeStackNavigatorWithStickyBottom<ParamListBase>();

/** A step of a flow, which puts its own options on the stack as the flows' screens do. */
const Step = ({ name }: { name: string }) => {
  const navigation = useStickyBottomNavigation();
  const { bottomInsets } = useStackNavigationBottomContext();
  const { params = { looksLike: name } } = useRoute() as { params?: { looksLike: string } };
  const options = steps[params.looksLike];
  useLayoutEffect(() => navigation.setOptions(options ?? {}), [navigation, options]);
  return <Text testID="insets">{JSON.stringify(bottomInsets)}</Text>;
};

const steps: Record<string, StickyBottomNavigationOptions> = {
  search: { bottom: () => <Text>Search</Text> },
  instant: { bottom: () => <Text>Continue</Text>, bottomAnimationType: "none" },
  borderless: { bottom: () => <Text>Book</Text>, bottomContainerStyle: { borderTopWidth: 0 } },
  empty: { bottomContainerStyle: { borderTopWidth: 1 } },
};

const renderFlow = (firstStep: string, bottomInset = 0) =>
  render(
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 400, height: 800 },
        insets: { top: 0, right: 0, bottom: bottomInset, left: 0 },
      }}
    >
      <NavContainer>
        <Stack.Navigator initialRouteName={firstStep}>
          {Object.keys(steps).map((name) => (
            <Stack.Screen key={name} name={name}>
              {() => <Step name={name} />}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </NavContainer>
    </SafeAreaProvider>,
  );

/** The measured height includes the inner space above and below the content. */
const layOut = async (height: number) => {
  await fireEvent(screen.getByTestId(tID("sticky_bottom_content") ?? ""), "layout", {
    nativeEvent: { layout: { height } },
  });
};
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const getArea = () => {
  const { height, borderTopWidth } = StyleSheet.flatten(
    screen.getByTestId(tID("sticky_bottom") ?? "").props.style,
  );
  return { height, borderTopWidth };
};
const getInsets = () => JSON.parse(String(screen.getAllByTestId("insets").at(-1)?.props.children));

beforeEach(() => jest.useFakeTimers());

test.each([
  ["search", 0, 80, { height: 96, borderTopWidth: 1 }, 96],
  ["search", 34, 80, { height: 114, borderTopWidth: 1 }, 114],
  ["borderless", 0, 80, { height: 96, borderTopWidth: 0 }, 96],
  ["empty", 0, 24, { height: 0, borderTopWidth: 0 }, 16],
])("%s, with a bottom inset of %d", async (step, inset, measured, area, bottomMargin) => {
  await renderFlow(step, inset);
  expect(getInsets()).toEqual({ bottomMargin: 0, bottomPadding: 0 });
  await layOut(measured);
  await pass(400);

  expect(getArea()).toEqual(area);
  expect(getInsets()).toEqual({ bottomMargin, bottomPadding: 48 });
});

test("the old buttons stay while the area closes, and come back with their screen", async () => {
  await renderFlow("search");
  await layOut(80);
  await pass(400);

  await act(() => navigationRef.dispatch(StackActions.push("empty")));
  await pass(75);
  expect(getArea().height).toBeGreaterThan(0);
  expect(getArea().height).toBeLessThan(96);
  expect(screen.getByText("Search")).toBeOnTheScreen();
  expect(getInsets().bottomMargin).toBe(16);

  await pass(100);
  expect(getArea().height).toBe(0);
  expect(screen.queryByText("Search")).toBeNull();

  await act(() => navigationRef.goBack());
  await pass(400);
  expect(getArea().height).toBe(96);
  expect(screen.getByText("Search")).toBeOnTheScreen();
});

test("without animation the area has its new height at once", async () => {
  await renderFlow("instant");
  await layOut(100);
  expect(getArea().height).toBe(116);
});

test.each([
  ["of the next step", "search", StackActions.push("confirm")],
  ["that comes late to its step", "empty", CommonActions.setParams({ looksLike: "confirm" })],
])("a button %s takes no press that was meant for what stood there before", async (...given) => {
  const [, firstStep, showButton] = given;
  const onPress = jest.fn();
  const press = () => fireEvent.press(screen.getByRole("button"));
  steps.confirm = { bottom: () => <Button label="Confirm" onPress={onPress} /> };
  await renderFlow(firstStep);
  await layOut(80);
  await pass(1000);

  await act(() => navigationRef.dispatch(showButton));
  await press();
  await pass(690);
  await press();
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByRole("button")).toBeEnabled();

  await pass(10);
  await press();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("outside every such stack there is nothing to keep clear of", async () => {
  const { result } = await renderHook(useStackNavigationBottomContext);
  await act(() => result.current.setBottomInsets({ bottomMargin: 9, bottomPadding: 9 }));
  expect(result.current.bottomInsets).toEqual({ bottomMargin: 0, bottomPadding: 0 });
});
