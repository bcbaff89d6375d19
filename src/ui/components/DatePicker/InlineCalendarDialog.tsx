import DateTimePicker, { type IOSNativeProps } from "@react-native-community/datetimepicker";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Modal, Pressable, StyleSheet, View } from "react-native";
import { useTheme } from "@/ui/design-system/theme";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { Button } from "../Button";

interface InlineCalendarDialogProps extends IOSNativeProps {
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

const { color } = Primitives;

const styles = StyleSheet.create({
  beside: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.5)" },
  screen: { flex: 1, justifyContent: "center", padding: Tokens.spacing.gapL },
  card: { borderRadius: Tokens.spacing.radiusL, backgroundColor: color.neutral.white },
  darkCard: { backgroundColor: color.functional0[900] },
  buttons: { flexDirection: "row", justifyContent: "flex-end" },
});

/** iOS has the calendar, but no dialog around it. */
export const InlineCalendarDialog = ({
  value,
  onConfirm,
  onCancel,
  ...pickerProps
}: InlineCalendarDialogProps) => {
  const { t } = useTranslation();
  const { isDark } = useTheme();
  const [date, setDate] = useState(value);
  const tintColor = isDark ? color.neutral.white : color.neutral.black;

  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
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
          <View style={styles.buttons}>
            <Button
              type="ghost"
              tintColor={tintColor}
              label={t("general:cancel")}
              onPress={onCancel}
            />
            <Button
              type="ghost"
              tintColor={tintColor}
              label={t("general:ok")}
              onPress={() => onConfirm(date)}
            />
          </View>
        </View>
      </View>
    </Modal>
  );
};
