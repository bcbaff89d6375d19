import { getSettingsStore } from "../settings";

const SWITCH = "crashCollectionEnabled";
const store = () => getSettingsStore("records");

/** Off until it is switched on; the last choice also holds for later starts. */
export const isCrashCollectionEnabled = (): boolean => store().getBoolean(SWITCH) ?? false;

export const storeCrashCollectionEnabled = (isEnabled: boolean): void =>
  store().set(SWITCH, isEnabled);
