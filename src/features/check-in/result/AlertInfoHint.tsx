/*
 * Draws a coloured box with an optional heading, an optional message and the given children, in
 * that order. The message gets spacing of its own only when children follow, and the caller's
 * style comes last, so it wins over the box's own.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "@/ui/components/Text";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

interface AlertInfoHintProps {
  title?: string;
  message?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const { gapL, gapS, radiusS } = Tokens.spacing;

const styles = StyleSheet.create({
  box: {
    gap: gapS,
    padding: gapL,
    borderRadius: radiusS,
    backgroundColor: Primitives.color.brand.brand61,
  },
});

export const AlertInfoHint = ({ title, message, children, style }: AlertInfoHintProps) => (
  <View style={[styles.box, style]}>
    {title && <Text {...textLooks.heading}>{title}</Text>}
    {message && (
      <Text {...textLooks.body} spacing={children ? "gapM" : undefined}>
        {message}
      </Text>
    )}
    {children}
  </View>
);
