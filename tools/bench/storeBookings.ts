import type { Page } from "playwright-core";
import { makeBookings } from "./makeBookings";

/** Puts bookings where the browser version keeps them, as an earlier visit would have left them. */
export const storeBookings = (count: number) => async (page: Page) => {
  await page.waitForFunction(() => document.getElementById("root")?.textContent?.trim());
  await page.evaluate(
    (text) =>
      new Promise<void>((resolve, reject) => {
        const opening = indexedDB.open("keyval-store");
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () => {
          const transaction = opening.result.transaction("keyval", "readwrite");
          transaction.objectStore("keyval").put(text, "root/bookings/data");
          transaction.oncomplete = () => resolve();
          transaction.onerror = () => reject(transaction.error);
        };
      }),
    JSON.stringify(makeBookings(count)),
  );
};
