import type { BrowserContext } from "playwright-core";

/**
 * Writes entries of the stored state, by their keys, before the app is opened. No service and no file
 * of the app is asked for: an empty page of the same origin does the writing.
 */
export const storeState = async (
  context: BrowserContext,
  address: string,
  entries: Record<string, unknown>,
) => {
  const page = await context.newPage();
  const emptyPage = `${address}/empty-page`;
  await page.route(emptyPage, (route) => route.fulfill({ contentType: "text/html", body: "" }));
  await page.goto(emptyPage);
  await page.evaluate(
    (texts) =>
      new Promise<void>((resolve, reject) => {
        const opening = indexedDB.open("keyval-store");
        opening.onupgradeneeded = () => opening.result.createObjectStore("keyval");
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () => {
          const transaction = opening.result.transaction("keyval", "readwrite");
          // Destructured, the entries would need a helper that the page doesn't have.
          texts.forEach((entry) => {
            transaction.objectStore("keyval").put(entry.text, entry.key);
          });
          transaction.oncomplete = () => {
            opening.result.close();
            resolve();
          };
          transaction.onerror = () => reject(transaction.error);
        };
      }),
    Object.entries(entries).map(([key, value]) => ({ key, text: JSON.stringify(value) })),
  );
  await page.close();
};
