import { initialWindowMetrics } from "react-native-safe-area-context";
import { getAppWindow } from "@/services/platform/appWindow";

/** Without any, nothing is drawn until the window has been measured. The browser knows none before. */
export const initialMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...getAppWindow() },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
