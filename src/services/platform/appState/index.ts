export { type AppStateName, getAppState, subscribeToAppState } from "./appState";
export { subscribeToWindowFocus } from "./subscribeToWindowFocus";
export { useAppIsActive } from "./useAppIsActive";
export { useClock } from "./useClock";
export { useToday } from "./useToday";
