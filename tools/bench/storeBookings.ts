import type { Page } from "playwright-core";
import { makeBookings } from "./makeBookings";

/**
 * Puts bookings where the browser version keeps them, as an earlier visit would have left them. The
 * page must not run the app, which would write its own state over them.
 */
export const storeBookings = (count: number) => (page: Page) =>
  page.evaluate(
    (text) =>
      new Promise<void>((resolve, reject) => {
        const opening = indexedDB.open("keyval-store");
        opening.onupgradeneeded = () => opening.result.createObjectStore("keyval");
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () => {
          const transaction = opening.result.transaction("keyval", "readwrite");
          transaction.objectStore("keyval").put(text, "root/bookings/data");
          transaction.oncomplete = () => {
            opening.result.close();
            resolve();
          };
          transaction.onerror = () => reject(transaction.error);
        };
      }),
    JSON.stringify(makeBookings(count)),
  );
