/*
 * Lays its children in a centred row on a dark strip as wide as its parent.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { Tokens } from "@/ui/design-system/tokens";

const { gapS, gapL } = Tokens.spacing;

/**
 * The last two digits of the colour are its opacity: 0x99 is 153 of 255, so 60%, and the picture
 * shows through.
 */
const styles = StyleSheet.create({
  strip: { width: "100%", padding: gapS, backgroundColor: "#00000099" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    marginHorizontal: gapL,
  },
});

export const ImageOverlay = ({ children }: PropsWithChildren) => (
  <View style={styles.strip}>
    <View style={styles.row}>{children}</View>
  </View>
);
