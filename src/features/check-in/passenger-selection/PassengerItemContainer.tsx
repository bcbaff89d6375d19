/*
 * Draws the bordered box around a passenger's row, with its children side by side: two of them, as
 * in PassengerItem, are pushed to the left and right edges.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { Primitives, Tokens } from "@/ui/design-system/tokens";

const { gapM, gapL, radiusL } = Tokens.spacing;

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: gapM,
    paddingHorizontal: gapL,
    borderWidth: 1,
    borderColor: Primitives.color.neutral.grey1,
    borderRadius: radiusL,
  },
});

export const PassengerItemContainer = ({ children }: PropsWithChildren) => (
  <View style={styles.box}>{children}</View>
);
