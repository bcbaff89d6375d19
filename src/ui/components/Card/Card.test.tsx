/*
 * Checks what a card is to touch and to a screen reader, with and without an action.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { Text } from "react-native";
import { Card } from ".";

test("is a button that takes every press when it has an action", async () => {
  const press = jest.fn();
  await render(
    <Card onPress={press} header={<Text>header</Text>}>
      <Text>content</Text>
    </Card>,
  );

  const card = screen.getByRole("button");
  // Pressed twice in a row, as a single press couldn't show that later ones get through too.
  await userEvent.press(card);
  await userEvent.press(card);
  expect(press).toHaveBeenCalledTimes(2);
});

test("leaves its texts to the screen reader when it has none", async () => {
  await render(
    <Card testID="card">
      <Text>content</Text>
    </Card>,
  );

  expect(screen.queryByRole("button")).toBeNull();
  expect(screen.getByTestId("card").props.accessible).toBe(false);
});
