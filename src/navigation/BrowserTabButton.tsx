import type { BottomTabBarButtonProps } from "@react-navigation/bottom-tabs";
import type { StyleProp, ViewStyle } from "react-native";
import { Touchable } from "@/ui/components/Touchable";

/** The navigator's own button doesn't take the space bar. */
export const BrowserTabButton = ({
  style,
  children,
  onPress,
  testID,
  "aria-selected": isSelected,
}: BottomTabBarButtonProps) => (
  <Touchable
    style={style as StyleProp<ViewStyle>}
    accessibilityRole="tab"
    aria-selected={isSelected}
    testID={testID}
    onPress={onPress}
  >
    {children}
  </Touchable>
);
