import { fireEvent, render, screen } from "@testing-library/react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { Counter, type CounterProps } from "./Counter";

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

test.each<[string, Partial<CounterProps>, { decreases: boolean; increases: boolean }]>([
  ["at 0, the minimum unless another is given", {}, { decreases: false, increases: true }],
  ["between", { value: 2, minimum: 1, maximum: 9 }, { decreases: true, increases: true }],
  ["at the maximum", { value: 9, maximum: 9 }, { decreases: true, increases: false }],
  ["below the minimum", { value: 0, minimum: 1 }, { decreases: false, increases: true }],
  ["capped", { value: 2, increaseDisabled: true }, { decreases: true, increases: false }],
])("%s", async (_name, props, expected) => {
  const onDecrease = jest.fn();
  const onIncrease = jest.fn();
  await render(
    <Counter label="Adults" value={0} {...props} onDecrease={onDecrease} onIncrease={onIncrease} />,
  );

  // Every new number is said.
  expect(screen.getByText(`${props.value ?? 0}`)).toHaveProp("aria-live", "polite");
  for (const name of ["Adults: fewer", "Adults: more"]) {
    await fireEvent.press(screen.getByLabelText(name));
    await fireEvent.press(screen.getByLabelText(name));
  }

  expect(onDecrease.mock.calls).toEqual(expected.decreases ? [[], []] : []);
  expect(onIncrease.mock.calls).toEqual(expected.increases ? [[], []] : []);
});
