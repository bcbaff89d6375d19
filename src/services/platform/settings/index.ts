export { getSettingsStore } from "./getSettingsStore";
export { getStoredText } from "./getStoredText";
export type { SettingsStore } from "./SettingsStore";
export { UnsecureStorage } from "./UnsecureStorage";
export { useBooleanSetting } from "./useBooleanSetting";
