/*
 * Lays a centred stroke under the children. The row direction lets the inner box shrink to its
 * content, so the stroke is as long as the children are wide. A style from the caller is dropped.
 */
import { StyleSheet, View, type ViewProps } from "react-native";
import { Tokens } from "@/ui/design-system/tokens";

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  line: { justifyContent: "center" },
  stroke: { borderBottomWidth: 2, borderBottomColor: Tokens.border.negative },
});

/** A red line across what no longer holds, behind its strokes. */
export const StrikeThrough = ({ children, style: _style, ...props }: ViewProps) => (
  <View {...props} style={styles.row}>
    <View>
      <View style={[StyleSheet.absoluteFill, styles.line]}>
        <View style={styles.stroke} />
      </View>
      {children}
    </View>
  </View>
);
