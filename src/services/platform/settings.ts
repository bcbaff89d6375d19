/*
 * Hands out one settings store per instance and builds on it: texts that are created once,
 * booleans with a default, and a hook that draws anew when its boolean changes. All of them go
 * through the shared map of stores.
 */
import { useCallback, useSyncExternalStore } from "react";
import { openSettingsStore, type SettingsStore } from "./settingsStore";

export type { SettingsStore } from "./settingsStore";

const stores = new Map<string, SettingsStore>();

/** One store per instance, so that every observer hears every change. */
export const getSettingsStore = (instance: string): SettingsStore => {
  // The first call for an instance opens its store; later calls get the same object back.
  const store = stores.get(instance) ?? openSettingsStore(instance);
  stores.set(instance, store);
  return store;
};

/** A text that is made once per installation and stays the same from then on. */
export const getStoredText = (instance: string, key: string, create: () => string): string => {
  const store = getSettingsStore(instance);
  // An empty text counts as missing here, so `create` is called for it, too.
  const text = store.getText(key) || create();
  store.set(key, text);
  return text;
};

export const UnsecureStorage = {
  // The default only fills in for undefined: a stored false stays false even if the default is
  // true.
  getBooleanSetting: (namespace: string, key: string, defaultValue: boolean): boolean =>
    getSettingsStore(namespace).getBoolean(key) ?? defaultValue,

  setBooleanSetting: (namespace: string, key: string, value: boolean): void =>
    getSettingsStore(namespace).set(key, value),

  removeSetting: (namespace: string, key: string): void => getSettingsStore(namespace).remove(key),
};

export const useBooleanSetting = (
  namespace: string,
  key: string,
  defaultValue: boolean,
): [value: boolean, setValue: (value: boolean) => void] => {
  // The subscribing function has to stay the same between drawings, or React would leave and
  // subscribe again each time.
  const value = useSyncExternalStore(
    useCallback((onChange) => getSettingsStore(namespace).observe(key, onChange), [namespace, key]),
    () => UnsecureStorage.getBooleanSetting(namespace, key, defaultValue),
  );
  const setValue = useCallback(
    (newValue: boolean) => UnsecureStorage.setBooleanSetting(namespace, key, newValue),
    [namespace, key],
  );

  return [value, setValue];
};
