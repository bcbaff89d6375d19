import { convertColorToExtendedHexWithAlpha } from "./convertColorToExtendedHexWithAlpha";

// 0.05 * 255 is 12.75, rounded to 13 and padded to "0d". Opacity 0 adds no digits, just like a
// missing one.
test.each([
  [0.9, "#006BACe6"],
  [0.05, "#006BAC0d"],
  [1, "#006BACff"],
  [0, "#006BAC"],
  [undefined, "#006BAC"],
])("opacity %s", (alpha, expected) => {
  expect(convertColorToExtendedHexWithAlpha("#006BAC", alpha)).toBe(expected);
});

test("a colour that isn't hexadecimal is refused by name", () => {
  expect(() => convertColorToExtendedHexWithAlpha("white", 0.5)).toThrow("color white");
});
