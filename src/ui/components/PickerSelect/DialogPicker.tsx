import { Picker } from "@react-native-picker/picker";
import { useImperativeHandle, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { ChoicePickerProps } from "./ChoicePickerProps";

const styles = StyleSheet.create({
  unseen: { ...StyleSheet.absoluteFill, opacity: 0, pointerEvents: "none" },
});

/** Android's picker draws a field of its own, which only serves to open the dialog here. */
export const DialogPicker = ({
  ref,
  rows,
  selectedRow,
  onSelect,
  isEnabled,
  label,
  error: _error,
  fieldID: _fieldID,
  onFocusChange: _onFocusChange,
  ...pickerProps
}: ChoicePickerProps) => {
  const picker = useRef<Picker<number>>(null);
  useImperativeHandle(ref, () => ({ open: () => picker.current?.focus() }));

  return (
    <View aria-hidden style={styles.unseen}>
      <Picker
        {...pickerProps}
        ref={picker}
        selectedValue={selectedRow}
        onValueChange={onSelect}
        enabled={isEnabled}
        prompt={label}
      >
        {rows.map((row, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
          <Picker.Item key={index} label={row} value={index} />
        ))}
      </Picker>
    </View>
  );
};
