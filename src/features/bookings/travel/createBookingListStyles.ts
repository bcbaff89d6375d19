/*
 * Makes the styles of a booking list from the theme, with the padding kept apart from the
 * background that fills the space.
 */
import { StyleSheet } from "react-native";
import type { StyleContext } from "@/ui/design-system/theme";

export const createBookingListStyles = ({ colors, spacing }: StyleContext) =>
  StyleSheet.create({
    list: { flex: 1, backgroundColor: colors.background.primary },
    content: { padding: spacing.gapXxl },
  });
