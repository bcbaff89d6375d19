/*
 * Drives the form field through its unseen picker and checks what is reported, what text is shown
 * and when the picker is enabled. A small stateful wrapper plays the part of the form, because the
 * field keeps no value of its own.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { type ComponentProps, useState } from "react";
import { i18n, languageReady } from "@/i18n/i18n";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { PickerSelect } from ".";

type SelectProps = ComponentProps<typeof PickerSelect<unknown>>;

const items = [
  { label: "Mr", value: "MR" },
  { label: "Three", value: 3 },
];

const Select = ({ value: initialValue, onValueChange, ...props }: Partial<SelectProps>) => {
  const [value, setValue] = useState(initialValue);
  // Stores the choice first, so that the next event meets a field with the new value, then passes
  // both arguments on.
  const choose: SelectProps["onValueChange"] = (...choice) => {
    setValue(choice[0]);
    onValueChange?.(...choice);
  };
  return <PickerSelect testID="x" items={items} {...props} value={value} onValueChange={choose} />;
};
const renderSelect = (props: Partial<SelectProps>) => render(<Select {...props} />);
/**
 * The dialog picker sits in an `aria-hidden` view, which a plain query would skip.
 */
const find = (part: string) =>
  screen.getByTestId(generateTestID(`x_${part}`) ?? "", { includeHiddenElements: true });

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

test("reports the value and the row, the first of which stands for no choice", async () => {
  const onValueChange = jest.fn();
  await renderSelect({ onValueChange, placeholder: { label: "None", value: "none" }, value: "MR" });
  // The rows are None, Mr and Three. Position 2 gives the second item's value, 3; position 0 gives
  // null, not the placeholder's own "none".
  for (const position of [2, 0]) {
    await fireEvent(find("picker"), "select", { nativeEvent: { position } });
  }
  expect(onValueChange.mock.calls).toEqual([
    [3, 2],
    [null, 0],
  ]);
});

// An item's label wins over `displayedValue`. The text "3" isn't the number 3, so no item matches
// and the value itself is shown; 0 is falsy and gives way to the placeholder.
test.each<[string, Partial<SelectProps>]>([
  ["Mr", { value: "MR", displayedValue: "Sir" }],
  ["3", { value: "3" }],
  ["Sir", { value: "SIR", displayedValue: "Sir" }],
  ["Choose", { value: 0, placeholderValue: "Choose" }],
  ["", { value: "" }],
])("shows %j for %j", async (text, props) => {
  await renderSelect(props);
  expect(find("text_input")).toHaveDisplayValue(text);
});

test.each([
  [{}, true],
  [{ disabled: true }, false],
  [{ readOnly: true }, false],
])("can be opened with %j: %j", async (props, isEnabled) => {
  await renderSelect(props);
  expect(find("picker")).toHaveProp("enabled", isEnabled);
});
