import { StyleSheet, type ViewStyle } from "react-native";
import type { StyleContext } from "@/ui/design-system/theme";

export interface PaginationLook {
  row: ViewStyle;
  dot: ViewStyle;
  /** Of the other dots and of the active one. */
  colors: string[];
  /** How far a dot's touch area reaches beyond it. */
  slop: number;
}

export const createCarouselLook = ({
  colors: { border, content },
  spacing,
}: StyleContext): PaginationLook => ({
  ...StyleSheet.create({
    row: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "center",
      gap: spacing.gapXl,
    },
    dot: {
      width: spacing.radiusM,
      height: spacing.radiusM,
      borderRadius: spacing.radiusS,
      borderWidth: 1,
      borderColor: border.primary,
    },
  }),
  colors: [content.inversePrimary, content.primary],
  slop: 10,
});
