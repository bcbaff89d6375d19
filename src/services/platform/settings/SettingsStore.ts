/** A small synchronous store for values that are no secret. Each instance has its own keys. */
export interface SettingsStore {
  getBoolean(key: string): boolean | undefined;
  getText(key: string): string | undefined;
  set(key: string, value: boolean | string): void;
  remove(key: string): void;
  /** Calls back after each change of the key; returns the function that ends it. */
  observe(key: string, onChange: () => void): () => void;
}

export type OpenSettingsStore = (instance: string) => SettingsStore;
