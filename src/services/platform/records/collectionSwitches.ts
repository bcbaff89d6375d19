import { getSettingsStore } from "../settings";

const store = () => getSettingsStore("records");
const CRASHES = "crashCollectionEnabled";
const EVENTS = "eventCollectionEnabled";

/** Off until it is switched on; the last choice also holds for later starts. */
export const isCrashCollectionEnabled = (): boolean => store().getBoolean(CRASHES) ?? false;

/** Crash records, log lines and attributes leave the device only while this is on. */
export const setCrashCollectionEnabled = async (isEnabled: boolean): Promise<void> =>
  store().set(CRASHES, isEnabled);

/** On until it is switched off; the last choice also holds for later starts. */
export const isEventCollectionEnabled = (): boolean => store().getBoolean(EVENTS) ?? true;

/** Events leave the device only while this is on. */
export const setEventCollectionEnabled = async (isEnabled: boolean): Promise<void> =>
  store().set(EVENTS, isEnabled);
