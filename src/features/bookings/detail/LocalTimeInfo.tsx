/*
 * Shows a clock beside the note that times are local. The row is one accessible element, so a
 * screen reader takes it as a whole.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/ui/components/Icon";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";

const { gapS } = Tokens.spacing;

/**
 * The box is a little larger than the icon of 32, which leaves 2 on each side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: gapS },
  icon: { width: 36, height: 36, alignItems: "center", justifyContent: "center" },
  text: { flexShrink: 1 },
});

export const LocalTimeInfo = () => {
  const { t } = useTranslation();

  return (
    <View accessible style={styles.row}>
      <View style={styles.icon}>
        <Icon name="Clock" size={32} />
      </View>
      <Text style={styles.text}>{t("general:times_are_local")}</Text>
    </View>
  );
};
