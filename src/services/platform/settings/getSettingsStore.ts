import { openSettingsStore } from "./openSettingsStore";
import type { SettingsStore } from "./SettingsStore";

const stores = new Map<string, SettingsStore>();

/** One store per instance, so that every observer hears every change. */
export const getSettingsStore = (instance: string): SettingsStore => {
  const store = stores.get(instance) ?? openSettingsStore(instance);
  stores.set(instance, store);
  return store;
};
