import type { StyleContext } from "@/ui/design-system/theme";

/** The distances between the tab's content and the screen's edges. Rows that scroll reach across them. */
export const createBookingTabVariables = ({ spacing }: Pick<StyleContext, "spacing">) => ({
  paddingHorizontal: spacing.gapL,
  paddingVertical: spacing.gapXxs,
});
