import { StyleSheet, type ViewStyle } from "react-native";
import { isBrowser } from "@/services/platform/platform";
import type { StyleContext } from "@/ui/design-system/theme";

const createSnapping = (scrollPaddingInline: number) =>
  (isBrowser ? { scrollSnapType: "x mandatory", scrollPaddingInline } : {}) as ViewStyle;

export const createCarouselStyles = ({ spacing: { gapS, gapL, gapXl, gapXxl } }: StyleContext) => ({
  gap: gapXl,
  /** The inner space of the screen, in which the neighbours show. */
  peek: gapXxl,
  styles: StyleSheet.create({
    // Reaches over its place on all sides: a list cuts off neighbours and shadows at its edges.
    list: {
      flexGrow: 0,
      marginHorizontal: -gapXxl,
      marginTop: -gapS,
      marginBottom: -gapL,
      ...createSnapping(gapXxl),
    },
    content: { paddingHorizontal: gapXxl, paddingTop: gapS, paddingBottom: gapL },
    gap: { width: gapXl },
  }),
});
