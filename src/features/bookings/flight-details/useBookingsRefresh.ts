import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useAppDispatch } from "@/state/hooks";
import { fetchBookings } from "../fetchBookings";
import { fetchChangedBookings } from "../fetchChangedBookings";

/**
 * Refreshes the bookings when the screen opens, and whenever the passenger returns to it from where a
 * booking can be changed.
 */
export const useBookingsRefresh = (): void => {
  const dispatch = useAppDispatch();
  const hasOpened = useRef(false);

  useFocusEffect(
    useCallback(() => {
      void dispatch(hasOpened.current ? fetchChangedBookings() : fetchBookings());
      hasOpened.current = true;
    }, [dispatch]),
  );
};
