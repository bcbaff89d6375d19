/*
 * Draws the small line with a dot at each end that joins two airports, lying or upright, in the
 * canvas colour unless another is given.
 */
import { type ColorValue, StyleSheet, View } from "react-native";
import { useTheme } from "@/ui/design-system/theme";

interface FlightPathIndicatorProps {
  vertical?: boolean;
  color?: ColorValue;
}

const DOT_SIZE = 8;
/**
 * The line reaches this far under or over each dot, so no gap shows at the round edges. Lying, the
 * whole is 8 + 68 + 8 - 2 × 2 = 80 wide; upright, 28 high.
 */
const OVERLAP = 2;

const styles = StyleSheet.create({
  path: { alignItems: "center" },
  horizontal: { flexDirection: "row" },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2 },
  horizontalLine: { width: 68, height: 2, marginHorizontal: -OVERLAP },
  verticalLine: { width: 1, height: 16, marginVertical: -OVERLAP },
});

/** From one airport to the other: a dot, a line and a dot. */
export const FlightPathIndicator = ({ vertical = false, color }: FlightPathIndicatorProps) => {
  const { canvas } = useTheme().theme.colors;
  const fill = { backgroundColor: color ?? canvas.primary };
  // The upright form has ids of its own, such as "flight_path_line_vertical" beside
  // "flight_path_line".
  const getTestID = (part: string) => `flight_path_${part}${vertical ? "_vertical" : ""}`;

  return (
    <View
      aria-hidden
      testID={getTestID("container")}
      style={[styles.path, !vertical && styles.horizontal]}
    >
      <View testID={getTestID("left")} style={[styles.dot, fill]} />
      <View
        testID={getTestID("line")}
        style={[vertical ? styles.verticalLine : styles.horizontalLine, fill]}
      />
      <View testID={getTestID("right")} style={[styles.dot, fill]} />
    </View>
  );
};
