/*
 * Keeps settings as localStorage texts and tells observers after each set or remove that goes
 * through the same store object.
 */
import type { OpenSettingsStore } from "./SettingsStore";

export const openSettingsStore: OpenSettingsStore = (instance) => {
  const listeners = new Set<(changedKey: string) => void>();
  const entryName = (key: string) => `settings:${instance}:${key}`;
  const notify = (key: string) => {
    // Goes through a copy, so a listener may leave or join while the others are being told.
    for (const listener of [...listeners]) listener(key);
  };

  return {
    getBoolean: (key) => {
      const text = localStorage.getItem(entryName(key));
      // A stored "false" gives false; a missing entry or another text, such as "yes", gives
      // undefined.
      return text === "true" || text === "false" ? text === "true" : undefined;
    },
    getText: (key) => localStorage.getItem(entryName(key)) ?? undefined,
    set: (key, value) => {
      localStorage.setItem(entryName(key), String(value));
      notify(key);
    },
    remove: (key) => {
      localStorage.removeItem(entryName(key));
      notify(key);
    },
    observe: (key, onChange) => {
      const listener = (changedKey: string) => {
        if (changedKey === key) onChange();
      };
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
};
