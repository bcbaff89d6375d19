/*
 * Shows the iOS wheel in a covering window at the bottom of the screen, but only while it is open.
 * The handle opens it; going back, pressing beside the panel or pressing the button closes it.
 * Choices are reported as the wheel changes, so closing neither confirms nor takes back anything.
 */
import { Picker } from "@react-native-picker/picker";
import { useImperativeHandle, useState } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Button } from "../Button";
import { CoveringWindow } from "../CoveringWindow";
import type { ChoicePickerProps } from "./ChoicePickerProps";

/**
 * `beside` fills the height that the panel leaves over, and the inset keeps the wheel clear of the
 * screen's bottom edge.
 */
const createStyles = ({ colors: { background }, spacing, safeAreaInsets }: StyleContext) =>
  StyleSheet.create({
    beside: { flex: 1 },
    panel: { paddingBottom: safeAreaInsets.bottom, backgroundColor: background.primary },
    bar: {
      alignItems: "flex-end",
      paddingHorizontal: spacing.gapL,
      backgroundColor: background.tertiary,
    },
  });

/** iOS has only the wheel; it needs a place of its own. */
export const WheelPicker = ({
  ref,
  rows,
  selectedRow,
  onSelect,
  isEnabled,
  label: _label,
  error: _error,
  fieldID: _fieldID,
  onFocusChange,
  ...pickerProps
}: ChoicePickerProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const [isOpen, setIsOpen] = useState(false);

  // Keeps the window and the field's focused look in step, so open and close only through here.
  const show = (isShown: boolean) => {
    setIsOpen(isShown);
    onFocusChange(isShown);
  };
  const close = () => show(false);
  // Rebuilt on each render, so it sees the current `isEnabled`; while that is false, opening does
  // nothing.
  useImperativeHandle(ref, () => ({ open: () => isEnabled && show(true) }));

  // Has to stay below the hooks, which must run on every render. The handle works while nothing is
  // drawn.
  if (!isOpen) return null;

  return (
    <CoveringWindow onBack={close}>
      <Pressable accessible={false} style={styles.beside} onPress={close} />
      <View style={styles.panel}>
        <View style={styles.bar}>
          <Button type="ghost" label={t("general:done")} onPress={close} />
        </View>
        <Picker {...pickerProps} selectedValue={selectedRow} onValueChange={onSelect}>
          {rows.map((row, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
            <Picker.Item key={index} label={row} value={index} />
          ))}
        </Picker>
      </View>
    </CoveringWindow>
  );
};
