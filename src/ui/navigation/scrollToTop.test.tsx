import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { useImperativeHandle, useRef, useState } from "react";
import { AccessibilityInfo, Text } from "react-native";
import { getScrollableTabScreenOptions } from "./getScrollableTabScreenOptions";
import type { Scrollable } from "./scrollToTop";
import { useAppNavigation } from "./useAppNavigation";
import { useCustomScrollToTopOnTabPress } from "./useCustomScrollToTopOnTabPress";

const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const scrollToOffset = jest.fn();

const List = ({ ref }: { ref: React.Ref<Scrollable> }) => {
  // Without a dependency list the handle is made anew at each drawing, so the reference is taken
  // away and given again each time.
  useImperativeHandle(ref, () => ({ scrollToOffset }));
  const [draws, setDraws] = useState(1);
  return <Text onPress={() => setDraws(draws + 1)}>List</Text>;
};

const PlainScreen = () => <List ref={getScrollableTabScreenOptions(useAppNavigation()).ref} />;

const ScreenWithReference = () => {
  const list = useRef<Scrollable>(null);
  const { onScroll } = useCustomScrollToTopOnTabPress(list);
  // `ref` must come after the spread, or the options' own reference would replace `list`.
  return <List {...getScrollableTabScreenOptions(useAppNavigation(), onScroll)} ref={list} />;
};

const renderTabs = (Root: () => React.ReactNode) =>
  render(
    <NavigationContainer>
      <Tab.Navigator>
        <Tab.Screen name="first" options={{ tabBarButtonTestID: "first" }}>
          {() => (
            <Stack.Navigator>
              <Stack.Screen name="root" component={Root} />
            </Stack.Navigator>
          )}
        </Tab.Screen>
        <Tab.Screen name="second" options={{ tabBarButtonTestID: "second" }}>
          {() => <Text>Second</Text>}
        </Tab.Screen>
      </Tab.Navigator>
    </NavigationContainer>,
  );

const press = (tab: string) => fireEvent.press(screen.getByTestId(tab));

afterEach(() => jest.restoreAllMocks());

test.each([
  ["a plain screen", PlainScreen, false],
  ["a plain screen, less motion", PlainScreen, true],
  ["a screen with a reference of its own", ScreenWithReference, false],
  ["a screen with a reference of its own, less motion", ScreenWithReference, true],
])("%s goes to its top once, and only when its tab is open", async (_name, Root, isReduced) => {
  jest.spyOn(AccessibilityInfo, "isReduceMotionEnabled").mockResolvedValue(isReduced);
  // All cases share this mock, so earlier calls must not count.
  scrollToOffset.mockClear();
  await renderTabs(Root);

  // Draws the list again; a listener left over from the first drawing would make the next press
  // scroll twice.
  await fireEvent.press(screen.getByText("List"));
  await press("first");
  // No scroll event was sent, so no resting offset is known and 0 is used. With less motion
  // `animated` is false.
  expect(scrollToOffset.mock.calls).toEqual([[{ offset: 0, animated: !isReduced }]]);

  await press("second");
  // The press comes while the second tab is shown, so it only switches tabs and the count stays at
  // 1.
  await press("first");
  expect(scrollToOffset).toHaveBeenCalledTimes(1);
});
