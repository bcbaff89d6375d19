import { StyleSheet } from "react-native";
import { Text, type TextProps } from "./Text";

const styles = StyleSheet.create({ whole: { flexShrink: 0, maxWidth: "100%" } });

/** An amount of money. It never breaks: what stands beside it has to leave it the room. */
export const AmountText = ({ style, ...props }: TextProps) => (
  <Text numberOfLines={1} adjustsFontSizeToFit {...props} style={[styles.whole, style]} />
);
