/*
 * Drives the card as a user would, by tapping its face or its tabs, and reads back which face is
 * there. It covers the turning itself, the props that block one or both ways of turning, a card
 * with a single face, and the props that are refused with an error.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { type ComponentProps, createElement } from "react";
import { Text } from "react-native";
import { FlipCardWithSegment } from ".";

type CardProps = ComponentProps<typeof FlipCardWithSegment>;

/**
 * Both texts contain "flight", and getByText throws on more than one match, so each lookup also
 * proves that just one face can be found.
 */
const front = <Text>Outbound flight</Text>;
const back = <Text>Inbound flight</Text>;
const segmentValues = ["There", "Back"];

const renderCard = (props: Partial<CardProps> = {}) =>
  render(createElement(FlipCardWithSegment, { front, back, segmentValues, ...props }));

/** Hidden faces are not found, as they are not read aloud. */
const getShownFace = () => screen.getByText(/flight/).props.children;
const tapCard = () => userEvent.press(screen.getByText(/flight/));
const tapTab = (name: string) => userEvent.press(screen.getByRole("tab", { name }));

test("turns by its tabs and by a tap, with one face there at a time", async () => {
  await renderCard();
  expect(getShownFace()).toBe("Outbound flight");
  await tapCard();
  expect(getShownFace()).toBe("Inbound flight");
  expect(screen.getByRole("tab", { name: "Back" })).toBeSelected();
  await tapTab("There");
  expect(getShownFace()).toBe("Outbound flight");
});

// The two booleans say whether a tap on the card and a tap on a tab still turn it. With
// disabledFlip the tap leaves "Inbound flight" in place and the tab then brings "Outbound flight".
test.each<[string, Partial<CardProps>, boolean, boolean]>([
  ["disabledFlip", { disabledFlip: true }, false, true],
  ["disabled", { disabled: true }, false, false],
  ["refreshing", { refreshing: true }, false, false],
])("with %s", async (_name, props, turnsByTap, turnsByTab) => {
  // Starting on the back makes the tab "There" a real change, as the tap before it has turned
  // nothing in these cases.
  await renderCard({ ...props, preselectedIndex: 1 });
  expect(getShownFace()).toBe("Inbound flight");
  await tapCard();
  expect(getShownFace()).toBe(turnsByTap ? "Outbound flight" : "Inbound flight");
  await tapTab("There");
  expect(getShownFace()).toBe(turnsByTab ? "Outbound flight" : "Inbound flight");
});

test("a single face stays", async () => {
  // One label without a back passes the check, which asks for a back from two labels on.
  await renderCard({ back: undefined, segmentValues: ["There"] });
  await tapCard();
  expect(getShownFace()).toBe("Outbound flight");
});

// The cast gets a plain string past the type, so that the check at run time is reached. In the
// second row the two default labels remain, which is what makes the missing back an error.
test.each([
  [{ front: "Outbound" as unknown as CardProps["front"] }, /FlipCardWithSegment.*front/],
  [{ back: undefined }, "If providing segmentValues, you must provide a back prop as well"],
])("refuses %j", async (props, message) => {
  // React reports errors thrown while rendering to the console; the expected ones are kept out of
  // the test output.
  jest.spyOn(console, "error").mockImplementation(() => {});
  await expect(renderCard(props)).rejects.toThrow(message);
});
