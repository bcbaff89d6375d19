/** The application state lies under this key and under keys that begin with it and "/". */
export const STATE_RECORD_KEY = "root";

/** Keeps texts on the device across starts. A failed write or removal is recorded and thrown. */
export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  /** For settings that the start waits for, where the storage can be read at once: in the browser. */
  getItemAtOnce?(key: string): string | null;
  setItem(key: string, text: string): Promise<void>;
  /** Writes in the given order, in the browser all or nothing. */
  setItems(entries: [key: string, text: string][]): Promise<void>;
  /**
   * Writes what `change` makes of the texts that are stored under the keys; nobody else writes in
   * between.
   */
  changeItems(
    keys: readonly string[],
    change: (texts: (string | null)[]) => [key: string, text: string][],
  ): Promise<void>;
  removeItem(key: string): Promise<void>;
}
