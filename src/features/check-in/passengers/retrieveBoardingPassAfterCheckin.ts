import { selectBoardingPassesByBookingReference } from "@/features/boarding-passes/shared";
import { addBoardingPassesToStore } from "@/features/bookings";
import { makeSelectBookingByRef } from "@/features/bookings/shared";
import type { AppDispatch, RootState } from "@/state/RootState";

type GetState = () => RootState;

/** Fetches the passes of a stored booking. False when they couldn't be loaded. */
export const retrieveBoardingPassAfterCheckin =
  (bookingCode: string) =>
  async (dispatch: AppDispatch, getState: GetState): Promise<boolean> => {
    const booking = makeSelectBookingByRef()(getState(), bookingCode);
    return !booking || addBoardingPassesToStore(booking, dispatch, { withLoading: true });
  };

/** The same for a booking that has none yet. */
export const retrieveMissingBoardingPasses =
  (bookingCode: string) =>
  async (dispatch: AppDispatch, getState: GetState): Promise<boolean> =>
    selectBoardingPassesByBookingReference(getState(), bookingCode).length > 0 ||
    dispatch(retrieveBoardingPassAfterCheckin(bookingCode));
