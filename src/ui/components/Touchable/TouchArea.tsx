import { type Insets, StyleSheet, View } from "react-native";

interface TouchAreaProps {
  slop: Insets;
  /** The browser measures from inside the border. */
  borderWidth: number;
}

const styles = StyleSheet.create({ behindNeighbours: { position: "absolute", zIndex: -1 } });

/** Widens a pressable in the browser, which knows no hit slop. Neighbours keep their own area. */
export const TouchArea = ({ slop, borderWidth }: TouchAreaProps) => {
  const reach = (distance = 0) => -(distance + borderWidth);
  return (
    <View
      style={[
        styles.behindNeighbours,
        {
          top: reach(slop.top),
          right: reach(slop.right),
          bottom: reach(slop.bottom),
          left: reach(slop.left),
        },
      ]}
    />
  );
};
