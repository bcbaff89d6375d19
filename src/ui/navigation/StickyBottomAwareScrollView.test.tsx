/*
 * Checks `StickyBottomAwareScrollView` inside a sticky-bottom navigator: the margin it leaves for
 * the area at the bottom, and the line above that area, which comes and goes with the scroll
 * position. Layout, content size and scrolling are fed in as events, since nothing is really laid
 * out in the test.
 */
import type { ParamListBase } from "@react-navigation/native";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Dimensions, StyleSheet, Text } from "react-native";
import { tID } from "@/ui/design-system/testIdentifiers";
import { NavContainer } from "./NavContainer";
import { StickyBottomAwareScrollView } from "./StickyBottomAwareScrollView";
import { createNativeStackNavigatorWithStickyBottom } from "./stickyBottom";

const Stack = createNativeStackNavigatorWithStickyBottom<ParamListBase>();
const { height: windowHeight } = Dimensions.get("window");

beforeEach(() => jest.useFakeTimers());

/**
 * The line belongs to the parent of the tagged content; its style is flattened because it may be a
 * nested list.
 */
const getBorder = () => {
  const area = screen.getByTestId(tID("sticky_bottom_content") ?? "").parent;
  return StyleSheet.flatten(area?.props.style).borderTopWidth;
};
/**
 * The scroll view is taken to be as tall as the window, so only the offset and the content height
 * vary.
 */
const scrollTo = (y: number, contentHeight: number) =>
  fireEvent.scroll(screen.getByTestId("step"), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      layoutMeasurement: { width: 400, height: windowHeight },
      contentSize: { width: 400, height: contentHeight },
    },
  });

test("keeps clear of the area at the bottom and draws its line while content lies below", async () => {
  await render(
    <NavContainer>
      <Stack.Navigator screenOptions={{ bottom: () => <Text>Continue</Text> }}>
        <Stack.Screen name="step">
          {() => <StickyBottomAwareScrollView testID="step" />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavContainer>,
  );
  expect(getBorder()).toBe(0);

  await fireEvent(screen.getByTestId(tID("sticky_bottom_content") ?? ""), "layout", {
    nativeEvent: { layout: { height: 80 } },
  });
  expect(screen.getByTestId("step")).toHaveStyle({ marginBottom: 96 });

  // With 100 points more than the window, an offset of 85 plus the end zone of 16 makes 101, which
  // counts as the end; 84 makes exactly 100 and still shows the line.
  const contentHeight = windowHeight + 100;
  await fireEvent(screen.getByTestId("step"), "contentSizeChange", 400, contentHeight);
  expect(getBorder()).toBe(1);
  await scrollTo(85, contentHeight);
  expect(getBorder()).toBe(0);
  await scrollTo(84, contentHeight);
  expect(getBorder()).toBe(1);
});
