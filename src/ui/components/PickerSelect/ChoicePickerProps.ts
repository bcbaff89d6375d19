/*
 * The contract between the form field and the platforms' pickers: labels go in as rows, choices
 * come back as row positions, and a handle opens the list.
 */
import type { PickerProps } from "@react-native-picker/picker";
import type { Ref } from "react";

export interface ChoicePickerHandle {
  open: () => void;
}

/** What callers may hand to the platform's picker. */
export type PlatformPickerProps = Omit<
  PickerProps,
  "children" | "ref" | "enabled" | "selectedValue" | "onValueChange" | "prompt" | "placeholder"
>;

export interface ChoicePickerProps extends PlatformPickerProps {
  ref: Ref<ChoicePickerHandle>;
  rows: string[];
  /**
   * Counted from 0, as in `rows`.
   */
  selectedRow: number;
  onSelect: (row: number) => void;
  isEnabled: boolean;
  label?: string;
  error?: string;
  fieldID: string;
  onFocusChange: (isFocused: boolean) => void;
}
