/*
 * Draws the bordered card around a flight or a fare and stacks its parts: header, body, then the
 * footer below a dotted line. It keeps no state and leaves the content to its callers.
 */
import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Card } from "@/ui/components/Card";
import { DottedSeparator } from "@/ui/components/Separator";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";

interface FlightCardFrameProps {
  /** Stands above the body. */
  header?: ReactNode;
  /**
   * Stands below the body. The dotted line belongs to it and is left out when it is missing.
   */
  footerChildren?: ReactNode;
  testID?: string;
}

/**
 * The separator's negative side margin makes it gapL wider than the content on both sides.
 */
const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    card: {
      borderRadius: spacing.radiusL,
      borderWidth: 1,
      borderColor: Primitives.color.neutral.grey1,
    },
    separator: { marginHorizontal: -spacing.gapL, marginVertical: spacing.gapL },
  });

/** The card of a flight or a fare. */
export const FlightCardFrame = ({
  header,
  footerChildren,
  testID,
  children,
}: PropsWithChildren<FlightCardFrameProps>) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <Card disableShadow style={styles.card} testID={testID}>
      {header}
      {children}
      {footerChildren && (
        <>
          <DottedSeparator style={styles.separator} />
          {footerChildren}
        </>
      )}
    </Card>
  );
};
