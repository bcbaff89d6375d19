import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { fetchBookings } from "../fetchBookings";

/**
 * Refreshes the bookings when the screen opens and whenever the passenger returns to it. A refresh
 * that runs at the return may have asked before the booking was changed, so another one follows it.
 */
export const useBookingsRefresh = (): void => {
  const dispatch = useAppDispatch();
  const isRefreshing = useAppSelector(({ bookings }) => bookings.isFetchingAll);
  const hasOpened = useRef(false);
  const [isBack, setBack] = useState(false);

  useFocusEffect(
    useCallback(() => {
      if (hasOpened.current) setBack(true);
      else void dispatch(fetchBookings());
      hasOpened.current = true;
    }, [dispatch]),
  );

  useEffect(() => {
    if (!isBack || isRefreshing) return;
    setBack(false);
    void dispatch(fetchBookings());
  }, [dispatch, isBack, isRefreshing]);
};
