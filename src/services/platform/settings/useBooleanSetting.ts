/*
 * Gives a component a stored boolean and its setter. Setting writes to the shared store, whose
 * observer makes React read the value again.
 */
import { useCallback, useSyncExternalStore } from "react";
import { getSettingsStore } from "./getSettingsStore";
import { UnsecureStorage } from "./UnsecureStorage";

export const useBooleanSetting = (
  namespace: string,
  key: string,
  defaultValue: boolean,
): [value: boolean, setValue: (value: boolean) => void] => {
  // Memoizing the subscribing function keeps one subscription until the namespace or key changes.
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
