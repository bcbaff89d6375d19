import { REQUEST_TIMEOUT } from "@/common/constants";
import { wait } from "@/common/wait";
import { fetchBookings } from "@/features/bookings";
import type { AppDispatch, RootState } from "@/state/RootState";

interface Store {
  dispatch: AppDispatch;
  getState: () => RootState;
}

const MILLISECONDS_BETWEEN_LOOKS = 100;

/** A refresh that runs already may have asked before the submission, so another one follows it. */
async function refresh({ dispatch, getState }: Store) {
  while (getState().bookings.isFetchingAll) await wait(MILLISECONDS_BETWEEN_LOOKS);
  await dispatch(fetchBookings());
}

/**
 * Brings the bookings up to what has been sent. It can't spoil a submission, and nobody waits for it
 * longer than for the submission itself.
 */
export function refreshBookings(store: Store, submittedAt: number): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, REQUEST_TIMEOUT - (Date.now() - submittedAt));
    void refresh(store).finally(() => {
      clearTimeout(timer);
      resolve();
    });
  });
}
