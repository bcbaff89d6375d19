import { REQUEST_TIMEOUT } from "@/common/constants";
import { waitAtMost } from "@/common/waitAtMost";
import { fetchChangedBookings } from "@/features/bookings";
import type { AppDispatch } from "@/state/RootState";

/**
 * Brings the bookings up to what has been sent. It can't spoil a submission, and nobody waits for it
 * longer than for the submission itself.
 */
export const refreshBookings = (dispatch: AppDispatch, submittedAt: number): Promise<void> =>
  waitAtMost(REQUEST_TIMEOUT - (Date.now() - submittedAt), dispatch(fetchChangedBookings()));
