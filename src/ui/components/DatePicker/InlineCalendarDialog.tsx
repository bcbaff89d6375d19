/*
 * Wraps the iOS inline date picker in a card inside a covering window. The picker writes into
 * local state, and only OK hands that date to the caller. Cancel, a press beside the card and the
 * window's back call all end in `onCancel`, which carries no date. Taking the dialog off the
 * screen is left to the caller.
 */
import DateTimePicker, { type IOSNativeProps } from "@react-native-community/datetimepicker";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useTheme } from "@/ui/design-system/theme";
import { BLACK_50, Primitives, Tokens } from "@/ui/design-system/tokens";
import { CoveringWindow } from "../CoveringWindow";
import { DialogButtons } from "./DialogButtons";

interface InlineCalendarDialogProps extends IOSNativeProps {
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

const { color } = Primitives;

const styles = StyleSheet.create({
  beside: { ...StyleSheet.absoluteFill, backgroundColor: BLACK_50 },
  screen: { flex: 1, justifyContent: "center", padding: Tokens.spacing.gapL },
  card: { borderRadius: Tokens.spacing.radiusL, backgroundColor: color.neutral.white },
  darkCard: { backgroundColor: color.functional0[900] },
});

/** iOS has the calendar, but no dialog around it. */
export const InlineCalendarDialog = ({
  value,
  onConfirm,
  onCancel,
  ...pickerProps
}: InlineCalendarDialogProps) => {
  const { isDark } = useTheme();
  // `value` only seeds the state: a later change of the prop doesn't move the calendar while it is
  // mounted.
  const [date, setDate] = useState(value);
  const tintColor = isDark ? color.neutral.white : color.neutral.black;

  // The pressable comes before the card, so the card lies on top of it and presses there don't
  // cancel.
  return (
    <CoveringWindow onBack={onCancel}>
      <View style={styles.screen}>
        <Pressable accessible={false} style={styles.beside} onPress={onCancel} />
        <View style={[styles.card, isDark && styles.darkCard]}>
          <DateTimePicker
            {...pickerProps}
            value={date}
            display="inline"
            themeVariant={isDark ? "dark" : "light"}
            onValueChange={(_event, newDate) => setDate(newDate)}
          />
          <DialogButtons
            tintColor={tintColor}
            onConfirm={() => onConfirm(date)}
            onCancel={onCancel}
          />
        </View>
      </View>
    </CoveringWindow>
  );
};
