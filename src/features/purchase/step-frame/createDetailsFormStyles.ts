import { StyleSheet } from "react-native";
import type { StyleContext } from "@/ui/design-system/theme";

/** For the scrolled content of the forms over the purchase. */
export const createDetailsFormStyles = ({ safeAreaInsets, spacing }: StyleContext) => {
  const { gapS, gapL, gapXl } = spacing;
  return StyleSheet.create({
    content: {
      gap: gapXl,
      paddingTop: gapL,
      paddingBottom: gapXl + safeAreaInsets.bottom,
      paddingLeft: gapL + safeAreaInsets.left,
      paddingRight: gapL + safeAreaInsets.right,
    },
    /** It brings margins of its own. */
    banner: { marginHorizontal: -gapL },
    picture: { alignItems: "center" },
    header: { gap: gapS },
  });
};
