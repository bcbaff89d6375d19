import type { Page } from "playwright-core";
import type { TranslationHashes } from "../../src/state/system/TranslationHashes";
import { waitUntil } from "./waitUntil";

/** The app's stored state as text, by key: "root" and one key for each long list. */
type StoredTexts = Record<string, string | undefined>;

const readStoredTexts = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<StoredTexts>((resolve, reject) => {
        const opening = indexedDB.open("keyval-store");
        opening.onupgradeneeded = () => opening.result.createObjectStore("keyval");
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () => {
          const store = opening.result.transaction("keyval").objectStore("keyval");
          const [keys, texts] = [store.getAllKeys(), store.getAll()];
          store.transaction.onerror = () => reject(store.transaction.error);
          store.transaction.oncomplete = () => {
            opening.result.close();
            resolve(Object.fromEntries(keys.result.map((key, at) => [key, texts.result[at]])));
          };
        };
      }),
  );

/** The app writes its state a moment after it has changed; a reload before that would lose the change. */
export const waitUntilStored = (page: Page, isStored: (texts: StoredTexts) => boolean) =>
  waitUntil(async () => isStored(await readStoredTexts(page)));

/** Waits for the text service's texts in both languages, which later starts don't ask for again. */
export const waitUntilTextsStored = (page: Page) =>
  waitUntilStored(page, ({ root }) => {
    if (!root) return false;
    const hashes: TranslationHashes = JSON.parse(root).system.translationHashes;
    return Object.values(hashes).every((ofLanguage) => Object.values(ofLanguage).every(Boolean));
  });

/** Waits for the end of the refresh that a start begins: until then the app refuses any other. */
export const waitUntilRefreshed = (page: Page) =>
  waitUntilStored(page, ({ root }) => Boolean(root && JSON.parse(root).bookings.lastUpdatedAll));
