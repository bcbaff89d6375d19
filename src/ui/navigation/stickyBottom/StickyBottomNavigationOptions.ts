import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type BottomAnimationType = "none" | "slide_from_bottom";

/** What a screen of a sticky-bottom stack can set, beside the options of every stack. */
export interface StickyBottomNavigationOptions extends NativeStackNavigationOptions {
  /** What the area at the bottom shows while the screen is the top one. */
  bottom?: () => ReactNode;
  bottomContainerStyle?: StyleProp<ViewStyle>;
  bottomAnimationType?: BottomAnimationType;
}
