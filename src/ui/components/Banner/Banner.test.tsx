/*
 * Checks what a screen reader gets from the banner and when its button appears. The texts are in
 * German, so "Mehr" is the translated fallback for the button's label.
 */
import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { Banner, type BannerProps } from "./Banner";

beforeAll(async () => {
  // The language can be switched only once the first one is ready.
  await languageReady;
  await i18n.changeLanguage("de-DE");
});

const onPress = () => {};

test.each<[string, BannerProps, { label: string; hint: string }]>([
  ["a title", { title: "Delay" }, { label: "Delay", hint: "Delay" }],
  ["both texts", { title: "A", description: "b" }, { label: "A b", hint: "A b" }],
  [
    "rich text",
    { description: <Text>rich</Text>, stringifiedDescription: "plain" },
    { label: "plain", hint: "plain" },
  ],
  [
    "a button with a label of its own",
    { title: "Delay", readMoreButtonProps: { label: "Details", onPress } },
    { label: "Delay", hint: "Mehr" },
  ],
])("reads out %s", async (_case, props, { label, hint }) => {
  await render(<Banner {...props} testID="notice" />);
  // The pattern's end matters: the title and the description inside have ids that go on after this
  // part, so only their common container matches.
  const { accessibilityLabel, accessibilityHint } = screen.getByTestId(/notice_tc$/).props;
  expect([accessibilityLabel, accessibilityHint]).toEqual([label, hint]);
});

test("the button needs an action, and without a label it says what it does", async () => {
  await render(<Banner title="Delay" readMoreButtonProps={{ label: "Details" }} />);
  // A label alone isn't enough for a button.
  expect(screen.queryByRole("button")).toBeNull();
  await screen.rerender(<Banner title="Delay" readMoreButtonProps={{ onPress }} />);
  expect(screen.getByRole("button", { name: "Mehr" })).toBeTruthy();
});
