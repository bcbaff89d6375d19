import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";

interface CardContentProps {
  header: ReactNode;
  centered: boolean;
  notRounded: boolean;
}

const createStyles = ({ colors: { border }, spacing: { gapS, gapM, gapL } }: StyleContext) =>
  StyleSheet.create({
    content: { flexGrow: 1, flexShrink: 1, alignSelf: "stretch" },
    centered: { alignItems: "center" },
    header: {
      alignSelf: "stretch",
      marginTop: -gapL,
      marginHorizontal: -gapL,
      marginBottom: gapM,
      paddingHorizontal: gapL,
      paddingVertical: gapM,
      backgroundColor: border.tertiary,
    },
    roundedHeader: { borderTopLeftRadius: gapS, borderTopRightRadius: gapS },
  });

/** A card's content below a header that reaches the card's edges. */
export const CardContent = ({
  header,
  centered,
  notRounded,
  children,
}: PropsWithChildren<CardContentProps>) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View style={[styles.content, centered && styles.centered]}>
      <View style={[styles.header, !notRounded && styles.roundedHeader]}>{header}</View>
      {children}
    </View>
  );
};
