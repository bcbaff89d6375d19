/*
 * Reads, writes and removes booleans through the store that is shared within a namespace.
 */
import { getSettingsStore } from "./getSettingsStore";

export const UnsecureStorage = {
  // With `??` a stored false wins over a default of true.
  getBooleanSetting: (namespace: string, key: string, defaultValue: boolean): boolean =>
    getSettingsStore(namespace).getBoolean(key) ?? defaultValue,

  setBooleanSetting: (namespace: string, key: string, value: boolean): void =>
    getSettingsStore(namespace).set(key, value),

  removeSetting: (namespace: string, key: string): void => getSettingsStore(namespace).remove(key),
};
