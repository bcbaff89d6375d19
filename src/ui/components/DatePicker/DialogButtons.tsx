/*
 * Draws a right-aligned row with a cancel and an OK button in the caller's tint. It keeps no state
 * and closes nothing: a press only runs the callback passed in, so the dialog around it must hold
 * the chosen day.
 */
import { useTranslation } from "react-i18next";
import { type ColorValue, StyleSheet, View } from "react-native";
import { Button } from "../Button";

interface DialogButtonsProps {
  tintColor: ColorValue;
  onConfirm: () => void;
  onCancel: () => void;
}

const styles = StyleSheet.create({
  buttons: { flexDirection: "row", justifyContent: "flex-end" },
});

/** Below the calendars that the app frames itself. */
export const DialogButtons = ({ tintColor, onConfirm, onCancel }: DialogButtonsProps) => {
  const { t } = useTranslation();

  return (
    <View style={styles.buttons}>
      <Button type="ghost" tintColor={tintColor} label={t("general:cancel")} onPress={onCancel} />
      <Button type="ghost" tintColor={tintColor} label={t("general:ok")} onPress={onConfirm} />
    </View>
  );
};
