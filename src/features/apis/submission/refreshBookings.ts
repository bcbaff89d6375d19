import { REQUEST_TIMEOUT } from "@/common/constants";
import { fetchBookings } from "@/features/bookings";
import type { AppDispatch } from "@/state/RootState";

/**
 * Brings the bookings up to what has been sent. It can't spoil a submission, and nobody waits for it
 * longer than for the submission itself.
 */
export function refreshBookings(dispatch: AppDispatch, submittedAt: number): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, REQUEST_TIMEOUT - (Date.now() - submittedAt));
    void dispatch(fetchBookings()).finally(() => {
      clearTimeout(timer);
      resolve();
    });
  });
}
