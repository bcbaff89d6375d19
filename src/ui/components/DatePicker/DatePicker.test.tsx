import DateTimePicker from "@react-native-community/datetimepicker";
import { act, render, screen, userEvent } from "@testing-library/react-native";
import { type ComponentProps, createElement } from "react";
import "@/i18n/i18n";
import { DatePicker } from ".";

type PlatformPickerProps = ComponentProps<typeof DateTimePicker>;

/** Android draws its dialog outside the app. */
jest.mock("@react-native-community/datetimepicker", () => ({
  __esModule: true,
  default: jest.fn(() => null),
}));
const openDialog = jest.mocked(DateTimePicker);
const getDialog = () => openDialog.mock.lastCall?.[0] as PlatformPickerProps;

const onDateChange = jest.fn();
const createField = (props: Partial<ComponentProps<typeof DatePicker>>) =>
  createElement(DatePicker, { onDateChange, testID: "birth", ...props });
const getValue = () => screen.getByTestId("birth_text_input", { includeHiddenElements: true });
const open = () => userEvent.press(screen.getByTestId("birth"));

beforeEach(() => jest.clearAllMocks());

test("reports its first day once, then the days that are confirmed", async () => {
  const { rerender } = await render(createField({ initialDate: "1984-02-29" }));
  expect(getValue()).toHaveDisplayValue("29/02/1984");
  expect(onDateChange.mock.calls).toEqual([["1984-02-29"]]);

  await open();
  expect(getDialog()).toMatchObject({ value: new Date(1984, 1, 29), testID: "birth_modal" });
  await act(() =>
    getDialog().onValueChange?.(
      { nativeEvent: { timestamp: 0, utcOffset: 0 } },
      new Date(1990, 6, 1, 23, 59),
    ),
  );
  expect(getValue()).toHaveDisplayValue("01/07/1990");
  expect(onDateChange).toHaveBeenLastCalledWith("1990-07-01");

  await open();
  expect(getDialog().value).toEqual(new Date(1990, 6, 1));
  await act(() => getDialog().onDismiss?.());
  expect(getValue()).toHaveDisplayValue("01/07/1990");

  await rerender(createField({ initialDate: "2001-01-02" }));
  expect(getValue()).toHaveDisplayValue("02/01/2001");
  expect(onDateChange).toHaveBeenCalledTimes(2);
});

test("an empty field opens where a choice is likely, and stays empty until one is made", async () => {
  const days = { startDate: "2030-06-30", minimumDate: "2030-07-11" };
  await render(createField(days));
  await open();
  expect(getDialog().value).toEqual(new Date(2030, 6, 11));
  await act(() => getDialog().onDismiss?.());
  expect(getValue()).toHaveDisplayValue("");
  expect(onDateChange).not.toHaveBeenCalled();
});

test("an open dialog stays as it is while the screen around it is drawn again", async () => {
  const { rerender } = await render(createField({ onDateChange: jest.fn() }));
  await open();
  const { value, onValueChange, onDismiss } = getDialog();
  await rerender(createField({ initialDate: "2001-01-02" }));
  // The library opens the dialog anew when one of these changes.
  expect(getDialog().value).toBe(value);
  expect(getDialog().onValueChange).toBe(onValueChange);
  expect(getDialog().onDismiss).toBe(onDismiss);

  await act(() =>
    onValueChange?.({ nativeEvent: { timestamp: 0, utcOffset: 0 } }, new Date(1990, 6, 1)),
  );
  expect(onDateChange).toHaveBeenCalledWith("1990-07-01");
});

test.each([{ readOnly: true }, { disabled: true }])("doesn't open with %j", async (props) => {
  await render(createField(props));
  await open();
  expect(openDialog).not.toHaveBeenCalled();
});
