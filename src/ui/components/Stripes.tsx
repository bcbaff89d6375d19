/*
 * Draws a column of equal bars with gaps as high as the bars. The column's background shows
 * through the gaps, and its height follows from the count: with gapXs at 4, five bars and four
 * gaps make 36.
 */
import { StyleSheet, View, type ViewProps } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";

interface StripesProps extends ViewProps {
  /**
   * Zero leaves an empty column.
   */
  count?: number;
  isBusiness?: boolean;
}

export const DEFAULT_STRIPES_COUNT = 5;

const createStyles = ({ colors: { color, content }, spacing }: StyleContext) =>
  StyleSheet.create({
    column: {
      width: spacing.gapL,
      gap: spacing.gapXs,
      backgroundColor: content.inversePrimary,
    },
    stripe: { height: spacing.gapXs, backgroundColor: color.content.brandPrimaryDecorative },
    business: { backgroundColor: color.content.brandSecondaryDecorative },
  });

/**
 * Each bar's testID is the column's plus its position, such as "x-0"; without one on the column
 * the bars get none.
 */
export const Stripes = ({
  count = DEFAULT_STRIPES_COUNT,
  isBusiness = false,
  style,
  ...props
}: StripesProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View {...props} style={[styles.column, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a stripe is nothing but its place
          key={index}
          testID={props.testID && `${props.testID}-${index}`}
          style={[styles.stripe, isBusiness && styles.business]}
        />
      ))}
    </View>
  );
};
