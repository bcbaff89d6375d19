import { StyleSheet, type ViewStyle } from "react-native";
import { isBrowser } from "@/services/platform/platform";
import type { StyleContext } from "@/ui/design-system/theme";

const createSnapping = (scrollPaddingInline: number) =>
  (isBrowser ? { scrollSnapType: "x mandatory", scrollPaddingInline } : {}) as ViewStyle;

const createStyles = (
  { gapS, gapL, gapXxl }: StyleContext["spacing"],
  peek: number,
  gap: number,
) => ({
  gap,
  peek,
  styles: StyleSheet.create({
    // Reaches over its place on all sides: a list cuts off neighbours and shadows at its edges.
    list: {
      flexGrow: 0,
      marginHorizontal: -gapXxl,
      marginTop: -gapS,
      marginBottom: -gapL,
      ...createSnapping(peek),
    },
    content: { paddingHorizontal: peek, paddingTop: gapS, paddingBottom: gapL },
    gap: { width: gap },
  }),
});

/** The neighbours show in the inner space of the screen. */
export const createCarouselStyles = ({ spacing }: StyleContext) =>
  createStyles(spacing, spacing.gapXxl, spacing.gapXl);

export const createEdgeToEdgeStyles = ({ spacing }: StyleContext) => createStyles(spacing, 0, 0);
