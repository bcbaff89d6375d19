/*
 * Covers its parent with a dark layer and a rotating icon for as long as it is mounted.
 */
import { StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { RotatingIcon } from "../Icon/RotatingIcon";

/**
 * zIndex 2 lies above the 1 of the shown face. The icon colour stays outside StyleSheet.create
 * because it is handed over as a prop, not as a style.
 */
const createStyles = ({ colors: { content }, spacing }: StyleContext) => ({
  ...StyleSheet.create({
    veil: {
      ...StyleSheet.absoluteFill,
      zIndex: 2,
      alignItems: "center",
      justifyContent: "center",
      borderRadius: spacing.gapS,
      backgroundColor: "rgba(0, 0, 0, 0.75)",
    },
  }),
  iconColor: content.inversePrimary,
});

export const RefreshingVeil = () => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View style={styles.veil}>
      <RotatingIcon name="Refresh" size={64} color={styles.iconColor} isRotating />
    </View>
  );
};
