/*
 * Shows the chosen value as text in a form field and leaves the choosing to the platform's picker.
 * A press on the holder opens the picker through its handle; the picker answers with a row, which
 * is turned back into the caller's value. The value belongs to the caller, so the text changes
 * only once a new `value` comes in. The one state kept here is the focus, which the picker reports
 * and the holder displays.
 */
import { useId, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { ChosenValue } from "../ChoiceField";
import { InputHolder } from "../InputHolder";
import { ChoicePicker } from "./ChoicePicker";
import type { ChoicePickerHandle, PlatformPickerProps } from "./ChoicePickerProps";

interface SelectItem<Value = unknown> {
  label: string;
  value: Value;
}

interface PickerSelectProps<Value = unknown> extends PlatformPickerProps {
  items: SelectItem<Value>[];
  value?: Value | null;
  /** The index counts the first row, which stands for no choice and comes as (null, 0). */
  onValueChange: (value: Value | null, index: number) => void;
  /** Shown when no item has the value. */
  displayedValue?: string;
  /** Shown when there is nothing else. */
  placeholderValue?: string;
  /** Takes the place of the first row. */
  placeholder?: SelectItem;
  label?: string;
  error?: string;
  disabled?: boolean;
  readOnly?: boolean;
  identityTag?: string;
}

/** A form field for one of a few values. */
export const PickerSelect = <Value,>({
  items,
  value,
  onValueChange,
  label,
  error,
  disabled = false,
  readOnly = false,
  displayedValue,
  placeholderValue,
  placeholder,
  testID,
  identityTag: _identityTag,
  ...pickerProps
}: PickerSelectProps<Value>) => {
  const { t } = useTranslation();
  // Handed to both the holder and the picker, so that the two can refer to the same field.
  const fieldID = useId();
  const picker = useRef<ChoicePickerHandle>(null);
  const [isFocused, setIsFocused] = useState(false);
  // Compared strictly, so objects must be the same instance, and the first of equal values wins.
  // Rows lie one further on because of the extra first row: item 1 is row 2, and `items[2 - 1]`
  // leads back to it. Without a match the -1 becomes row 0.
  const chosenIndex = items.findIndex((item) => item.value === value);
  // Falls through on everything falsy, so an empty label or a value of 0 gives way to the next
  // candidate.
  const shownValue = items[chosenIndex]?.label || displayedValue || value || placeholderValue;
  const shownText = shownValue ? String(shownValue) : undefined;

  return (
    <InputHolder
      testID={generateTestID([testID, "holder"])}
      label={label}
      error={error}
      disabled={disabled}
      readOnly={readOnly}
      isFocused={isFocused}
      rightIcon={readOnly ? undefined : "ChevronUpDown"}
      onPress={() => picker.current?.open()}
      value={shownText}
      fieldID={fieldID}
    >
      <ChosenValue
        value={shownText}
        error={error}
        testID={generateTestID([testID, "text_input"])}
      />
      <ChoicePicker
        {...pickerProps}
        ref={picker}
        rows={[
          placeholder?.label ?? t("general:please_select"),
          ...items.map((item) => item.label),
        ]}
        selectedRow={chosenIndex + 1}
        onSelect={(row) => onValueChange(items[row - 1]?.value ?? null, row)}
        isEnabled={!readOnly && !disabled}
        label={label}
        error={error}
        fieldID={fieldID}
        onFocusChange={setIsFocused}
        testID={generateTestID([testID, "picker"])}
      />
    </InputHolder>
  );
};
