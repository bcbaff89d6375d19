/*
 * Draws a square, themed box that holds a tick icon while isTicked is true and is empty otherwise.
 * It keeps no state and takes no presses, so the row around it decides both.
 */
import { StyleSheet, View } from "react-native";
import { Icon } from "@/ui/components/Icon";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";

/**
 * The ticked style has to come after box in the style array, since both set borderColor and the
 * later one wins.
 */
const createStyles = ({ colors: { border, content }, spacing }: StyleContext) =>
  StyleSheet.create({
    box: {
      alignItems: "center",
      justifyContent: "center",
      width: spacing.gapXxl,
      height: spacing.gapXxl,
      borderWidth: 1,
      borderRadius: spacing.radiusM,
      borderColor: border.primary,
    },
    ticked: { backgroundColor: content.positive, borderColor: border.positiveStrong },
    tick: { color: content.inversePrimary },
  });

/** Ticked beside the row that is chosen. */
export const ChoiceBox = ({ isTicked }: { isTicked: boolean }) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View style={[styles.box, isTicked && styles.ticked]}>
      {isTicked && <Icon name="Tick2" size={14} style={styles.tick} />}
    </View>
  );
};
