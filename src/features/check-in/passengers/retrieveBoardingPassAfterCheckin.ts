import { addBoardingPassesToStore } from "@/features/bookings";
import { makeSelectBookingByRef } from "@/features/bookings/shared";
import type { AppDispatch, RootState } from "@/state/RootState";

/** Starts to fetch the passes of a stored booking; nobody has to wait for them. */
export const retrieveBoardingPassAfterCheckin =
  (bookingCode: string) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const booking = makeSelectBookingByRef()(getState(), bookingCode);
    if (booking) void addBoardingPassesToStore(booking, dispatch, { withLoading: true });
  };
