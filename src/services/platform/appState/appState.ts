import { AppState } from "react-native";

export type AppStateName = "active" | "inactive" | "background";

/** The system also knows states of the first moments; the app is being opened then. */
const toName = (state: string | null | undefined): AppStateName =>
  state === "inactive" || state === "background" ? state : "active";

export const getAppState = (): AppStateName => toName(AppState.currentState);

export const subscribeToAppState = (onChange: (state: AppStateName) => void): (() => void) => {
  const subscription = AppState.addEventListener("change", (state) => onChange(toName(state)));
  return () => subscription.remove();
};
