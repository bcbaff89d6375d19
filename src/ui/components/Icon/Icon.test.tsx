/*
 * Checks which character, size and colour a name ends up as, which names draw nothing, and that an
 * icon with an action hands on its presses. The drawing cases read the props of the element found
 * by `testID`, since that id lands on the drawing and not on the view around it.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { Tokens } from "@/ui/design-system/tokens";
import { GlyphIcon } from "./GlyphIcon";
import { Icon, type IconProps } from "./Icon";

/**
 * The style may be a nested list, so it is flattened before it is compared.
 */
const getGlyph = () => {
  const { children, style } = screen.getByTestId("icon").props;
  return { character: children, ...StyleSheet.flatten(style) };
};

test.each<[string, Partial<IconProps>, object]>([
  ["its member name", { name: "AllGone" }, { character: "\ue901", fontSize: 24 }],
  ["its glyph name", { name: "all-gone" }, { character: "\ue901" }],
  ["no size", { size: 0 }, { fontSize: 24, color: Tokens.content.primary }],
  ["a coloured style", { style: { color: "red" } }, { color: "red" }],
  ["both colours", { style: { color: "red" }, color: "blue" }, { color: "blue" }],
])("draws a glyph given %s", async (_case, props, expected) => {
  await render(<Icon name="Plane" {...props} testID="icon" />);
  expect(getGlyph()).toMatchObject(expected);
});

// The 18 of `size` has to win over the 40 in the style, for font size and line height alike.
test("the size of a bare glyph comes from its size alone", async () => {
  await render(<GlyphIcon name="Plane" size={18} style={{ fontSize: 40 }} testID="icon" />);
  expect(getGlyph()).toMatchObject({ fontSize: 18, lineHeight: 18 });
});

// Plain objects inherit `constructor` and `toString`, so a bare `in` test on the name set would
// find them.
test("a name of neither set, also one that every object has, draws nothing", async () => {
  for (const name of ["warning-outline", "constructor", "toString"]) {
    await render(<Icon name={name as never} testID="icon" />);
    expect(screen.queryByTestId("icon")).toBeNull();
  }
});

test("with an action it is a button that takes every press", async () => {
  const onPress = jest.fn();
  await render(<Icon name="PlusOutline" accessibilityLabel="More" onPress={onPress} />);
  const button = screen.getByRole("imagebutton", { name: "More" });
  await fireEvent.press(button);
  await fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(2);
});
