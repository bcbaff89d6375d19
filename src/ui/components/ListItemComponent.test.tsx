/*
 * Checks a menu row by what the screen reader is told and by how many presses reach onPress. A
 * plain row lets one of two quick presses through, a disabled row none, and a row with a control
 * all of them.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { Text } from "react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { ListItemComponent } from "./ListItemComponent";

// The labels are compared in English, so the texts have to be loaded and the language set before a
// row is rendered.
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});
afterEach(() => jest.useRealTimers());

test("tells the screen reader its position and opens its screen once", async () => {
  // On a busy machine the second press would come too late to be a quick one.
  jest.useFakeTimers();
  const press = jest.fn();
  await render(<ListItemComponent title="Legal" index={3} total={4} onPress={press} />);

  // The index is told as it is given, so it counts from one.
  const row = screen.getByRole("menuitem", { name: "List item, Legal, 3 of 4" });
  await userEvent.press(row);
  await userEvent.press(row);
  expect(press).toHaveBeenCalledTimes(1);
});

test("a disabled row ignores presses, and without a position tells its title alone", async () => {
  const press = jest.fn();
  await render(<ListItemComponent title="Legal" disabled onPress={press} />);

  await userEvent.press(screen.getByRole("menuitem", { name: "Legal", disabled: true }));
  expect(press).not.toHaveBeenCalled();
});

test("a row with a control takes every press", async () => {
  const press = jest.fn();
  await render(
    <ListItemComponent title="Legal" endChildren={<Text>control</Text>} onPress={press} />,
  );

  // The text has no handler, so the press goes up to the row, which calls onPress directly when it
  // has endChildren.
  await userEvent.press(screen.getByText("control"));
  await userEvent.press(screen.getByText("control"));
  expect(press).toHaveBeenCalledTimes(2);
});
