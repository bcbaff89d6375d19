/*
 * Checks the time between a press and its report, and who gets the press when the switch has no
 * action. Fake timers replace the 200 ms of the knob's way, so the tests can stop just before its
 * end and exactly at it.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Pressable } from "react-native";
import { Radio } from "../Radio";
import { IconSwitch } from "./IconSwitch";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const getSwitch = () => screen.getByRole("switch");
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/**
 * Takes each report as its new value, as a screen would, and notes it in `reports`.
 */
const ControlledSwitch = ({ reports }: { reports: boolean[] }) => {
  const [value, setValue] = useState(false);
  const change = (newValue: boolean) => {
    reports.push(newValue);
    setValue(newValue);
  };
  return <IconSwitch value={value} onChange={change} />;
};

test("shows a press at once, reports it after the knob's way, and loses none", async () => {
  const reports: boolean[] = [];
  await render(<ControlledSwitch reports={reports} />);

  await fireEvent.press(getSwitch());
  expect(getSwitch()).toBeChecked();
  await pass(199);
  expect(reports).toEqual([]);

  // This press comes 199 ms after the first. At 200 ms `true` is reported, yet the switch stays
  // off because the second report is still open; that one follows at 399 ms.
  await fireEvent.press(getSwitch());
  await pass(1);
  expect(reports).toEqual([true]);
  expect(getSwitch()).not.toBeChecked();

  await pass(1000);
  expect(reports).toEqual([true, false]);
  expect(getSwitch()).not.toBeChecked();
});

// The value stays false, so the switch falls back to it once the only report is out.
test("goes back when the press isn't accepted", async () => {
  await render(<IconSwitch value={false} onChange={() => {}} />);
  await fireEvent.press(getSwitch());
  await pass(200);
  expect(getSwitch()).not.toBeChecked();
});

test.each([
  ["switch", <IconSwitch key="switch" value={true} testID="mark" />],
  ["radio", <Radio key="radio" selected testID="mark" />],
])("a %s without an action leaves the press to the row around it", async (_name, mark) => {
  const onPress = jest.fn();
  await render(<Pressable onPress={onPress}>{mark}</Pressable>);
  await fireEvent.press(screen.getByTestId("mark"));
  expect(onPress).toHaveBeenCalledTimes(1);
});
