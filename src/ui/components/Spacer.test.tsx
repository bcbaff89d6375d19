/*
 * Runs through the order in which Spacer picks its extent: size, Android line height, iOS line
 * height, default.
 */
import { render, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { Spacer } from "./Spacer";

test.each<[ComponentProps<typeof Spacer>, object]>([
  [{}, { width: "100%", height: 16 }],
  [{ size: "gapHuge" as never }, { height: 16 }],
  [{ size: "gapXs", textSpacing: { android: "body-medium" } }, { height: 4 }],
  [{ textSpacing: { ios: "title1", android: "body-medium" } }, { height: 18.2 }],
  [{ textSpacing: { ios: "title1", android: "headline" as never } }, { height: 39.2 }],
  [
    { size: "gapM", vertical: true },
    { width: 12, height: "100%" },
  ],
])("%j", async (props, expected) => {
  await render(<Spacer {...props} testID="spacer" />);
  expect(screen.getByTestId("spacer")).toHaveStyle(expected);
});
