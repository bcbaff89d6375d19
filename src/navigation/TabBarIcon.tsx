/*
 * Draws a tab's icon by way of TabBarIcons. On iOS it passes on the navigator's colour and size;
 * elsewhere it ignores both and puts the icon in a fixed box that is filled while the tab is open.
 */
import { StyleSheet, View } from "react-native";
import { isIOS } from "@/services/platform/platform";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import type { TabScreen } from "./routeNames";
import { TabBarIcons } from "./TabBarIcons";

/**
 * The focused colour is no style, but kept beside the styles it follows the theme together with
 * the fill it has to stand out from.
 */
const createStyles = ({ colors, spacing }: StyleContext) => ({
  ...StyleSheet.create({
    box: {
      width: 64,
      height: 32,
      alignItems: "center",
      justifyContent: "center",
      marginBottom: spacing.gapXs,
    },
    focusedBox: {
      backgroundColor: colors.background.inversePrimary,
      borderRadius: spacing.radiusL,
    },
  }),
  focusedColor: colors.canvas.primary,
});

interface TabBarIconProps {
  screen: TabScreen;
  focused: boolean;
  color: string;
  size: number;
}

export const INACTIVE_TAB_COLOR = "#6F6B64";

/** The icon as the platform's tab bar shows it: Android marks the open tab with a filled box. */
export const TabBarIcon = ({ screen, focused, color, size }: TabBarIconProps) => {
  const { box, focusedBox, focusedColor } = useThemeAwareObject(createStyles);
  if (isIOS) return <TabBarIcons screen={screen} selected={focused} color={color} size={size} />;

  // No size is passed, so the icon falls back to 24 and leaves 4 above and below in the 32 high
  // box.
  return (
    <View style={[box, focused && focusedBox]} aria-hidden>
      <TabBarIcons
        screen={screen}
        selected={focused}
        color={focused ? focusedColor : INACTIVE_TAB_COLOR}
      />
    </View>
  );
};
