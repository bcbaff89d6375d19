export { getSettingsStore } from "./getSettingsStore";
export type { SettingsStore } from "./SettingsStore";
export { UnsecureStorage } from "./UnsecureStorage";
export { useBooleanSetting } from "./useBooleanSetting";
