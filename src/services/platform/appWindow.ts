import { Dimensions, StyleSheet, useWindowDimensions, type ViewStyle } from "react-native";

interface Size {
  width: number;
  height: number;
}

/** The part of the window that the app fills: all of it, but for the browser's wide ones. */
export const getAppWindow = (): Size => Dimensions.get("window");

export const useAppWindow = (): Size => useWindowDimensions();

/** For backdrops, which cover also what lies beside the app. */
export const coverWholeWindow: ViewStyle = StyleSheet.absoluteFill;
