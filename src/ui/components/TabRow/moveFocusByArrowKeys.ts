import type { ViewProps } from "react-native";

/** For the keyboard in the browser; the phone's screen readers find the tabs themselves. */
export const moveFocusByArrowKeys: ViewProps = {};
