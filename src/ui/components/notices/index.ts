export { openSettingsAlert, SettingsType } from "./openSettingsAlert";
export { showToastOrAlert } from "./showToastOrAlert";
