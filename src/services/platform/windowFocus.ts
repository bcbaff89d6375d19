import { AppState } from "react-native";

/** Only Android reports the focus of the app's window, as after a system dialog. */
export const subscribeToWindowFocus = (onFocus: () => void): (() => void) => {
  const subscription = AppState.addEventListener("focus", onFocus);
  return () => subscription.remove();
};
