import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";

export interface SeparatorProps {
  vertical?: boolean;
  /** Reaches the edges of a card, across its inner space. */
  card?: boolean;
  /** Reaches the edges of a container whose inner space is `gapXl`. */
  container?: boolean;
  style?: StyleProp<ViewStyle>;
}

const createStyles = ({ colors: { border }, spacing: { gapL, gapXl } }: StyleContext) =>
  StyleSheet.create({
    line: { alignSelf: "stretch", backgroundColor: border.opaque },
    horizontal: { height: StyleSheet.hairlineWidth },
    vertical: { width: StyleSheet.hairlineWidth },
    acrossCard: { marginHorizontal: -gapL },
    downCard: { marginVertical: -gapL },
    acrossContainer: { marginHorizontal: -gapXl },
  });

/** The hairline between rows and blocks. */
export const Separator = ({ vertical, card, container, style }: SeparatorProps) => {
  const styles = useThemeAwareObject(createStyles);
  const extension = card
    ? styles[vertical ? "downCard" : "acrossCard"]
    : container && !vertical && styles.acrossContainer;

  return (
    <View style={[styles.line, vertical ? styles.vertical : styles.horizontal, extension, style]} />
  );
};
