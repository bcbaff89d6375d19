/*
 * Supplies the tab bar's style overrides by platform: iOS gets one shared object with only a badge
 * font, other platforms get sizes worked out from spacing and insets.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { isIOS } from "@/services/platform/platform";
import type { StyleContext } from "@/ui/design-system/theme";
import { FontFamily } from "@/ui/design-system/typography";

interface TabBarStyles {
  /**
   * With a bottom inset of 24 the height is 104, and 80 remain above the padding.
   */
  bar?: ViewStyle;
  icon?: ViewStyle;
  badge: TextStyle;
}

const fontFamily = FontFamily.Heavy;
const stylesIOS: TabBarStyles = { badge: { fontFamily } };

/** iOS keeps the platform's own look. */
export const createTabBarStyles = ({ spacing, safeAreaInsets }: StyleContext): TabBarStyles =>
  isIOS
    ? stylesIOS
    : {
        bar: {
          height: 80 + safeAreaInsets.bottom,
          paddingTop: spacing.gapM,
          paddingBottom: safeAreaInsets.bottom,
        },
        // The box around the icon, with the space below it.
        icon: { width: 64, height: 32 + spacing.gapXs },
        badge: { fontFamily, top: 0, end: 8 },
      };
