/*
 * Calls the handler that the browser variant returns with plain objects instead of rendering a
 * text. The import names the `.web` file outright, so the test gets that variant.
 */
import { keyboardPressProps } from "./keyboardPressProps.web";

test("in the browser, Enter presses a text once however long the key is held", () => {
  const onPress = jest.fn();
  const props = keyboardPressProps({ onPress }) as { onKeyDown: (event: object) => void };
  const press = (key: string, repeat = false) =>
    props.onKeyDown({ key, repeat, stopPropagation: () => {} });

  press("Tab");
  press("Enter");
  press("Enter", true);

  expect(onPress).toHaveBeenCalledTimes(1);
  expect(keyboardPressProps({})).toEqual({});
  expect(keyboardPressProps({ onPress, disabled: true })).toEqual({});
});
