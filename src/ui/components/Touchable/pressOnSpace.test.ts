/*
 * Feeds hand-made key events to the handler of a checkbox and counts clicks and prevented
 * defaults.
 */
import { pressOnSpace } from "./pressOnSpace";

test("the space bar ticks once however long it is held, and doesn't scroll the page", () => {
  const click = jest.fn();
  const preventDefault = jest.fn();
  const { onKeyDown } = pressOnSpace("checkbox") as { onKeyDown: (event: object) => void };
  const press = (key: string, repeat = false) =>
    onKeyDown({ key, repeat, preventDefault, currentTarget: { click } });

  press("a");
  press(" ");
  press(" ", true);

  expect(click).toHaveBeenCalledTimes(1);
  // Both space events are prevented, the repeated one too; "a" is left alone.
  expect(preventDefault).toHaveBeenCalledTimes(2);
  expect(pressOnSpace("button")).toEqual({});
});
