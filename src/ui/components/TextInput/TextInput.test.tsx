/*
 * Tests the labelled text field through its rendered parts: the frame, the box, the field and the
 * clear icon. `Field` keeps the text in state, as a form would, so that clearing it shows up in
 * the next render. The `getPart` helpers find the parts by identifiers built from "email", so
 * tests that use them have to keep that test ID. English is loaded before the tests run, because
 * several of them look for its wording.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { createRef, useState } from "react";
import type { TextInput as PlatformTextInput } from "react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import * as platform from "@/services/platform/platform";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { TextInput, type TextInputProps } from "./TextInput";

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});
// Also puts back `isIOS`, which one test replaces, so that the tests after it see the previous
// value.
afterEach(() => jest.restoreAllMocks());

/**
 * `value` is only the starting text: the state and its setter come after the spread props and win
 * over them.
 */
const Field = ({ value: initialValue = "", ...props }: TextInputProps) => {
  const [value, setValue] = useState(initialValue);
  return (
    <TextInput label="Email" testID="email" {...props} value={value} onChangeText={setValue} />
  );
};

const getPart = (...parts: string[]) =>
  screen.getByTestId(`${generateTestID(["email", ...parts])}`);
const getField = () => getPart("field");
const getFrame = () => getPart("holder");
const getBox = () => screen.getByTestId("text-input-container");

test("shows its state in the frame and offers to clear the text while it has the focus", async () => {
  const onFocus = jest.fn();
  await render(<Field value="a@b.ch" rightIcon="Calendar" resettable onFocus={onFocus} />);
  expect(getPart("holder", "label", "text")).toHaveTextContent("Email");
  expect(screen.queryByRole("imagebutton")).toBeNull();

  await fireEvent(getField(), "focus", { nativeEvent: {} });
  expect(onFocus).toHaveBeenCalledTimes(1);
  expect(getBox()).toHaveStyle({ borderColor: Primitives.color.brand.brand3 });

  await fireEvent.press(screen.getByLabelText("Clear text"));
  expect(getField()).toHaveProp("value", "");

  // `handleBlur` looks for `relatedTarget` with `in`, so `nativeEvent` has to be an object;
  // without a target the focus counts as lost and the clear icon goes.
  await fireEvent(getField(), "blur", { nativeEvent: {} });
  expect(getBox()).toHaveStyle({ borderColor: Tokens.border.primary });
  expect(screen.queryByLabelText("Clear text")).toBeNull();
});

// The text is part of the frame's name on iOS only, because `TextInput` gives the frame a `value`
// just there.
test.each([
  ["iOS", true, "Text input for Email, a@b.ch, As in your booking, Not an address"],
  ["Android", false, "Text input for Email, As in your booking, Not an address"],
])("screen readers hear text, hint and error on %s", async (_name, isIOS, name) => {
  jest.replaceProperty(platform, "isIOS", isIOS);
  await render(<Field value="a@b.ch" hint="As in your booking" error="Not an address" />);

  expect(screen.getByRole("button", { name })).toBe(getFrame());
  expect(screen.getByLabelText("Email")).toHaveDisplayValue("a@b.ch");
});

test("an error stays in sight while the field has the focus", async () => {
  await render(<Field error="Not an address" />);
  await fireEvent(getField(), "focus", { nativeEvent: {} });

  expect(getBox()).toHaveStyle({ borderColor: Tokens.border.negative });
  expect(screen.getByText("Not an address")).toBeOnTheScreen();
  expect(getField()).toHaveProp("selectionColor", Tokens.border.negative);
});

// `disabled` wins over an explicit `editable: true`, and `readOnly` is enough by itself to make
// the field uneditable.
test.each<[string, TextInputProps, boolean]>([
  ["as usual", {}, true],
  ["disabled", { disabled: true, editable: true }, false],
  ["read only", { readOnly: true }, false],
])("a press on the frame goes to the field: %s", async (_name, props, isFocused) => {
  const ref = createRef<React.ComponentRef<typeof PlatformTextInput>>();
  await render(<Field {...props} ref={ref} />);
  const focus = jest.spyOn(ref.current as { focus: () => void }, "focus");
  // If the method is already a mock, `spyOn` hands back that mock with its earlier calls, which
  // would spoil the count.
  focus.mockClear();

  await fireEvent.press(getFrame());

  expect(focus).toHaveBeenCalledTimes(isFocused ? 1 : 0);
  expect(getField()).toHaveProp("editable", isFocused);
});

// The first two names are translated by `androidHints`; "postal-code" has no entry there and
// passes through unchanged.
test.each([
  ["address-line1", "street-address"],
  ["address-line2", "postal-address-extended"],
  ["postal-code", "postal-code"],
])("Android is told that %s means its %s", async (autoComplete, hint) => {
  await render(<Field autoComplete={autoComplete as TextInputProps["autoComplete"]} />);
  expect(getField()).toHaveProp("autoComplete", hint);
});

// A missing value has to reach the field as an empty string, and the placeholder then comes from
// the translations.
test("without label, hint, value and placeholder", async () => {
  await render(<TextInput testID="email" />);
  expect(screen.queryByTestId(`${generateTestID(["email", "holder", "label"])}`)).toBeNull();
  expect(screen.getByPlaceholderText("Please enter")).toHaveProp("value", "");
});
