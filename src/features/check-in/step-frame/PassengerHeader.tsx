/*
 * Centres a passenger's name as a heading, below an optional drawing.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

interface PassengerHeaderProps {
  /** A drawing of what is asked for. */
  top?: ReactNode;
  passengerName: string;
}

const { gapL, gapS } = Tokens.spacing;

/**
 * The gap lies only between children, so without a drawing the name has just the padding above it.
 */
const styles = StyleSheet.create({
  header: { alignItems: "center", gap: gapS, paddingTop: gapL },
});

/** Whose data a form asks for. */
export const PassengerHeader = ({ top, passengerName }: PassengerHeaderProps) => (
  <View style={styles.header}>
    {top}
    <Text center {...textLooks.title} accessibilityRole="header">
      {passengerName}
    </Text>
  </View>
);
