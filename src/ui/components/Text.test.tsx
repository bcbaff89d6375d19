/*
 * Checks the look of `Text` on both platforms and that its ref reaches a rendered element.
 * `readText` loads the component once per platform with a faked platform module; `styleOf` renders
 * one of the two and returns its flattened style, which the table compares. The expected styles
 * are partial: only the properties listed in a row have to match.
 */
import { render, screen } from "@testing-library/react-native";
import React, { createRef } from "react";
import { type Text as PlatformText, StyleSheet } from "react-native";
import { FontFamily } from "@/ui/design-system/typography";
import { Text, type TextProps } from "./Text";

/** The platform is chosen when the module is read. */
const readText = (platform: "ios" | "android") => {
  let module = { Text };
  jest.isolateModules(() => {
    // The isolated registry would otherwise load a second React, whose hooks don't work with the
    // renderer's.
    jest.doMock("react", () => React);
    // Unlike `jest.mock`, `doMock` isn't hoisted, so its factory may use `platform`; it has to run
    // before the `require` below.
    jest.doMock("@/services/platform/platform", () => ({
      isBrowser: false,
      selectByPlatform: (values: Record<typeof platform, unknown>) => values[platform],
    }));
    module = require("./Text");
  });
  return module.Text;
};
const texts = { ios: readText("ios"), android: readText("android") };

const styleOf = async (isIOS: boolean, props: TextProps) => {
  const Text = isIOS ? texts.ios : texts.android;
  await render(<Text {...props}>text</Text>);
  // Later entries of the style array win when flattened, so the rows compare final values.
  return StyleSheet.flatten(screen.getByText("text").props.style);
};

// In the third row Android ignores `categoryIOS` and has no style for "headline", so the size
// falls back to 14.
test.each<[string, boolean, TextProps, object]>([
  ["iOS without categories", true, {}, { fontSize: 17, fontFamily: FontFamily.Regular }],
  ["Android without categories", false, {}, { fontSize: 14, fontFamily: FontFamily.Regular }],
  [
    "the category of the other platform",
    false,
    { categoryIOS: "title1", categoryAndroid: "headline" as never },
    { fontSize: 14 },
  ],
  ["the shared name on iOS", true, { categoryIOS: "body-regular" }, { fontSize: 17 }],
  ["the shared name on Android", false, { categoryAndroid: "body-regular" }, { fontSize: 13 }],
  ["capitals", true, { categoryIOS: "caption1-uppercase" }, { textTransform: "uppercase" }],
  ["status", true, { status: "error", spacing: "gapM" }, { color: "#E01D14", marginBottom: 12 }],
  ["the caller's style", true, { status: "ghost", style: { color: "red" } }, { color: "red" }],
])("%s", async (_name, isIOS, props, expected) => {
  expect(await styleOf(isIOS, props)).toMatchObject(expected);
});

test("hands out the platform's text, for moving the screen reader's focus", async () => {
  const ref = createRef<React.ComponentRef<typeof PlatformText>>();
  await render(<Text ref={ref}>title</Text>);
  expect(ref.current).not.toBeNull();
});
