/*
 * Lays out a card's header and children in one column. The header breaks out of the card's padding
 * while the children stay inside it.
 */
import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";

interface CardContentProps {
  header: ReactNode;
  centered: boolean;
  notRounded: boolean;
  hasBorder: boolean;
}

/**
 * The negative margins cancel the card's `gapL` padding at the top and the sides, and
 * `paddingHorizontal` puts the same distance back inside, so the header's content lines up with
 * the children. `centered` doesn't narrow the header, because its own `alignSelf` wins.
 */
const createStyles = ({ colors: { border }, spacing }: StyleContext) =>
  StyleSheet.create({
    content: { flexGrow: 1, flexShrink: 1, alignSelf: "stretch" },
    centered: { alignItems: "center" },
    header: {
      alignSelf: "stretch",
      marginTop: -spacing.gapL,
      marginHorizontal: -spacing.gapL,
      marginBottom: spacing.gapM,
      paddingHorizontal: spacing.gapL,
      paddingVertical: spacing.gapM,
      backgroundColor: border.tertiary,
    },
    rounded: { borderTopLeftRadius: spacing.gapS, borderTopRightRadius: spacing.gapS },
    // The card's border takes up part of the corner.
    roundedBelowBorder: {
      borderTopLeftRadius: spacing.gapXs,
      borderTopRightRadius: spacing.gapXs,
    },
  });

/** A card's content below a header that reaches the card's edges. */
export const CardContent = ({
  header,
  centered,
  notRounded,
  hasBorder,
  children,
}: PropsWithChildren<CardContentProps>) => {
  const styles = useThemeAwareObject(createStyles);
  // The header's background lies in the card's top corners, so it needs a rounding of its own.
  const corners = hasBorder ? styles.roundedBelowBorder : styles.rounded;

  return (
    <View style={[styles.content, centered && styles.centered]}>
      <View style={[styles.header, !notRounded && corners]}>{header}</View>
      {children}
    </View>
  );
};
