import { Dimensions } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";

/** Without any, nothing is drawn until the window has been measured. The browser knows none before. */
export const initialMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get("window") },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
