/*
 * Draws two half circles at the left and right edges of the card, in the canvas colour, so that
 * they look cut out of it.
 */
import { StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";

const RADIUS = 10;

/**
 * Each shape is 10 wide and 20 high, with its two inner corners rounded by 10, which makes exactly
 * half a circle. Deriving all sizes from `RADIUS` keeps that true when it changes.
 */
const createStyles = ({ colors: { canvas }, spacing: { gapXxl } }: StyleContext) =>
  StyleSheet.create({
    row: {
      flexDirection: "row",
      justifyContent: "space-between",
      // Out to the card's edges, across the inner space of its section.
      marginHorizontal: -gapXxl,
    },
    circle: { width: RADIUS, height: 2 * RADIUS, backgroundColor: canvas.primary },
    left: { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
    right: { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  });

/** The notches of a printed pass. */
export const BoardingPassCircles = () => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View testID="boarding_pass_circles" style={styles.row}>
      <View testID="boarding_pass_left_circle" style={[styles.circle, styles.left]} />
      <View testID="boarding_pass_right_circle" style={[styles.circle, styles.right]} />
    </View>
  );
};
