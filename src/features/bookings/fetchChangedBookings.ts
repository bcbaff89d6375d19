import { wait } from "@/common/wait";
import type { AppDispatch, RootState } from "@/state/RootState";
import { fetchBookings } from "./fetchBookings";

const MILLISECONDS_BETWEEN_LOOKS = 100;

/**
 * Refreshes the bookings after something has changed them. A refresh that runs already may have asked
 * before the change, so another one follows it.
 */
export const fetchChangedBookings =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    while (getState().bookings.isFetchingAll) await wait(MILLISECONDS_BETWEEN_LOOKS);
    return dispatch(fetchBookings());
  };
