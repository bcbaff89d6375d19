import { getSettingsStore } from "../settings";

const SWITCH = "eventCollectionEnabled";
const store = () => getSettingsStore("records");

/** On until it is switched off; the last choice also holds for later starts. */
export const isEventCollectionEnabled = (): boolean => store().getBoolean(SWITCH) ?? true;

export const storeEventCollectionEnabled = (isEnabled: boolean): void =>
  store().set(SWITCH, isEnabled);
