/*
 * Checks both ends of the switch against the numbers of the Android look, and that a press reports
 * the negated value.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Switch } from "./Switch";

const track = () => screen.getByTestId("track");

test("changes its shape and reports the opposite, unless it is disabled", async () => {
  const onValueChange = jest.fn();
  await render(<Switch testID="track" onValueChange={onValueChange} />);
  expect(track()).toHaveStyle({ width: 52, height: 32, borderWidth: 2 });
  // The thumb is the track's only child.
  expect(track().children[0]).toHaveStyle({ width: 16, marginLeft: 6 });
  await fireEvent.press(screen.getByRole("switch"));
  expect(onValueChange.mock.calls).toEqual([[true]]);

  await render(<Switch testID="track" value onValueChange={onValueChange} disabled />);
  expect(track()).toHaveStyle({ borderWidth: 0, opacity: 0.5 });
  expect(track().children[0]).toHaveStyle({ width: 24, marginLeft: 23 });
  await fireEvent.press(screen.getByRole("switch", { checked: true }));
  // The count is still the one from the first switch, so the disabled one reported nothing.
  expect(onValueChange).toHaveBeenCalledTimes(1);
});
