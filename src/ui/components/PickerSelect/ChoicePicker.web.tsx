import { Picker } from "@react-native-picker/picker";
import { useImperativeHandle, useRef } from "react";
import { StyleSheet } from "react-native";
import { describeField } from "../InputHolder";
import type * as phone from "./ChoicePicker";

/** Where the frame can't open the list by itself, the unseen field takes the presses. */
const canBeOpened = "showPicker" in HTMLSelectElement.prototype;

const styles = StyleSheet.create({
  unseen: {
    ...StyleSheet.absoluteFill,
    width: "100%",
    height: "100%",
    opacity: 0,
    // A smaller one makes phones zoom in.
    fontSize: 16,
    pointerEvents: canBeOpened ? "none" : "auto",
  },
});

/** The browser's own list, which also takes the keyboard's focus for the field. */
export const ChoicePicker: typeof phone.ChoicePicker = ({
  ref,
  rows,
  selectedRow,
  onSelect,
  isEnabled,
  label,
  error,
  fieldID,
  onFocusChange,
  ...pickerProps
}) => {
  const field = useRef<Picker<number>>(null);
  useImperativeHandle(ref, () => ({
    open: () => {
      const element = field.current as unknown as HTMLSelectElement;
      element.focus();
      if (canBeOpened) element.showPicker();
    },
  }));

  return (
    <Picker
      {...pickerProps}
      {...describeField({ fieldID, label, error, disabled: !isEnabled })}
      ref={field}
      selectedValue={selectedRow}
      onValueChange={(_value, row) => onSelect(row)}
      enabled={isEnabled}
      onFocus={() => onFocusChange(true)}
      onBlur={() => onFocusChange(false)}
      style={styles.unseen}
    >
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
        <Picker.Item key={index} label={row} value={index} />
      ))}
    </Picker>
  );
};
