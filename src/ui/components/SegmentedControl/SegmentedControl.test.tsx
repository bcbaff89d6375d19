/*
 * Renders the control with three cabins, feeds it a layout event by hand, and checks the outline's
 * geometry and which presses reach onChange. No real layout happens here, so the outline is absent
 * until that event is fired.
 */
import { fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { SegmentedControl } from "./SegmentedControl";

const values = ["Economy", "Premium Economy", "Business"];

const renderControl = (selectedIndex: number, onChange = jest.fn()) => (
  <SegmentedControl
    testID="Cabin"
    values={values}
    selectedIndex={selectedIndex}
    onChange={onChange}
  />
);

const getHighlight = () => {
  const row = screen.getByTestId(generateTestID("Cabin") ?? "");
  // The outline is rendered after the tabs, so with three values it is child 3; before the
  // measurement there is no such child.
  const highlight = row.children[values.length];
  if (!highlight || typeof highlight === "string") return undefined;
  const { width, transform } = StyleSheet.flatten(highlight.props.style);
  return { width, transform };
};

test("the highlight shows once it is measured and follows the chosen segment", async () => {
  const { rerender } = await render(renderControl(1));
  expect(getHighlight()).toBeUndefined();

  await fireEvent(screen.getByTestId(generateTestID("Cabin") ?? ""), "layout", {
    nativeEvent: { layout: { width: 302 } },
  });
  // The borders take 2 of the 302, which leaves 100 for each of three segments; the outline is 98
  // wide and index 1 puts it at 100.
  expect(getHighlight()).toEqual({ width: 98, transform: [{ translateX: 100 }] });

  await rerender(renderControl(2));
  await rerender(renderControl(2));
  expect(getHighlight()?.transform).toEqual([{ translateX: 200 }]);
});

test("only the other segments report presses", async () => {
  const onChange = jest.fn();
  await render(renderControl(0, onChange));
  const chosen = screen.getByRole("tab", { name: "Economy" });
  expect(chosen).toBeSelected();
  expect(chosen).toHaveProp("testID", generateTestID("cabin_slider_item_economy_selected"));

  await userEvent.press(chosen);
  await userEvent.press(
    screen.getByTestId(generateTestID("cabin_slider_item_premium economy") ?? ""),
  );
  // The press on the chosen first tab adds no call; the one on the second reports index 1.
  expect(onChange.mock.calls).toEqual([[1]]);
});
