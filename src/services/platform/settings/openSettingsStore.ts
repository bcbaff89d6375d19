/*
 * Opens an MMKV storage under the instance's name and wraps it as a settings store.
 */
import { createMMKV } from "react-native-mmkv";
import type { OpenSettingsStore } from "./SettingsStore";

export const openSettingsStore: OpenSettingsStore = (instance) => {
  const storage = createMMKV({ id: instance });

  return {
    getBoolean: (key) => storage.getBoolean(key),
    getText: (key) => storage.getString(key),
    set: (key, value) => storage.set(key, value),
    remove: (key) => {
      storage.remove(key);
    },
    observe: (key, onChange) => {
      // The listener hears of changes to any key in this storage, so the observed one is picked
      // out here.
      const listener = storage.addOnValueChangedListener((changedKey) => {
        if (changedKey === key) onChange();
      });
      return () => listener.remove();
    },
  };
};
