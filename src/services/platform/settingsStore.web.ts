/*
 * Keeps settings in localStorage under names made of instance and key, and passes each change on
 * to the observers of this store object.
 */
import { createListeners } from "@/common/createListeners";
import type * as phone from "./settingsStore";

export const openSettingsStore: typeof phone.openSettingsStore = (instance) => {
  const changes = createListeners<[changedKey: string]>();
  // Instance "one" and key "switch" give "settings:one:switch", so equal keys of two instances
  // don't meet.
  const entryName = (key: string) => `settings:${instance}:${key}`;

  return {
    getBoolean: (key) => {
      const text = localStorage.getItem(entryName(key));
      return text === "true" || text === "false" ? text === "true" : undefined;
    },
    getText: (key) => localStorage.getItem(entryName(key)) ?? undefined,
    set: (key, value) => {
      localStorage.setItem(entryName(key), String(value));
      // Comes after the write, so an observer that reads at once gets the new value.
      changes.notify(key);
    },
    remove: (key) => {
      localStorage.removeItem(entryName(key));
      changes.notify(key);
    },
    observe: (key, onChange) =>
      changes.subscribe((changedKey) => {
        if (changedKey === key) onChange();
      }),
  };
};
