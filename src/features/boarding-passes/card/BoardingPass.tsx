/*
 * Puts together the card of one pass: a header, then body, footer and stripe bar divided by dotted
 * lines. The stored passenger supplies the names and the pass, and its booking reference is used
 * to look up the booking, whose details the body and footer draw on. With `isHeaderOnly` all but
 * the header is left out.
 */
import { memo } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import { useBooking } from "@/features/bookings/shared";
import { createSurfaceShadow } from "@/ui/components/createSurfaceShadow";
import { DrawingBoundary } from "@/ui/components/DrawingBoundary";
import { DottedSeparator } from "@/ui/components/Separator";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import type { BoardingPassStorePassenger } from "../BoardingPassStorePassenger";
import { BoardingPassBody } from "./BoardingPassBody";
import { BoardingPassFooter } from "./BoardingPassFooter";
import { BoardingPassHeader } from "./BoardingPassHeader";
import { StripeBar } from "./StripeBar";

/**
 * The component is memoized and compares these props by identity, so a callback created anew on
 * each render of the parent makes the card draw again each time.
 */
interface BoardingPassProps {
  boardingPassStorePassenger: BoardingPassStorePassenger;
  /**
   * Sizes the stripe bar only; the card itself takes its width from its parent.
   */
  boardingPassCardWidth: number;
  /** Draws no more than what shows of a covered card. */
  isHeaderOnly?: boolean;
  /**
   * Reports the layout of the header row, not of the whole card.
   */
  onHeaderLayout?: ViewProps["onLayout"];
  testID?: string;
}

const createStyles = ({ colors, spacing }: StyleContext) => ({
  line: { stroke: colors.canvas.primary },
  ...StyleSheet.create({
    card: {
      backgroundColor: colors.color.content.brandSecondaryDecorative,
      borderRadius: spacing.radiusL,
      ...createSurfaceShadow({ color: "#000000", opacity: 0.25, offset: -3, radius: 12 }),
      elevation: 12,
    },
  }),
});

/** The pass of one passenger for one flight. */
export const BoardingPass = memo(
  ({
    boardingPassStorePassenger,
    boardingPassCardWidth,
    isHeaderOnly = false,
    onHeaderLayout,
    testID,
  }: BoardingPassProps) => {
    const { firstName, lastName, bookingReference, pass } = boardingPassStorePassenger;
    const styles = useThemeAwareObject(createStyles);
    // May be undefined. The body then works without booking details and the footer without a
    // booking number, so the card can still be drawn.
    const booking = useBooking(bookingReference);

    return (
      <View testID={testID} style={styles.card}>
        <BoardingPassHeader firstName={firstName} lastName={lastName} onLayout={onHeaderLayout} />
        {!isHeaderOnly && (
          <DrawingBoundary content={pass}>
            <DottedSeparator lineProps={styles.line} />
            <BoardingPassBody passenger={boardingPassStorePassenger} booking={booking} />
            <DottedSeparator lineProps={styles.line} />
            <BoardingPassFooter pass={pass} bookingCode={booking?.bookingRef} />
            <StripeBar containerWidth={boardingPassCardWidth} />
          </DrawingBoundary>
        )}
      </View>
    );
  },
);
// The memoized function is anonymous, so developer tools would have no name to show for it.
BoardingPass.displayName = "BoardingPass";
