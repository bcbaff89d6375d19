import { getSettingsStore } from "./getSettingsStore";

/** A text that is made once per installation and stays the same from then on. */
export const getStoredText = (instance: string, key: string, create: () => string): string => {
  const store = getSettingsStore(instance);
  const text = store.getText(key) || create();
  store.set(key, text);
  return text;
};
