/*
 * Groups tabs under one role and attaches the arrow key handler.
 */
import type { ViewProps } from "react-native";
import { View } from "react-native";
import { isBrowser, selectByPlatform } from "@/services/platform/platform";
import { moveFocusByArrowKeys } from "./moveFocusByArrowKeys";

/**
 * The browser takes the Android branch, hence the check inside it.
 */
const role = selectByPlatform({
  ios: "tabbar",
  android: isBrowser ? "tablist" : undefined,
} as const);

export const TabRow = (props: ViewProps) => (
  <View {...moveFocusByArrowKeys} accessibilityRole={role} {...props} />
);
