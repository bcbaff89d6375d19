/*
 * Frames a ticket: a header, a separator, then whatever is given as children, on a padded
 * background that follows the theme.
 */
import type { PropsWithChildren, ReactElement } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";

interface TicketCardProps {
  header: ReactElement;
  /**
   * Applied after the card's own style, so a caller can replace its padding or background.
   */
  style?: StyleProp<ViewStyle>;
}

const createStyles = ({ colors: { content }, spacing }: StyleContext) =>
  StyleSheet.create({
    card: { padding: spacing.gapL, backgroundColor: content.inversePrimary },
  });

export const TicketCard = ({ header, style, children }: PropsWithChildren<TicketCardProps>) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View style={[styles.card, style]}>
      {header}
      <Spacer size="gapS" />
      <Separator />
      <Spacer />
      {children}
      <Spacer />
    </View>
  );
};
