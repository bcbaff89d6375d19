/** Keeps texts on the device across starts. A failed write or removal is recorded and thrown. */
export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  /** Writes in the given order, in the browser all or nothing. */
  setItems(entries: [key: string, text: string][]): Promise<void>;
  removeItem(key: string): Promise<void>;
}
