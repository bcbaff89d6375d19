import { fireEvent, render, screen } from "@testing-library/react-native";
import { Counter, type CounterProps } from "./Counter";

test.each<[string, Partial<CounterProps>, { decreases: boolean; increases: boolean }]>([
  ["at 0, the minimum unless another is given", {}, { decreases: false, increases: true }],
  ["between", { value: 2, minimum: 1, maximum: 9 }, { decreases: true, increases: true }],
  ["at the maximum", { value: 9, maximum: 9 }, { decreases: true, increases: false }],
  ["below the minimum", { value: 0, minimum: 1 }, { decreases: false, increases: true }],
  ["capped", { value: 2, increaseDisabled: true }, { decreases: true, increases: false }],
])("%s", async (_name, props, expected) => {
  const onDecrease = jest.fn();
  const onIncrease = jest.fn();
  await render(<Counter value={0} {...props} onDecrease={onDecrease} onIncrease={onIncrease} />);

  for (const name of ["−", "+"]) {
    await fireEvent.press(screen.getByLabelText(name));
    await fireEvent.press(screen.getByLabelText(name));
  }

  expect(onDecrease.mock.calls).toEqual(expected.decreases ? [[], []] : []);
  expect(onIncrease.mock.calls).toEqual(expected.increases ? [[], []] : []);
});
