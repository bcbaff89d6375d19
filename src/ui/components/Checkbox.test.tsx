import { fireEvent, render, screen } from "@testing-library/react-native";
import { Checkbox } from "./Checkbox";

test("reports the opposite of its state, unless it is disabled", async () => {
  const onChange = jest.fn();
  const view = await render(<Checkbox checked label="One-way" onChange={onChange} error="Why?" />);
  expect(screen.getByRole("checkbox", { name: "One-way", checked: true })).toBeOnTheScreen();
  expect(screen.getByText("Why?")).toBeOnTheScreen();

  await fireEvent.press(screen.getByRole("checkbox"));
  expect(onChange.mock.calls).toEqual([[false]]);

  await view.rerender(<Checkbox checked label="One-way" onChange={onChange} disabled />);
  await fireEvent.press(screen.getByRole("checkbox"));
  expect(onChange).toHaveBeenCalledTimes(1);
});
