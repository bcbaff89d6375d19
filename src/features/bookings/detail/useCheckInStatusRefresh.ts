import { useEffect, useState } from "react";
import { useAppDispatch } from "@/state/hooks";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { refreshCheckInStatusOfBooking } from "../refreshCheckInStatusOfBooking";
import { isCheckInStatusDue } from "./isCheckInStatusDue";

/** Decides once, when the screen opens: what the refresh brings is no reason for another one. */
export const useCheckInStatusRefresh = (booking: BookingRetrieval | undefined): void => {
  const dispatch = useAppDispatch();
  const [openedBooking] = useState(booking);

  useEffect(() => {
    if (openedBooking?.bookingRef && isCheckInStatusDue(openedBooking)) {
      void dispatch(refreshCheckInStatusOfBooking(openedBooking.bookingRef));
    }
  }, [dispatch, openedBooking]);
};
