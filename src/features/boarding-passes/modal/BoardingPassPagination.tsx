/*
 * Gives the shared carousel pagination its look here: a padded, rounded row of dots with spacing
 * and colours from the theme. Other props pass through unchanged.
 */
import { StyleSheet } from "react-native";
import { Pagination, type PaginationProps } from "@/ui/components/Carousel";
import type { StyleContext } from "@/ui/design-system/theme";

/**
 * Half of it is the corner radius, 8 / 2 = 4, which turns the square dot into a circle.
 */
const DOT_SIZE = 8;

const createLook = ({ colors: { background, content }, spacing }: StyleContext) => ({
  ...StyleSheet.create({
    row: {
      flexDirection: "row",
      gap: spacing.gapS,
      paddingVertical: spacing.gapS,
      paddingHorizontal: spacing.gapM,
      borderRadius: spacing.radiusL,
      backgroundColor: background.tertiary,
    },
    dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2 },
  }),
  colors: [background.secondary, content.primary],
  slop: 4,
});

/** The dots under the cards that lie side by side. */
export const BoardingPassPagination = (props: Omit<PaginationProps, "createLook">) => (
  <Pagination {...props} createLook={createLook} />
);
