/*
 * Makes the tab bar 80 high plus the bottom inset, which the padding takes up again: an inset of
 * 34 gives 114.
 */
import type { ViewStyle } from "react-native";
import { isIOS } from "@/services/platform/platform";
import type { StyleContext } from "@/ui/design-system/theme";

const HEIGHT = 80;

/** iOS keeps the platform's own look. */
export const createTabBarStyle = ({
  spacing,
  safeAreaInsets,
}: StyleContext): ViewStyle | undefined =>
  isIOS
    ? undefined
    : {
        height: HEIGHT + safeAreaInsets.bottom,
        paddingTop: spacing.gapM,
        paddingBottom: safeAreaInsets.bottom,
      };
