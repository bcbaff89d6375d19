import { subscribeToAppState } from "@/services/platform/appState";
import type { RootState } from "../RootState";

interface WatchedStore {
  getState: () => RootState;
  subscribe: (onChange: () => void) => unknown;
}

/**
 * Writes when waiting would risk a loss: as soon as bookings have changed, which the passenger takes
 * for stored when the card is there, and when the app leaves the foreground.
 */
export function writeInTime(store: WatchedStore, write: () => Promise<void>): void {
  // The storage records what fails, and the next change tries again.
  const start = () => void write().catch(() => {});

  let { bookings, bookingHistory } = store.getState();
  store.subscribe(() => {
    const before = [bookings.data, bookingHistory.data];
    ({ bookings, bookingHistory } = store.getState());
    if (bookings.data !== before[0] || bookingHistory.data !== before[1]) start();
  });
  subscribeToAppState((state) => {
    if (state !== "active") start();
  });
}
