import { createMMKV } from "react-native-mmkv";

/** A small synchronous store for values that are no secret. Each instance has its own keys. */
export interface SettingsStore {
  getBoolean(key: string): boolean | undefined;
  getText(key: string): string | undefined;
  set(key: string, value: boolean | string): void;
  remove(key: string): void;
  /** Calls back after each change of the key; returns the function that ends it. */
  observe(key: string, onChange: () => void): () => void;
}

export const openSettingsStore = (instance: string): SettingsStore => {
  const storage = createMMKV({ id: instance });

  return {
    getBoolean: (key) => storage.getBoolean(key),
    getText: (key) => storage.getString(key),
    set: (key, value) => storage.set(key, value),
    remove: (key) => {
      storage.remove(key);
    },
    observe: (key, onChange) => {
      const listener = storage.addOnValueChangedListener((changedKey) => {
        if (changedKey === key) onChange();
      });
      return () => listener.remove();
    },
  };
};
