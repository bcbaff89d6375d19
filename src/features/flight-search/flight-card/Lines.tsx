/*
 * Draws the vertical line between departure and arrival in the height that its parent gives it.
 * Circles mark the two ends and the stops, and the pieces of line between them share the free
 * height equally.
 */
import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import { Spacer } from "@/ui/components/Spacer";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import type { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

interface LinesProps {
  /**
   * Unknown stops are drawn like none.
   */
  stops?: number;
  isFirstSegment?: boolean;
  isLastSegment?: boolean;
  /** The text whose height stays free below the bottom circle. */
  spacingIOS?: TextCategoryIOS;
  spacingAndroid?: TextCategoryAndroid;
  testID?: string;
}

/**
 * Also the width of the column, in which the thinner line is centred. Half of it, 4, as the radius
 * makes the circles round.
 */
const CIRCLE_SIZE = 8;

const createStyles = ({ colors: { background, border }, spacing }: StyleContext) =>
  StyleSheet.create({
    column: {
      alignItems: "center",
      marginHorizontal: spacing.gapXl,
      marginVertical: spacing.gapS,
      width: CIRCLE_SIZE,
    },
    circle: {
      width: CIRCLE_SIZE,
      height: CIRCLE_SIZE,
      borderRadius: CIRCLE_SIZE / 2,
      borderWidth: 1.33,
      borderColor: border.primary,
      backgroundColor: background.primary,
    },
    filled: { backgroundColor: background.inversePrimary },
    line: { flex: 1, width: 2, backgroundColor: background.inversePrimary },
  });

/** Runs from a flight's departure to its arrival, with an open circle for each stop. */
export const Lines = ({
  stops = 0,
  isFirstSegment = false,
  isLastSegment = false,
  spacingIOS,
  spacingAndroid,
  testID,
}: LinesProps) => {
  const styles = useThemeAwareObject(createStyles);

  // Each stop brings a piece of line on both sides of its circle, and each end adds one more. With
  // 1 stop there are two pieces above its circle and two below, so it sits in the middle; with 2
  // stops all three gaps are two pieces long. The column is hidden from screen readers, being mere
  // decoration.
  return (
    <View aria-hidden style={styles.column} testID={testID}>
      <View style={[styles.circle, isFirstSegment && styles.filled]} />
      <View style={styles.line} />
      {Array.from({ length: stops }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the stops are all alike
        <Fragment key={index}>
          <View style={styles.line} />
          <View style={styles.circle} />
          <View style={styles.line} />
        </Fragment>
      ))}
      <View style={styles.line} />
      <View style={[styles.circle, isLastSegment && styles.filled]} />
      <Spacer textSpacing={{ ios: spacingIOS, android: spacingAndroid }} />
    </View>
  );
};
